import { itemCell } from '../../controls/cells.ts';
import { materialCell } from '../../controls/MaterialCell.ts';
import { button, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { FIRE_ROW, YihuoRender } from './YihuoRender.ts';

const LEFT = 260;
const WIDTH = 848 - LEFT;
const CENTRE = LEFT + WIDTH / 2;
const AT = [CENTRE - 170, CENTRE - 30, CENTRE + 110] as const;
const lock = (x: number) => image('icon_suo', { x: x + 14, y: 204, width: 32, height: 32, visible: false });
/** The ranks on the left; what the chosen one takes and gives. */
export const YihuoSkin = skin(
  { width: 848, height: 460 },
  {
    scroll: scroller({ width: FIRE_ROW.width + 8, height: 460 }, { list_yihuo: list(YihuoRender, { gap: 15, virtual: false }) }),
    bg: image('cell', { x: LEFT, width: WIDTH, height: 460, grid: 8 }),
    img_light: image('panel-title', { x: LEFT + 8, y: 10, width: WIDTH - 16, height: 36 }),
    grp_eff: group({ x: CENTRE, y: 66 }, {}),
    txt_name: label('', { x: LEFT, y: 14, width: WIDTH, align: 'center', size: 20, bold: true }),
    item: itemCell({ x: CENTRE - 30, y: 50 }),
    txt_attr0: label('', { x: LEFT, y: 122, width: WIDTH, align: 'center', lineHeight: 24, color: 'good' }),
    bg0: image('cell', { x: AT[0], y: 190, width: 60, height: 60 }),
    bg1: image('cell', { x: AT[1], y: 190, width: 60, height: 60 }),
    bg2: image('cell', { x: AT[2], y: 190, width: 60, height: 60 }),
    item0: materialCell({ x: AT[0], y: 190 }),
    item1: materialCell({ x: AT[1], y: 190 }),
    item2: materialCell({ x: AT[2], y: 190 }),
    suo0: lock(AT[0]),
    suo1: lock(AT[1]),
    suo2: lock(AT[2]),
    txt_con: label('', { x: LEFT, y: 330, width: WIDTH, align: 'center' }),
    btn_upgrade: button('升 级', { main: true, x: CENTRE - 80, y: 396, width: 160, height: 40 }),
  },
);
