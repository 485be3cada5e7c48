import { EquipItemRender } from '../../controls/EquipItemRender.ts';
import { button, checkBox, group, list, skin } from '../../kit/skin.ts';
import { roleFigure } from './RoleFigure.ts';

export const PAGE = { width: 344, height: 474 };
const RIGHT = PAGE.width - 60;
const ROW = 66;
/** Two columns beside the figure; the wardrobe has the places that the main list leaves free. */
const BESIDE = Array.from({ length: 8 }, (_, i) => [(i % 2) * RIGHT, Math.floor(i / 2) * ROW] as const);
const isFree = (i: number) => i === 0 || i === 2;
const FIGURE = { width: 224, height: 262 };

export const RolePop_zbSkin = skin(PAGE, {
  /** Can be clipped to the frame. */
  main: group({ x: 60, ...FIGURE }, { figure: roleFigure(FIGURE) }),
  grp_head: group({ x: 142, y: 60, width: 60, height: 50, touchEnabled: true }, {}),
  grp_cloth: group({ x: 142, y: 110, width: 60, height: 76, touchEnabled: true }, {}),
  grp_arm: group({ x: 76, y: 90, width: 66, height: 110, touchEnabled: true }, {}),
  grp_shield: group({ x: 202, y: 90, width: 66, height: 110, touchEnabled: true }, {}),
  grp_zhenfa: group({ x: 92, y: 200, width: 160, height: 50, touchEnabled: true }, {}),
  list_equip: list(EquipItemRender, { places: BESIDE.filter((_, i) => !isFree(i)) }),
  list_super: list(EquipItemRender, { places: BESIDE.filter((_, i) => isFree(i)) }),
  list_lingbao: list(EquipItemRender, { x: 40, y: 272, columns: 4, gap: 8 }),
  list_huiyuan: list(EquipItemRender, { x: 40, y: 338, columns: 4, gap: 8 }),
  ckb_weapon: checkBox('时装武器', { y: 406 }),
  ckb_cloth: checkBox('时装衣服', { x: 120, y: 406 }),
  ckb_group: checkBox('不出边框', { x: 240, y: 406 }),
  btn_sq: button('神 器', { y: 438, width: 108 }),
  btn_sx: button('生 肖', { x: 118, y: 438, width: 108 }),
  btn_lw: button('龙 纹', { x: 236, y: 438, width: 108 }),
});
