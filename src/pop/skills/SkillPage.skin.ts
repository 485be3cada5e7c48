import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { ROW, SkillPop_tpRender } from './SkillPop_tpRender.ts';

const RIGHT = ROW.width + 24;
const SIDE = 848 - RIGHT;

/** The skills at the left, at the right what the chosen one would become, its price and the button. */
export const SkillPageSkin = skin(
  { width: 848, height: 460 },
  {
    s1: scroller({ width: ROW.width + 10, height: 460 }, { skillList: list(SkillPop_tpRender, { gap: 6 }) }),
    bg: image('cell', { x: RIGHT, width: SIDE, height: 460, grid: 8 }),
    img_before: image('', { x: RIGHT + 84, y: 28, width: 72, height: 72 }),
    img_arrow: image('img_right', { x: RIGHT + SIDE / 2 - 16, y: 48, width: 32, height: 32 }),
    img_after: image('', { x: RIGHT + SIDE - 156, y: 28, width: 72, height: 72 }),
    txt_before: label('', { x: RIGHT + 30, y: 110, width: 180, align: 'center', size: 17 }),
    txt_after: label('', { x: RIGHT + SIDE - 210, y: 110, width: 180, align: 'center', size: 17, color: 'good' }),
    txt_desc: label('', { x: RIGHT + 28, y: 150, width: SIDE - 56, lineHeight: 26 }),
    txt_ask: label('', { x: RIGHT, y: 338, width: SIDE, align: 'center' }),
    btn_tp: button('突 破', { main: true, x: RIGHT + (SIDE - 148) / 2, y: 400, width: 148, height: 40 }),
  },
);
