import { RealBagEquipRender } from '../../controls/RealBagEquipRender.ts';
import { button, image, label, list } from '../../kit/skin.ts';
import { popSkin } from '../../ui/popSkin.ts';

const WIDTH = 612;
export const BagPopSkin = popSkin(
  { title: '背包', width: WIDTH, height: 560 },
  {
    itemList: list(RealBagEquipRender, { x: 24, y: 56, columns: 8, gapX: 12, gapY: 10, virtual: false }),
    img_coin: image('', { x: 24, y: 476, width: 24, height: 24 }),
    txt_coin: label('', { x: 54, y: 478, width: 160 }),
    img_gold: image('', { x: 220, y: 476, width: 24, height: 24 }),
    txt_gold: label('', { x: 250, y: 478, width: 160 }),
    txt_count: label('', { x: WIDTH - 184, y: 478, width: 160, align: 'right' }),
    btn_suo: button('', { x: 24, y: 510, width: 36, up: 'set_suo' }),
    txt_suo: label('安全锁', { x: 62, y: 519, width: 48, size: 14 }),
    btn_warskill: button('战 技', { x: 122, y: 510, width: 100 }),
    btn_mingwen: button('铭文背包', { x: WIDTH - 244, y: 510, width: 104 }),
    btn_recy: button('回 收', { x: WIDTH - 360, y: 510, width: 104 }),
    btn_oneKey: button('整 理', { x: WIDTH - 128, y: 510, width: 104 }),
  },
);
