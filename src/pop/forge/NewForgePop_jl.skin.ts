import { roleFigure } from '../../controls/RoleFigure.ts';
import { button, checkBox, group, image, label, list, skin } from '../../kit/skin.ts';
import { uilayout } from '../../ui/uilayout.ts';
import { NewCuilianRender, rolezs_Item1 } from './NewCuilianRender.ts';

const HEIGHT = 460;
const LEFT = 504;
const WIDTH = 344;
const SUIT = { y: 328, width: 236, size: 15 } as const;
const ATTRIBUTES = { y: 124, width: 156, size: 15, lineHeight: 26 } as const;

/** Sixteen slots around the figure with the suits below, and beside them what the chosen slot gets. */
export const NewForgePop_jlSkin = skin(
  { width: 848, height: HEIGHT },
  {
    figure: roleFigure({ x: 144, y: 0, width: 200, height: 290 }),
    lists: list(NewCuilianRender, { places: uilayout.NewForgejlLayout }),
    bg_suit: image('cell', { y: 300, width: 488, height: HEIGHT - 300, grid: 8 }),
    txt_cur: label('', { x: 12, ...SUIT }),
    txt_nextSuit: label('', { x: 252, ...SUIT }),
    txt_curTitle: label('当前套装', { x: 12, y: 306, size: 13, color: 'quiet' }),
    txt_nextTitle: label('下一套装', { x: 252, y: 306, size: 13, color: 'quiet' }),
    curList: list(rolezs_Item1, { x: 12, y: 352, virtual: false, empty: '' }),
    nextList: list(rolezs_Item1, { x: 252, y: 352, virtual: false, empty: '' }),
    bg: image('cell', { x: LEFT, width: WIDTH, height: HEIGHT, grid: 8 }),
    img_cur: image('', { x: LEFT + 56, y: 16, width: 60, height: 60 }),
    img_arrow: image('img_arrow', { x: LEFT + 158, y: 32, width: 28, height: 28 }),
    txt_part: label('', { x: LEFT + 116, y: 10, width: 112, align: 'center', color: 'heading' }),
    img_next: image('', { x: LEFT + 228, y: 16, width: 60, height: 60 }),
    txt_level: label('', { x: LEFT + 36, y: 82, width: 100, align: 'center', size: 20, bold: true }),
    txt_levelnext: label('', { x: LEFT + 208, y: 82, width: 100, align: 'center', size: 20, bold: true, color: 'good' }),
    txt_attr0: label('', { x: LEFT + 16, ...ATTRIBUTES }),
    txt_attr1: label('', { x: LEFT + 180, ...ATTRIBUTES }),
    txt_chance: label('', { x: LEFT, y: 262, width: WIDTH, align: 'center' }),
    txt_none: label('', { x: LEFT + 16, width: WIDTH - 32, height: HEIGHT - 80, align: 'center', valign: 'middle', color: 'quiet' }),
    txt_cost: label('', { x: LEFT, y: 300, width: WIDTH, align: 'center' }),
    checkGro: group(
      { x: LEFT + 40, y: 336, width: 290, height: 28, touchEnabled: true },
      { ckb_protect: checkBox('', { touchEnabled: false }), txt_protect: label('', { x: 32, y: 2, size: 14 }) },
    ),
    upBtn: button('淬 炼', { main: true, x: LEFT + 100, y: 392, width: 144, height: 44 }),
    Btn_question: button('规 则', { x: LEFT + 12, y: 404, width: 72 }),
  },
);
