import { RealBagEquipRender } from '../../controls/RealBagEquipRender.ts';
import { checkBox, label, list } from '../../kit/skin.ts';
import { popSkin } from '../../ui/popSkin.ts';

const WIDTH = 400;
export const StoragePopSkin = popSkin(
  { title: '仓库', width: WIDTH, height: 560 },
  {
    itemList: list(RealBagEquipRender, { x: 26, y: 56, columns: 5, gapX: 12, gapY: 10, virtual: false }),
    txt_tip: label('双击或拖到背包即可取出', { x: 26, y: 478, width: 240, size: 14, color: 'quiet' }),
    txt_count: label('', { x: WIDTH - 146, y: 478, width: 120, align: 'right' }),
    fast_check: checkBox('点击背包物品直接存入', { x: 26, y: 514 }),
  },
);
