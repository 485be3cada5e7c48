import { button, image, label, list, skin } from '../../kit/skin.ts';
import { TianFuItem } from './TianFuItem.ts';

const SIDE = 412;
const HEIGHT = 360;
const TOP = 44;
const GAP = { gapX: 34, gapY: 8 };
const panel = (x: number) => image('cell', { x, y: TOP, width: SIDE, height: HEIGHT, grid: 8 });
const talents = (x: number) => list(TianFuItem, { x: x + 48, y: TOP + 18, columns: 2, ...GAP });

/** Two classes of eight talents. */
export const TianfuSkin = skin(
  { width: 848, height: 460 },
  {
    txt_tftip: label('', { width: 300, height: 34, valign: 'middle', size: 20, bold: true, color: 'heading' }),
    txt_tf: label('', { x: 436, width: 250, height: 34, align: 'right', valign: 'middle', size: 18 }),
    btn_get: button('获取天赋', { main: true, x: 718, y: -2, width: 130 }),
    bg0: panel(0),
    bg1: panel(SIDE + 24),
    talents0: talents(0),
    talents1: talents(SIDE + 24),
    btn_desc: button('规 则', { y: 422, width: 110 }),
    btn_reset: button('重 置', { x: 738, y: 422, width: 110 }),
  },
);
