import { EquipItemRender } from '../../controls/EquipItemRender.ts';
import { roleFigure } from '../../controls/RoleFigure.ts';
import { button, checkBox, group, list, skin } from '../../kit/skin.ts';

export const PAGE = { width: 344, height: 474 };
const RIGHT = PAGE.width - 60;
const ROW = 66;
/** Two columns beside the figure; the wardrobe has the places that the main list leaves free. */
const BESIDE = Array.from({ length: 8 }, (_, i) => [(i % 2) * RIGHT, Math.floor(i / 2) * ROW] as const);
const isFree = (i: number) => i === 0 || i === 2;
const FIGURE = { width: 224, height: 262 };

const spot = (x: number, y: number, width: number, height: number) => group({ x, y, width, height, touchEnabled: true }, {});

export const RolePop_zbSkin = skin(PAGE, {
  /** Can be clipped to the frame. */
  main: group({ x: 60, ...FIGURE }, { figure: roleFigure(FIGURE) }),
  // Where the figure shows a piece.
  grp_head: spot(132, 46, 80, 66),
  grp_cloth: spot(138, 112, 68, 88),
  grp_arm: spot(82, 90, 56, 110),
  grp_shield: spot(206, 90, 56, 110),
  grp_zhenfa: spot(84, 200, 176, 56),
  list_equip: list(EquipItemRender, { places: BESIDE.filter((_, i) => !isFree(i)) }),
  list_super: list(EquipItemRender, { places: BESIDE.filter((_, i) => isFree(i)) }),
  list_lingbao: list(EquipItemRender, { x: 40, y: 272, columns: 4, gap: 8 }),
  list_huiyuan: list(EquipItemRender, { x: 40, y: 338, columns: 4, gap: 8 }),
  ckb_group: checkBox('翅膀不出框', { y: 406 }),
  ckb_weapon: checkBox('时装武器', { x: 128, y: 406 }),
  ckb_cloth: checkBox('时装衣服', { x: 240, y: 406 }),
  btn_sq: button('神 器', { y: 438, width: 108 }),
  btn_sx: button('生 肖', { x: 118, y: 438, width: 108 }),
  btn_lw: button('龙 纹', { x: 236, y: 438, width: 108 }),
});
