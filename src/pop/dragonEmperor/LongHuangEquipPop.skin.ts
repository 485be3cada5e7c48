import { suitPanel } from '../../controls/suitPanel.ts';
import { button, group, image, label, list, skin } from '../../kit/skin.ts';
import { LongHuangEquipItem, PART } from './LongHuangEquipItem.ts';

const [LEFT, HEIGHT] = [540, 460];
const RIGHT = LEFT + 16;
const SIDE = 848 - RIGHT;
/** In two arcs around the dragon. Parts of the right one are mirrored. */
const ARCS = { left: [1, 2, 3, 4, 7], right: [5, 6, 8, 9, 10] } as const;
export const isMirrored = (part: number): boolean => ARCS.right.some((one) => one === part);
const BEND = [32, 12, 4, 12, 32];
const places = Array.from({ length: 10 }, (_, i) => {
  const side = isMirrored(i + 1) ? ARCS.right : ARCS.left;
  const at = (side as readonly number[]).indexOf(i + 1);
  const bend = 8 + (BEND[at] ?? 0);
  return [side === ARCS.left ? bend : LEFT - PART.width - bend, 10 + at * 89] as const;
});
const middle = { x: 176, width: LEFT - 352, align: 'center' } as const;
const heading = { x: RIGHT + 20, size: 17, color: 'heading' } as const;
const lines = { x: RIGHT + 20, width: SIDE - 40, lineHeight: 25 } as const;

export const LongHuangEquipSkin = skin(
  { width: 848, height: HEIGHT },
  {
    bg0: image('cell', { width: LEFT, height: HEIGHT, grid: 8 }),
    grp_eff: group({ x: LEFT / 2 - 126, y: 52 }, {}),
    nbvalue: label('', { ...middle, y: 14, size: 18, bold: true, color: 'golden' }),
    parts: list(LongHuangEquipItem, { places }),
    grp_skillC: group(
      { x: LEFT / 2 - 34, y: 318, width: 68, height: 68, touchEnabled: true },
      {
        bg_skill: image('cell', { width: 68, height: 68, grid: 8 }),
        img_skill: image('', { x: 4, y: 4, width: 60, height: 60 }),
        img_mask: image('dragon_mask', { width: 68, height: 68 }),
        grp_skillEff: group({ x: 4, y: 4 }, {}),
      },
    ),
    txt_skill: label('龙皇之气', { ...middle, y: 388, size: 14, color: 'caption' }),
    img_attr: button('套 装', { x: LEFT / 2 - 90, y: 418, width: 86, height: 32 }),
    img_desc: button('规 则', { x: LEFT / 2 + 4, y: 418, width: 86, height: 32 }),
    bg1: image('cell', { x: RIGHT, width: SIDE, height: HEIGHT, grid: 8 }),
    txt_name: label('', { ...heading, y: 14, size: 20, bold: true }),
    txt_caption: label('部位加成', { x: RIGHT + 150, y: 18, width: 60, size: 14, color: 'caption' }),
    txt_add: label('', { x: RIGHT + 214, y: 18, width: 60, size: 14, color: 'good' }),
    txt_now: label('当前属性', { ...heading, y: 50 }),
    txt_attr: label('', { ...lines, y: 76 }),
    txt_then: label('下阶属性', { ...heading, y: 164 }),
    txt_next: label('', { ...lines, y: 190 }),
    grp_more: group(
      { x: RIGHT + 14, y: 296, columns: Number.POSITIVE_INFINITY, gapX: 6 },
      {
        btn_fuling: button('附 灵', { width: 84 }),
        btn_lh: button('龙 威', { width: 84 }),
        btn_jf: button('潜 能', { width: 84 }),
      },
    ),
    txt_cost: label('', { x: RIGHT, y: 362, width: SIDE, align: 'center' }),
    btn_sj: button('升 阶', { main: true, x: RIGHT + SIDE / 2 - 80, y: 400, width: 160, height: 44 }),
    grp_suit: suitPanel(LEFT / 2 - 200),
  },
);
