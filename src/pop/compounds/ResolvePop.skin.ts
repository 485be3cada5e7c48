import { itemCell, rewardList } from '../../controls/cells.ts';
import { GroupSwitch } from '../../controls/GroupSwitch.ts';
import { button, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { ResolveBtnItemRender, ResolveItem } from './ResolveRows.ts';

const LEFT = 500;
const WIDTH = 348;
const centred = { width: WIDTH, align: 'center' } as const;
/** Groups, what the bag has of the chosen one, and what the chosen thing yields. */
export const ResolvePopSkin = skin(
  { width: 848, height: 460 },
  {
    groupScro: scroller({ width: 128, height: 460, bar: false }, { btn_list: list(ResolveBtnItemRender, { gap: 4, virtual: false }) }),
    scrol: scroller(
      { x: 140, width: 348, height: 400 },
      { img_cells: image('cells/5x6'), list: list(ResolveItem, { columns: 5, gap: 8, virtual: false, empty: '' }) },
    ),
    show_text: label('', { x: 140, y: 410, width: 240, size: 14, lineHeight: 20 }),
    btn_set: button('自动分解', { x: 388, y: 416, width: 100 }),
    bg: image('cell', { x: LEFT, width: WIDTH, height: 460, grid: 8 }),
    txt_hint: label('选择一件物品，看看能分解出什么', { x: LEFT, y: 200, ...centred, color: 'quiet' }),
    resolve_group: group(
      { x: LEFT, visible: false },
      {
        item0: itemCell({ x: (WIDTH - 60) / 2, y: 36 }),
        txt_name: label('', { y: 108, ...centred, size: 17 }),
        img_down: image('btn_xia', { x: (WIDTH - 28) / 2, y: 142, width: 28, height: 28 }),
        txt_yield: label('可获得', { y: 182, ...centred, color: 'heading' }),
        yields: rewardList({ x: 40, y: 212, columns: 4, empty: '' }),
        cost_group: group(
          { x: 24, y: 372 },
          {
            txt_own: label('现有：', {}),
            img_cost: image('', { x: 48, width: 22, height: 22 }),
            txt_price: label('', { x: 76, width: 200, style: 46 }),
          },
        ),
        btn_resolve: button('分 解', { main: true, x: (WIDTH - 150) / 2, y: 406, width: 150, height: 40 }),
      },
    ),
    setGro: group(
      { x: 254, y: 90, visible: false },
      {
        setBg: image('panel', { width: 340, height: 280, grid: 48, touchEnabled: true }),
        txt_set: label('捡到就自动分解', { x: 20, y: 16, width: 300, color: 'heading' }),
        btn_closeSet: button('', { x: 296, y: 8, width: 36, height: 36, up: 'btn-close' }),
        setScro: scroller({ x: 20, y: 52, width: 304, height: 212 }, { set_list: list(GroupSwitch, { gap: 4, virtual: false }) }),
      },
    ),
  },
);
