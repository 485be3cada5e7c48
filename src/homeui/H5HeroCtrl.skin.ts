import { button, group, image, label, progressBar, skin } from '../kit/skin.ts';

const plate = { up: 'tip-plate', down: 'tip-plate-on', size: 13 };
const mode = (text: string, x: number, y: number) =>
  label(text, { x: x - 24, y: y - 16, width: 48, height: 32, align: 'center', valign: 'middle', size: 14, touchEnabled: true });
/** Where each fight mode lies on the dial. */
export const MODES: Record<number, readonly [x: number, y: number, rotation: number]> = {
  1: [33, 46, 240],
  2: [87, 43, 0],
  3: [63, 92, 119],
};

export const H5HeroSkin = skin(
  { width: 242, height: 66 },
  {
    img_bg: image('glass', { width: 242, height: 66, grid: 8, touchEnabled: true }),
    hero_head: group(
      { x: 2, y: 4, width: 54, height: 54, touchEnabled: true },
      { img_head: image('', { x: 4, y: 4, width: 46, height: 46 }), img_frame: image('head-frame', { width: 54, height: 54 }) },
    ),
    txt_name: label('', { x: 60, y: 1, size: 14, bold: true }),
    txt_lv: label('', { x: 114, y: 47, width: 56, align: 'right', size: 13, color: 'heading' }),
    txt_attack: label('', { x: 60, y: 47, size: 13, color: 'caption' }),
    bars: group(
      { x: 60, y: 21 },
      {
        bar_hp: progressBar({ width: 110, height: 7, back: 'hud-bar', fill: 'hp-fill' }),
        bar_mp: progressBar({ y: 8, width: 110, height: 7, back: 'hud-bar', fill: 'mp-fill' }),
        bar_inner: progressBar({ y: 16, width: 110, height: 7, back: 'hud-bar', fill: 'exp-fill' }),
        bar_exp: progressBar({ y: 25, width: 110, height: 4, back: 'hud-bar', fill: 'exp-fill' }),
      },
    ),
    btn_sure: button('召唤', { x: 176, y: 4, width: 62, height: 27, ...plate }),
    btn_ms: button('', { x: 176, y: 33, width: 62, height: 27, ...plate }),
    /** The figures behind the bars. */
    txt_grp: group(
      { height: 90 },
      {
        img_txt: image('glass', { height: 90, grid: 8 }),
        lines: group(
          { x: 10, y: 8, columns: 1 },
          {
            txt_hp: label('', { size: 13 }),
            txt_mp: label('', { size: 13 }),
            txt_inner: label('', { size: 13 }),
            txt_exp: label('', { size: 13 }),
          },
        ),
      },
    ),
    round_grp: group(
      { width: 124, height: 124 },
      {
        img_round: image('key', { width: 124, height: 124 }),
        hero_sel: image('hero_sel', {}),
        txt_ms1: mode('战斗', 33, 46),
        txt_ms2: mode('跟随', 87, 43),
        txt_ms3: mode('休息', 63, 92),
      },
    ),
  },
);
