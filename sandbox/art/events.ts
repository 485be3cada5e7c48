// Pictures of games of chance: dice, the floors they lead to.
import type { SKRSContext2D } from '@napi-rs/canvas';
import type { Timing } from './effectSheets.ts';
import { emoji } from './emoji.ts';
import { badge, type Recipe } from './plates.ts';
import { STYLES, word } from './words.ts';

const SIDE = 90;
/** The die of the chat, larger. */
const die = (side: number): Recipe => {
  const [w, h, paint] = emoji(0, side);
  return [
    SIDE,
    SIDE,
    (g) => {
      g.scale(SIDE / w, SIDE / h);
      paint(g, w, h);
    },
  ];
};
export const EVENTS: Record<string, Recipe> = {
  ...Object.fromEntries([1, 2, 3, 4, 5, 6].map((side) => [`tz_${side}`, die(side)])),
  casket_box: [66, 66, badge('locked-chest', ['#ffe0a8', '#a8641c'], 0.9)],
  tz_gold: [SIDE, SIDE, badge('dice-six-faces-six', ['#fffbe0', '#ffb83a'], 0.96)],
  ...Object.fromEntries([20, 40, 60, 80, 100].map((floor) => [`llt_l${floor}`, word(`第${floor}层`, STYLES.gold)])),
};
const rolling: Timing = { frames: 12, time: 50, w: SIDE, h: SIDE, foot: SIDE / 2 };
/** A die on its way. */
export const touzi: [Timing, (g: SKRSContext2D, t: number) => void] = [
  rolling,
  (g, t) => {
    const [w, h, paint] = die(1 + (Math.round(t * 11) % 6));
    g.translate(SIDE / 2, SIDE / 2 - 8 * Math.abs(Math.sin(t * 2 * Math.PI)));
    g.rotate(t * 2 * Math.PI);
    g.scale(0.7, 0.7);
    g.translate(-w / 2, -h / 2);
    paint(g, w, h);
  },
];
