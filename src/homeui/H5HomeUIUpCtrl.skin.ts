import { button, group, image, label, partOf, progressBar, skin } from '../kit/skin.ts';
import { LuckBuffView } from './buffs/LuckBuffView.ts';

export const H5HomeUIUpCtrlSkin = skin(
  { width: 248, height: 110 },
  {
    img_bg: image('glass', { width: 248, height: 76, grid: 8 }),
    role_head: group(
      { x: 4, y: 4, width: 68, height: 68, touchEnabled: true },
      { img_head: image('', { x: 4, y: 4, width: 60, height: 60 }), img_frame: image('head-frame', { width: 68, height: 68 }) },
    ),
    txt_name: label('', { x: 78, y: 5, size: 15, bold: true }),
    txt_lv: label('', { x: 140, y: 6, width: 100, align: 'right', size: 13, color: 'heading' }),
    bar_hp: progressBar({ x: 78, y: 28, width: 162, height: 13, back: 'hud-bar', fill: 'hp-fill' }),
    bar_mp: progressBar({ x: 78, y: 43, width: 162, height: 13, back: 'hud-bar', fill: 'mp-fill' }),
    bar_inner: progressBar({ x: 78, y: 58, width: 60, height: 13, back: 'hud-bar', fill: 'exp-fill', visible: false }),
    txt_power: label('', { x: 140, y: 55, width: 100, align: 'right', size: 13, color: 0xffb066 }),
    row: group(
      { y: 82, columns: Number.POSITIVE_INFINITY, gap: 6 },
      {
        btn_ms: button('', { width: 64, height: 28, up: 'tip-plate', down: 'tip-plate-on', grid: 8, size: 14 }),
        btn_state: button('', { width: 64, height: 28, up: 'tip-plate', down: 'tip-plate-on', grid: 8, size: 14 }),
        luck: partOf(LuckBuffView)(),
        btn_recharge: button('充值', { width: 64, height: 28, up: 'tip-plate', down: 'tip-plate-on', grid: 8, size: 14 }),
      },
    ),
    msGro: group(
      { width: 224, height: 100 },
      { bg: image('card', { width: 224, height: 100, grid: 16 }), choices: group({ x: 12, y: 12, columns: 3, gap: 4 }, {}) },
    ),
  },
);
