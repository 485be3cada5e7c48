import { suitPanel } from '../../controls/suitPanel.ts';
import { button, group, image, label, list, skin } from '../../kit/skin.ts';
import { ThorEquipItem } from './ThorEquipItem.ts';

const [LEFT, HEIGHT] = [540, 460];
const RIGHT = LEFT + 16;
const SIDE = 848 - RIGHT;
/** From the front around the ring. */
export const itemPos = [
  [188, 243],
  [303, 220],
  [371, 156],
  [371, 76],
  [303, 12],
  [188, 1],
  [73, 12],
  [5, 76],
  [5, 156],
  [73, 220],
] as const;
const heading = { x: RIGHT + 20, size: 17, color: 'heading' } as const;
const lines = { x: RIGHT + 20, width: SIDE - 40, lineHeight: 25 } as const;

export const ThorEquipSkin = skin(
  { width: 848, height: HEIGHT },
  {
    bg0: image('cell', { width: LEFT, height: HEIGHT, grid: 8 }),
    txt_power: label('', { y: 14, width: LEFT, align: 'center', size: 18, bold: true, color: 'golden' }),
    img_suit: button('套 装', { x: 16, y: 12, width: 80, height: 32 }),
    btn_ls: button('强 化', { x: LEFT - 96, y: 12, width: 80, height: 32 }),
    group_eff: group({ x: LEFT / 2 - 108, y: 76 }, {}),
    cells: list(ThorEquipItem, { x: LEFT / 2 - 220, y: 62, places: itemPos }),
    img_left: button('', { x: LEFT / 2 - 84, y: 380, width: 36, height: 36, up: 'img_left' }),
    txt_part: label('', { x: LEFT / 2 - 48, y: 388, width: 96, align: 'center', size: 17, color: 'heading' }),
    img_right: button('', { x: LEFT / 2 + 48, y: 380, width: 36, height: 36, up: 'img_right' }),
    img_attr: button('属 性', { x: 16, y: 416, width: 80, height: 32 }),
    img_desc: button('规 则', { x: 104, y: 416, width: 80, height: 32 }),
    txt_dissolve: label('', { x: LEFT - 96, y: 424, width: 72, touchEnabled: true }),
    bg1: image('cell', { x: RIGHT, width: SIDE, height: HEIGHT, grid: 8 }),
    txt_now: label('当前属性', { ...heading, y: 16 }),
    txt_attr: label('', { ...lines, y: 46 }),
    img_zero: label('未激活', { ...heading, y: 46, color: 'quiet' }),
    txt_then: label('下阶属性', { ...heading, y: 186 }),
    txt_next: label('', { ...lines, y: 216 }),
    txt_max: label('已满级', { ...heading, y: 216 }),
    grp_cost: group({ x: RIGHT + 20, y: 358 }, {}),
    btn_sj: button('激活', { main: true, x: RIGHT + SIDE / 2 - 80, y: 400, width: 160, height: 44 }),
    grp_suit: suitPanel(70),
  },
);
