import { image, label, skin } from '../kit/skin.ts';

const WIDTH = 320;
const INNER = WIDTH - 32;
/** A skill with its picture, what it does, and what wakes it. */
export const ThorSkillTipsSkin = skin(
  { width: WIDTH, height: 200 },
  {
    skillTipBg: image('card', { width: WIDTH, height: 200, grid: 16 }),
    bit_img: image('', { x: 16, y: 16, width: 56, height: 56 }),
    txt_name_lv: label('', { x: 84, y: 16, width: INNER - 68, height: 56, valign: 'middle', size: 18, color: 'heading' }),
    txt_desc: label('', { x: 16, y: 84, width: INNER, size: 14, lineHeight: 21 }),
    txt_equipsuit: label('', { x: 16, width: INNER, size: 14, lineHeight: 21 }),
    txt_nbvalue: label('', { x: 16, width: INNER, size: 14, color: 'quiet' }),
  },
);
const title = { x: 10, y: 8, width: 190, height: 30, valign: 'middle', color: 'heading' } as const;
const content = { x: 10, y: 40, size: 14, lineHeight: 24 } as const;
/** One or two lists of attributes, each under its title. */
export const ThorEquipAttrTipSkin = skin(
  { width: 210, height: 80 },
  {
    bg: image('card', { width: 210, height: 80, grid: 16 }),
    label_title: label('', title),
    label_content: label('', content),
    label_title1: label('', title),
    label_content1: label('', content),
  },
);
