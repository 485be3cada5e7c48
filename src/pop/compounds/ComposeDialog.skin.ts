import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { itemCell } from '../../controls/cells.ts';
import { button, image, label, list, scroller } from '../../kit/skin.ts';
import { popSkin } from '../../ui/popSkin.ts';

const WIDTH = 640;
const wide = { x: 24, width: WIDTH - 48, align: 'center' } as const;
/** Three pieces above, what they become beside them, and what there is to choose from. */
export const ComposeDialogSkin = popSkin(
  { width: WIDTH, height: 480 },
  {
    txt_desc: label('', { y: 56, ...wide, color: 'plain' }),
    bg: image('cell', { x: 24, y: 88, width: WIDTH - 48, height: 100, grid: 8 }),
    item0: itemCell({ x: 104, y: 108 }),
    item1: itemCell({ x: 192, y: 108 }),
    item2: itemCell({ x: 280, y: 108 }),
    img_arrow: image('img_jiantou', { x: 380, y: 122, width: 32, height: 32 }),
    item: itemCell({ x: 452, y: 108 }),
    txt_tips: label('', { y: 202, ...wide, color: 'quiet', size: 14 }),
    scro: scroller(
      { x: 42, y: 230, width: WIDTH - 72, height: 180 },
      { list: list(BagEquipRender, { columns: 8, gap: 9, virtual: false }) },
    ),
    btn_fight: button('', { main: true, x: (WIDTH - 150) / 2, y: 424, width: 150, height: 40 }),
  },
);
