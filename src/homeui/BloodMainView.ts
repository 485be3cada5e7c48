// The target at the upper edge: its face, name, level and life, and whose prey a boss is.
import { cm, emIns, gd } from '../globals.ts';
import { image, label, progressBar, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { constants } from '../shell/constants.ts';
import { ResUrl } from '../shell/ResUrl.ts';
import { UIBase } from '../ui/UIBase.ts';
import type { Entity } from '../world/Entity.ts';
import type { FighterObject, MonsterObject } from '../world/GameObject.ts';
import { EntityType } from '../world/types.ts';

const HEADS = 57;
const REDRAW = 200;
const BloodMainSkin = skin(
  { width: 280, height: 64 },
  {
    img_bg: image('hud-glass', { y: 8, width: 280, height: 56, grid: 8 }),
    img_ring: image('hud-disc', { x: 4, y: 12, width: 48, height: 48 }),
    img_head: image('', { x: 10, y: 18, width: 36, height: 36 }),
    txt_name: label('', { x: 60, y: 12, size: 14, bold: true }),
    txt_lv: label('', { x: 180, y: 12, width: 90, align: 'right', size: 13, color: 0xf7d187 }),
    bar_hp: progressBar({ x: 60, y: 32, width: 210, height: 13, back: 'hud-bar', fill: 'hud-hp' }),
    txt_owner: label('', { x: 60, y: 45, width: 210, size: 12, color: 0xffb066 }),
  },
);
