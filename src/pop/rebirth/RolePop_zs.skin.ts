import { button, image, label, skin } from '../../kit/skin.ts';

const SIDE = 268;
const HEIGHT = 372;
const panel = (x: number) => image('cell', { x, width: SIDE, height: HEIGHT, grid: 8 });
const MIDDLE = SIDE + 22;
const RIGHT = 2 * MIDDLE;
const heading = (text: string, x: number) => label(text, { x, y: 18, width: SIDE, align: 'center', size: 18, color: 'heading' });
const lines = (x: number) => label('', { x: x + 24, y: 66, width: SIDE - 40, size: 17, lineHeight: 34 });

/** How far the role has come, what that gives, and what the next rebirth will give. */
export const rolepop_zsSkin = skin(
  { width: 848, height: 460 },
  {
    bg0: panel(0),
    bg1: panel(MIDDLE),
    bg2: panel(RIGHT),
    halo: image('large/aura', { x: 24, y: 52, width: 220, height: 220, alpha: 0.28 }),
    sign: image('large/meditation', { x: 74, y: 100, width: 120, height: 120 }),
    bLev: label('', { y: 276, width: SIDE, align: 'center', size: 28, bold: true, color: 'heading' }),
    txt_wzs: label('尚未转生', { y: 280, width: SIDE, align: 'center', size: 20, color: 'quiet' }),
    txt_now: heading('当前加成', MIDDLE),
    txt_then: heading('下一转加成', RIGHT),
    txt_curProp: lines(MIDDLE),
    txt_nextProp: lines(RIGHT),
    txt_full: label('已达到最高转生等级', { x: RIGHT, y: 170, width: SIDE, align: 'center', color: 'good' }),
    txt_condition: label('', { y: 384, width: 848, align: 'center', size: 17 }),
    btn_go: button('前往试炼', { main: true, x: 344, y: 414, width: 160, height: 44 }),
  },
);
