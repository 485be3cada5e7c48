// The pictures that the components ask for, in dark ink and bronze; most are stretched from their middle.
import { CELLS } from './cells.ts';
import {
  all,
  BRIGHT,
  BRONZE,
  badge,
  CROSS,
  dot,
  face,
  glow,
  INK,
  LIT,
  type Paint,
  PLUS,
  panel,
  type Recipe,
  sheen,
  sign,
  TICK,
  well,
} from './plates.ts';

/** Buttons that wait until they are wanted. */
const QUIET = ['#5e462b', '#3e2c1a'];
/** A line at the foot of a title. */
const foot: Paint = (g, w, h) => {
  g.translate(0, h - 1);
  sheen('240,190,110', 0.8)(g, w, 1);
};
const tick = face(['#14100c', '#241c15'], '#8a6a3a', 4);

/** A pool of light on which a figure stands. */
const dais: Paint = (g, w, h) => {
  g.setTransform(g.getTransform().scale(1, h / w));
  const light = g.createRadialGradient(w / 2, w / 2, 0, w / 2, w / 2, w / 2);
  light.addColorStop(0, 'rgba(247,209,135,.5)');
  light.addColorStop(0.55, 'rgba(216,178,106,.22)');
  light.addColorStop(1, 'rgba(216,178,106,0)');
  g.fillStyle = light;
  g.fillRect(0, 0, w, w);
};

/** Nearly every window shows some of them: they are loaded before the game begins. */
export const KIT: Record<string, Recipe> = {
  ...CELLS,
  // As tall as windows are, so that its shades are hardly stretched.
  panel: [128, 512, panel(['#43321f', '#2c2118', '#1d1611'], 22)],
  /** For whatever is too low for that: prompts, tooltips, lists that unfold. */
  card: [64, 64, panel(['#2c2118', '#2c2118'], 9)],
  'panel-title': [512, 36, all(sheen('240,190,110', 0.3), foot)],
  well: [256, 256, well],
  btn: [48, 36, face(QUIET, '#b08a4c', 6)],
  'btn-main': [48, 36, face(['#f6cf7c', '#d89a42', '#b87628'], '#fff0c4', 6, 2)],
  'btn-on': [48, 36, face(BRONZE, '#f0cf8a', 6)],
  'btn-off': [48, 36, face(['#2a2520', '#1f1b17'], '#5a544a', 6)],
  'btn-close': [36, 36, all(face(INK, '#8a6a3a', 6), sign('#f0cf8a', ...CROSS))],
  'btn-add': [24, 24, all(face(BRONZE, '#f0cf8a', 5), sign('#fff1dd', ...PLUS))],
  'btn-glow': [64, 64, glow('255,190,90')],
  tab: [36, 76, face(INK, '#5d4524', 6)],
  'tab-on': [36, 76, face(LIT, '#f0cf8a', 6)],
  subtab: [64, 34, face(INK, '#5d4524', 4)],
  'subtab-on': [64, 34, face(LIT, '#f0cf8a', 4)],
  check: [24, 24, tick],
  'check-on': [24, 24, all(tick, sign('#8fdc7a', ...TICK))],
  cell: [60, 60, face(['#2b2118', '#1b140f'], '#5a452c', 5, 1)],
  'cell-on': [60, 60, face(['#573e22', '#38271a'], '#f0cf8a', 5, 2)],
  bar: [32, 12, face(['#120d09', '#1d1610'], '#5d4524', 6, 1)],
  'bar-fill': [32, 12, face(['#f7d187', '#b98a45', '#8a6130'], '#8a6130', 6, 1)],
  'slider-thumb': [28, 28, dot(BRIGHT, '#fff1dd')],
  dais: [180, 63, dais],
  // Where a list has nothing to show.
  nothing: [96, 96, badge('open-treasure-chest', ['#5a452c', '#3a2c1c'], 0.9)],
  line: [256, 2, sheen('216,178,106', 0.8)],
  hint: [16, 16, dot(['#ff6b5a', '#c01d14'], '#ffd7a0')],
};
