// The page on which a single piece is improved: the piece between what it has and what it gets, and the list to choose from.
import type { RendererClass } from '../../kit/list.ts';
import { button, group, image, label, list, radio, radioGroup, type SkinParts, scroller, skin } from '../../kit/skin.ts';
import { itemCell } from '../cells.ts';
import type { Piece } from './PieceRow.ts';

export const PAGE = { width: 848, height: 460 };
/** The part beside the list. */
export const ALTAR = { width: 572, height: PAGE.height };
const LEFT = ALTAR.width + 8;
const HEADING = { y: 128, size: 15, color: 'caption' } as const;
const ATTRIBUTES = { y: 156, width: 172, lineHeight: 30 } as const;
const LEFT_COLUMN = 52;
const RIGHT_COLUMN = 396;

/** The list of pieces, worn or in the bag, at the right. */
export const listParts = (Row: RendererClass<Piece>, empty = '没有可以提升的装备') => ({
  grp_radio: radioGroup(
    { x: LEFT },
    {
      btn_radio0: radio('已穿戴', 1, { width: 132 }),
      btn_radio1: radio('背 包', 2, { x: 136, width: 132 }),
    },
  ),
  scro: scroller({ x: LEFT, y: 44, width: 268, height: PAGE.height - 44 }, { lists: list(Row, { gap: 4, empty }) }),
});
export const pieceSkin = <P extends SkinParts>(Row: RendererClass<Piece>, act: string, parts: P) =>
  skin(PAGE, {
    bgGrp: group({ ...ALTAR, touchEnabled: true }, { img_altar: image('cell', { ...ALTAR, grid: 8 }) }),
    grp_eff: group({ x: 176, y: 168 }, {}),
    txt_name: label('', { y: 14, width: ALTAR.width, align: 'center', size: 20, bold: true }),
    txt_now: label('当前', { x: LEFT_COLUMN, ...HEADING }),
    txt_next: label('提升后', { x: RIGHT_COLUMN, ...HEADING }),
    txt_attr0: label('', { x: LEFT_COLUMN, ...ATTRIBUTES }),
    txt_attr1: label('', { x: RIGHT_COLUMN, ...ATTRIBUTES }),
    txt_no0: label('暂无属性', { x: LEFT_COLUMN, y: 160, color: 'quiet' }),
    txt_no: label('已满级', { x: RIGHT_COLUMN, y: 160, color: 'heading' }),
    img_arrow: image('img_arrow', { x: 272, y: 124, width: 28, height: 28 }),
    item: itemCell({ x: 256, y: 168 }),
    txt_chance: label('', { y: 288, width: ALTAR.width, align: 'center' }),
    upBtn: button(act, { main: true, x: 206, y: 396, width: 160, height: 44 }),
    btn_question: button('规 则', { x: 20, y: 408, width: 84 }),
    ...listParts(Row),
    ...parts,
  });
