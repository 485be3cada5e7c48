import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { CastRow, CastSkillRender } from './CastRow.ts';

const HEIGHT = 460;
const LEFT = 280;
const WIDTH = 568;
const ATTRIBUTES = { y: 82, width: 250, lineHeight: 28 } as const;
const HEADING = { y: 54, size: 15, color: 'caption' } as const;

/** Slots at the left; beside them what the chosen one has, gets and wakes. */
export const CastPageSkin = skin(
  { width: 848, height: HEIGHT },
  {
    scro: scroller({ width: 272, height: HEIGHT }, { equip_list: list(CastRow, { gap: 4, virtual: false, empty: '' }) }),
    bg: image('cell', { x: LEFT, width: WIDTH, height: HEIGHT, grid: 8 }),
    txt_warning: label('请先穿戴装备', { x: LEFT, y: 210, width: WIDTH, align: 'center', color: 'quiet', visible: false }),
    txt_name: label('', { x: LEFT, y: 14, width: WIDTH, align: 'center', size: 20, bold: true, color: 'heading' }),
    txt_now: label('当前', { x: LEFT + 36, ...HEADING }),
    txt_next: label('提升后', { x: LEFT + 316, ...HEADING }),
    txt_attr0: label('', { x: LEFT + 36, ...ATTRIBUTES }),
    txt_attr1: label('', { x: LEFT + 316, ...ATTRIBUTES }),
    img_arrow: image('img_arrow', { x: LEFT + 270, y: 84, width: 28, height: 28 }),
    scro_skill: scroller(
      { x: LEFT + 20, y: 216, width: WIDTH - 40, height: 92, horizontal: true, vertical: false },
      { skill_list: list(CastSkillRender, { columns: Number.POSITIVE_INFINITY, gapX: 4, virtual: false, empty: '' }) },
    ),
    txt_con: label('', { x: LEFT, y: 324, width: WIDTH, align: 'center', size: 15 }),
    btn_up: button('', { main: true, x: LEFT + 204, y: 396, width: 160, height: 44 }),
    img_desc: button('规 则', { x: LEFT + 20, y: 408, width: 84 }),
  },
);
