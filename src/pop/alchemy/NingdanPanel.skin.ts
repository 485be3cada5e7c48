import { button, group, image, label, list, skin } from '../../kit/skin.ts';
import { NingdanRender } from './NingdanRender.ts';

const SIDE = 560;
const WIDE = 848 - SIDE;
/** The middles of the four kinds. */
export const MIDDLES = [SIDE + 42, SIDE + 110, SIDE + 178, SIDE + 246] as const;
const kind = (at: number) =>
  image(`liandan${at + 1}`, { x: (MIDDLES[at] ?? 0) - 28, y: 20, width: 56, height: 56, touchEnabled: true, cursor: 'pointer' });
const panel = { x: 90, y: 40, width: 440, height: 380 };
const bg = image('panel', { width: panel.width, height: panel.height, grid: 48, touchEnabled: true });
const title = (text: string) => label(text, { y: 16, width: panel.width, align: 'center', size: 18, color: 'heading' });
const told = label('', { x: 32, y: 56, width: panel.width - 64, lineHeight: 26 });
const close = button('', { x: panel.width - 44, y: 8, width: 32, height: 32, up: 'btn-close' });

export const NingdanSkin = skin(
  { width: 848, height: 460 },
  {
    bg_rows: image('cell', { width: SIDE - 16, height: 460, grid: 8 }),
    ningdanList: list(NingdanRender, { x: 12, y: 14, gap: 2, virtual: false }),
    bg_side: image('cell', { x: SIDE, width: WIDE, height: 460, grid: 8 }),
    ...{ img_p1: kind(0), img_p2: kind(1), img_p3: kind(2), img_p4: kind(3) },
    img_select: image('com_selectImg3', { y: 16, width: 64, height: 64 }),
    btn_attr: button('属性总览', { x: SIDE + 16, y: 98, width: 122, height: 36 }),
    btn_tq: button('丹道', { x: SIDE + 150, y: 98, width: 122, height: 36 }),
    txt_ronghe: label('', { x: SIDE + 16, y: 156, width: WIDE - 32, align: 'center', lineHeight: 26 }),
    btn_ronghe: button('融合金丹', { x: SIDE + 69, y: 214, width: 150, height: 40 }),
    txt_ningdan: label('', { x: SIDE + 16, y: 286, width: WIDE - 32, align: 'center', lineHeight: 26 }),
    btn_ningdan: button('凝 丹', { main: true, x: SIDE + 69, y: 370, width: 150, height: 44 }),
    img_desc: button('规 则', { x: SIDE + 200, y: 424, width: 76, height: 30, size: 14 }),
    grp_attr: group({ ...panel, visible: false }, { bg_attr: bg, title_attr: title('属性总览'), txt_attr: told, btn_close_attr: close }),
    grp_tq: group({ ...panel, visible: false }, { bg_tq: bg, title_tq: title('丹道'), txt_tq: told, btn_close_tq: close }),
  },
);
