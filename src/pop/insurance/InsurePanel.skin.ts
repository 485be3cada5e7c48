import { itemCell } from '../../controls/cells.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { InSureRender } from './InSureRender.ts';

const LEFT = 552;
const WIDTH = 848 - LEFT;
const middle = { x: LEFT, width: WIDTH, align: 'center' } as const;
/** What can be insured, or no longer; the chosen piece and its price. */
export const InsurePanelSkin = skin(
  { width: 848, height: 460 },
  {
    insure_words: label('', { x: 4, y: 6, color: 'heading', size: 18 }),
    change_state: button('', { x: 404, width: 136 }),
    scro: scroller(
      { y: 44, width: 544, height: 416 },
      { img_cells: image('cells/8x6'), items: list(InSureRender, { columns: 8, gap: 8, empty: '没有符合条件的装备' }) },
    ),
    bg: image('cell', { x: LEFT, width: WIDTH, height: 460, grid: 8 }),
    icon: image('large/shield', { x: LEFT + 108, y: 28, width: 80, height: 80, alpha: 0.35 }),
    cell: itemCell({ x: LEFT + 118, y: 132 }),
    txt_name: label('', { ...middle, y: 206, size: 18 }),
    txt_desc: label('', { x: LEFT + 24, y: 240, width: WIDTH - 48, align: 'center', color: 'quiet', lineHeight: 22, size: 15 }),
    cost1: label('', { ...middle, y: 336 }),
    btn_buy1: button('', { main: true, x: LEFT + 68, y: 368, width: 160, height: 40 }),
    img_desc: button('规 则', { x: LEFT + 108, y: 418, width: 80, height: 32 }),
  },
);
