import { itemCell } from '../controls/cells.ts';
import { group, label, list } from '../kit/skin.ts';
import { popSkin } from '../ui/popSkin.ts';
import { ROW_GAP, ZWayGetOfBuyItemRender, ZWayGetOfWayItemRender } from './wayRows.ts';

const caption = (text: string) => label(text, { color: 'heading' });
export const ZWayGetDialogSkin = popSkin(
  { title: '获取途径', width: 420, height: 200 },
  {
    grp_itemInfo: group(
      { x: 20, y: 60 },
      { cell: itemCell(), txt_name: label('', { x: 72, y: 4, size: 18 }), txt_desc: label('', { x: 72, y: 32, width: 308, size: 14 }) },
    ),
    grp_buyInfo: group(
      { x: 20 },
      { txt_buy: caption('快捷购买'), list_buy: list(ZWayGetOfBuyItemRender, { y: 28, gap: ROW_GAP, virtual: false }) },
    ),
    grp_wayInfo: group(
      { x: 20 },
      { txt_way: caption('前往获取'), list_way: list(ZWayGetOfWayItemRender, { y: 28, columns: 2, gap: ROW_GAP, virtual: false }) },
    ),
    txt_none: label('暂无获取途径', { x: 20, width: 380, align: 'center', color: 'quiet' }),
  },
);
