import { itemCell } from '../../controls/cells.ts';
import { MaterialCell } from '../../controls/MaterialCell.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { CompoundBtnDetailedRender } from './CompoundBtnDetailedRender.ts';

const LEFT = 240;
const WIDTH = 848 - LEFT;
const middle = { x: LEFT, width: WIDTH, align: 'center' } as const;
/** Recipes on the left; what one makes, and of what. */
export const BagPopCompound2Skin = skin(
  { width: 848, height: 460 },
  {
    sc_ser: scroller({ width: 228, height: 460 }, { list_detailed: list(CompoundBtnDetailedRender, { gap: 6, virtual: false }) }),
    bg: image('cell', { x: LEFT, width: WIDTH, height: 460, grid: 8 }),
    img_light: image('panel-title', { x: LEFT + 8, y: 20, width: WIDTH - 16, height: 36 }),
    txt_name: label('', { ...middle, y: 24, size: 20, bold: true }),
    newItem: itemCell({ x: LEFT + (WIDTH - 60) / 2, y: 72 }),
    img_arrow: image('img_up', { x: LEFT + (WIDTH - 32) / 2, y: 144, width: 32, height: 32 }),
    scroll: scroller(
      { x: LEFT + 40, y: 188, width: WIDTH - 80, height: 92, horizontal: true, vertical: false },
      { list_items: list(MaterialCell, { columns: Number.POSITIVE_INFINITY, gap: 44, virtual: false, empty: '' }) },
    ),
    txt_tip: label('', { ...middle, y: 294, size: 14, color: 'quiet' }),
    txt_con: label('', { ...middle, y: 330, lineHeight: 22 }),
    btn1: button('锻 造', { main: true, x: LEFT + (WIDTH - 160) / 2, y: 406, width: 160, height: 40 }),
  },
);
