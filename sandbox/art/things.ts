// What stands on the ground: trees, houses, rocks, fences.
import type { Canvas } from '@napi-rs/canvas';
import type { Kind } from '../maps/types.ts';
import { GOLD } from './costumes.ts';
import { Film, grain, type Paint, type View } from './film.ts';
import { STONES } from './ground.ts';
import { BOTH, type Color, type Dice, dice } from './numbers.ts';
import { boulder, EAVES, GEM, Place, STEEP } from './space.ts';
import { write } from './words.ts';

const { abs, atan2, cos, floor, sin } = Math;
type Draw = (f: Film, o: Place, roll: Dice) => void;
/** Dark, plain, light. */
type Tones = readonly [Color, Color, Color];

const BARK: Color = '#54402d';
const puff = (f: Film, o: Place, leaves: Tones, x: number, y: number, z: number, s: number) =>
  f.ball(o.at(x, y, z), s, s * 0.86, s, leaves[1], {
    rough: 6,
    paint: (a, b, c) => {
      const q = grain(floor(a * 9 + x), floor(b * 9 + z) + (c > 0 ? 0 : 1));
      return leaves[q > 170 ? 2 : q < 70 ? 0 : 1];
    },
  });
const leafy =
  (leaves: Tones, high = 44): Draw =>
  (f, o, roll) => {
    f.rod(o.at(0, high * 0.5), 7, high * 0.6, 7, BARK, { top: 0.62, fold: 0.3, folds: 5 });
    for (let i = 0; i < 5; i++)
      f.ball(
        o
          .yaw(i * 72 + roll() * 30)
          .at(0, 2, 7)
          .pitch(60),
        3,
        8,
        3,
        BARK,
      );
    puff(f, o, leaves, 0, high + 22, 0, 34);
    for (let i = 0; i < 9; i++) {
      const far = 20 + roll() * 10;
      puff(f, o, leaves, sin(i * 2.4) * far, high + 10 + roll() * 34, cos(i * 2.4) * far, 16 + roll() * 7);
    }
  };
const bush =
  (leaves: Tones): Draw =>
  (f, o, roll) => {
    for (let i = 0; i < 5; i++) {
      const far = 13 + roll() * 10;
      puff(f, o, leaves, sin(i * 2.4) * far, roll() * 12 - 2, cos(i * 2.4) * far, 16 + roll() * 7);
    }
  };
const conifer =
  (leaves: Tones, snow = false): Draw =>
  (f, o, roll) => {
    f.rod(o.at(0, 11), 7, 13, 7, BARK, { top: 0.62, fold: 0.3, folds: 5 });
    for (let i = 0; i < 5; i++)
      f.ball(
        o
          .yaw(i * 72 + roll() * 30)
          .at(0, 2, 7)
          .pitch(60),
        3,
        8,
        3,
        BARK,
      );
    const white: Paint = (x, y, z) => y > -0.2 + sin(atan2(x, z) * 5) * 0.25 && leaves[2];
    for (let i = 0; i < 4; i++)
      f.rod(o.at(0, 28 + i * 21), 36 - i * 7.5, 17, 36 - i * 7.5, leaves[i > 1 ? 1 : 0], {
        top: 0.12,
        rough: 4,
        fold: 0.4,
        paint: snow ? white : undefined,
      });
  };

const SLATE: Tones = ['#2f3d49', '#40525f', '#5b7180'];
const CLAY: Tones = ['#6d3022', '#8f4630', '#b4674a'];
export const JADE: Tones = ['#1f4a40', '#2d6355', '#4b8a75'];
/** Steep above, flat at the eaves, every end turned up. */
export function roof(f: Film, o: Place, w: number, h: number, d: number, [dark, plain, light]: Tones): void {
  const paint: Paint = (x) => {
    const q = abs((((((x * w) / 4.5) % 1) + 1) % 1) - 0.5);
    return q > 0.38 ? dark : q < 0.1 && light;
  };
  f.block(o, w, h * 0.9, d, plain, { solid: EAVES, paint });
  f.block(o.at(0, h * 0.2), w * 0.93, h, d * 0.72, plain, { solid: STEEP, paint });
  f.block(o.at(0, h * 1.12), w * 0.95, 2.6, 3, dark);
  for (const s of BOTH) {
    f.ball(o.at(s * w * 0.95, h * 1.16 + 3).roll(s * -30), 3, 7, 3, dark);
    for (const q of BOTH) f.ball(o.at(s * w * 0.98, h * 0.08 + 2, q * d * 0.95).roll(s * -50), 2.4, 7, 2.4, dark);
  }
}
export function lantern(f: Film, o: Place): void {
  f.ball(o, 4.8, 5.6, 4.8, '#ff6a3a', { glow: 1, paint: (_a, b) => (abs(b) > 0.78 ? '#d8b26a' : b > 0.1 && '#ff9c5a') });
  f.rod(o.at(0, -7), 0.8, 3, 0.8, '#d8b26a');
}
const house =
  (tiles: Tones): Draw =>
  (f, o) => {
    const [w, d, h, beam] = [62, 36, 66, '#6a4226'] as const;
    f.block(o.at(0, 4), w + 6, 4, d + 6, '#8d877c');
    f.block(o.at(0, h * 0.4, d), 12, h * 0.36, 2, '#5a3520', { paint: (x) => abs(x) < 0.08 && '#2d1a10' });
    roof(f, o.at(0, h * 1.02), w + 10, 30, d + 12, tiles);
    f.block(o.at(0, h * 0.55), w, h * 0.5, d, '#e6d8bb', {
      paint: (x, y, z) =>
        y < -0.55 ? '#9a7a55' : (abs(abs(x) - 0.97) < 0.045 || y > 0.9 || (z > 0.9 && abs(abs(x) - 0.33) < 0.03)) && beam,
    });
    for (const s of BOTH) {
      f.block(o.at(s * w * 0.66, h * 0.6, d), 11, 9, 1.6, '#ffd98a', {
        glow: 1,
        paint: (x, y) => (abs(x) > 0.82 || abs(y) > 0.8 || abs(x) < 0.08 || abs(y) < 0.1) && beam,
      });
      lantern(f, o.at(s * 18, h * 0.74, d + 9));
    }
  };

/** The edges between blocks of stone, `high` courses one above the other. */
const courses =
  (high: number, edge: Color, light: Color): Paint =>
  (x, y) => {
    const row = ((y + 1) / 2) * high;
    const along = (((x + 1) * 1.5 + (floor(row) % 2) * 0.5) % 1) + 0;
    return row % 1 < 0.12 || along < 0.06 ? edge : grain(floor(row) * 7, floor((x + 1) * 1.5 + (floor(row) % 2) * 0.5)) > 170 && light;
  };
const FLAMES: Tones = ['#e2481c', '#ff9a2e', '#ffe27a'];
function fire(f: Film, o: Place, size: number, roll: Dice): void {
  for (let i = 0; i < 12; i++) {
    const inner = i % 3;
    const far = size * (0.62 - inner * 0.22);
    const high = size * (0.55 + inner * 0.3 + roll() * 0.4);
    const tongue = o
      .at(sin(i * 2.4) * far, 0, cos(i * 2.4) * far)
      .pitch(cos(i * 2.4) * -12)
      .roll(sin(i * 2.4) * 12);
    f.rod(tongue.at(0, high), size * 0.3, high, size * 0.3, FLAMES[inner] as Color, { glow: 1, top: 0.05 });
  }
}

export const THINGS: Record<Kind, Draw> = {
  oak: leafy(['#2f5a2b', '#3d7034', '#568c40']),
  maple: leafy(['#8c3a22', '#b8522a', '#d9813a']),
  blossom: leafy(['#c06a8a', '#dd8fab', '#f3b9cb'], 40),
  bush: bush(['#34602d', '#457a38', '#629848']),
  pine: conifer(['#23483a', '#2d5a45', '#3d7055']),
  snowpine: conifer(['#2b4d4c', '#3a6260', '#e4edf3'], true),
  slate: house(SLATE),
  clay: house(CLAY),
  rock(f, o, roll) {
    for (const [x, z, s] of [
      [0, 0, 20],
      [20, 7, 12],
      [-17, 9, 9],
    ] as const)
      f.block(o.at(x, s * 0.4, z).yaw(roll() * 360), s * 1.1, s * 0.9, s, STONES[s % 5] as Color, {
        solid: boulder(roll),
        paint: (_x, y) => y > 0.6 && '#5f7a3e',
      });
  },
  gate(f, o) {
    for (const x of [-86, -44, 44, 86]) {
      const h = abs(x) < 50 ? 57 : 38;
      f.block(o.at(x, 6), 9, 6, 9, '#9a948a');
      f.rod(o.at(x, h), 5.6, h, 5.6, '#a5342a');
      f.rod(o.at(x, 15), 6.6, 2.4, 6.6, '#d8b26a', GOLD);
    }
    for (const s of BOTH) {
      f.block(o.at(s * 66, 64), 24, 4, 4, '#7a231f');
      roof(f, o.at(s * 68, 76), 34, 17, 17, JADE);
      lantern(f, o.at(s * 34, 68, 4));
      f.block(o.at(0, 91 + s * 14), 50, 4, 4.5, '#7a231f');
    }
    f.block(o.at(0, 91, 3), 27, 9.5, 3, '#1d2f4a', { paint: (x, y) => (abs(x) > 0.93 || abs(y) > 0.82) && '#e8c979' });
    roof(f, o.at(0, 121), 62, 26, 22, JADE);
  },
  fence(f, o) {
    for (const x of [-32, 0, 32]) f.rod(o.at(x, 13), 3, 13, 3, '#7a5a3a', { top: 0.8 });
    for (const y of [10, 20]) f.block(o.at(0, y), 38, 2, 1.6, '#8f6c46');
  },
  lily(f, o, roll) {
    for (let i = 0; i < 5; i++)
      f.rod(o.at(roll() * 70 - 35, 0, roll() * 44 - 22).yaw(roll() * 360), 9 + roll() * 4, 0.8, 9, '#4f8f4a', {
        paint: (x, _y, z) => z > abs(x) * 3 && '#346e78',
      });
    for (let i = 0; i < 12; i++) {
      const inner = i > 5;
      const petal = o
        .yaw(i * 60 + (inner ? 30 : 0))
        .pitch(inner ? 26 : 56)
        .at(0, 7);
      f.ball(petal, 2.6, 7, 1.4, inner ? '#ffe3ee' : '#f0a4c2');
    }
  },
  wall(f, o) {
    f.block(o.at(0, 4), 38, 5, 15, '#5f5b56');
    f.block(o.at(0, 34), 36, 28, 11, '#8b857c', { paint: courses(4, '#5b564f', '#9a9488') });
    f.block(o.at(0, 64), 38, 4, 14, '#a39c90');
  },
  column(f, o) {
    f.block(o.at(0, 4), 18, 4, 18, '#a39c90');
    f.rod(o.at(0, 12), 15, 4, 15, '#bdb4a2');
    f.rod(o.at(0, 58), 11, 44, 11, '#cfc6b4', { top: 0.9, fold: 0.4, folds: 10 });
    for (const y of [24, 94]) f.rod(o.at(0, y), 12.5, 2.4, 12.5, '#d8b26a', GOLD);
    f.rod(o.at(0, 102), 12, 5, 12, '#a39c90', { top: 1.4 });
    f.block(o.at(0, 110), 19, 4, 19, '#bdb4a2');
  },
  brazier(f, o, roll) {
    for (let i = 0; i < 3; i++)
      f.rod(
        o
          .yaw(i * 120 + 30)
          .at(0, 14, 9)
          .pitch(-14),
        2,
        15,
        2,
        '#4a3c33',
      );
    f.rod(o.at(0, 31), 9, 6, 9, '#6b5140', { top: 1.8 });
    f.rod(o.at(0, 37), 16.5, 1.6, 16.5, '#d8b26a', GOLD);
    fire(f, o.at(0, 42), 17, roll);
  },
  nest(f, o, roll) {
    for (let i = 0; i < 64; i++) {
      const high = roll();
      const twig = o.yaw(i * 23 + roll() * 8).at(0, 4 + high * 17, 40 + high * 9 + roll() * 5);
      f.rod(
        twig.roll(80 + roll() * 20).pitch(roll() * 30 - 15),
        2.6,
        20 + roll() * 8,
        2.6,
        (['#5b4630', '#7a6142', '#46351f'] as const)[i % 3] as Color,
      );
    }
    f.rod(o.at(0, 4), 40, 4, 40, '#3a2c1c');
    for (const [x, z, tilt] of [
      [-13, 4, 12],
      [12, 8, -14],
      [2, -12, 4],
    ] as const)
      f.ball(o.at(x, 18, z).roll(tilt), 11, 15, 11, '#e6d9b8', {
        paint: (a, b) => grain(floor(a * 5 + x), floor(b * 6)) > 205 && '#b0714f',
      });
  },
  bones(f, o, roll) {
    const [bone, dark] = ['#e3dac2', '#2a2119'] as const;
    const lies = o.yaw(roll() * 60 - 30);
    for (let i = 0; i < 5; i++) for (const s of BOTH) f.rod(lies.at(i * 8 - 26, 8, s * 8).pitch(s * 28), 1.6, 9 - abs(i - 2), 1.6, bone);
    f.rod(lies.at(-10, 15).roll(90), 2.2, 21, 2.2, bone, { fold: 0.6, folds: 3 });
    f.ball(lies.at(22, 9), 10, 9, 9, bone, { paint: (x, y, z) => z > 0.3 && abs(abs(x) - 0.42) < 0.22 && abs(y - 0.05) < 0.26 && dark });
    f.block(lies.at(22, 2, 3), 6, 3, 6, bone, { paint: (x, _y, z) => z > 0.9 && abs((x * 3) % 1) < 0.25 && dark });
    f.rod(o.at(-14, 2, 24).yaw(30).roll(90), 2, 11, 2, bone);
  },
  post(f, o) {
    f.rod(o.at(0, 30), 5, 32, 5, '#7a5a3a', { fold: 0.3, folds: 4 });
    f.rod(o.at(0, 46).roll(90), 3.4, 25, 3.4, '#8f6c46');
    f.rod(o.at(0, 38), 12, 15, 11, '#c9a662', { top: 0.85, rough: 1.5, fold: 0.6, folds: 11 });
    for (const y of [30, 45]) f.rod(o.at(0, y), 13, 1.8, 12, '#8c3a2a');
    f.ball(o.at(0, 64), 9, 10, 9, '#c9a662', { rough: 1.5 });
    f.rod(o.at(0, 2), 10, 3, 10, '#5b4630');
  },
  banner(f, o) {
    f.block(o.at(0, 4), 9, 4, 9, '#7d776e');
    f.rod(o.at(0, 56), 2.6, 54, 2.6, '#6a4226');
    f.ball(o.at(0, 113), 4, 6, 4, '#e8c979', GOLD);
    f.rod(o.at(0, 102, 3).roll(90), 1.8, 23, 1.8, '#d8b26a', GOLD);
    f.block(o.at(0, 70, 4), 19, 32, 1.2, '#a5342a', {
      paint: (x, y) =>
        (y < -0.6 + abs(x) * 0.3 && y > -0.72 + abs(x) * 0.3) ||
        abs(x) > 0.86 ||
        (abs(x) + abs(y - 0.25) * 1.7 < 0.5 && abs(x) + abs(y - 0.25) * 1.7 > 0.28)
          ? '#e8c979'
          : false,
    });
  },
  crack(f, o, roll) {
    let [x, z] = [-44, roll() * 10 - 5];
    for (let i = 0; i < 7; i++) {
      const turn = (i % 2 ? 1 : -1) * (18 + roll() * 26);
      const long = 7 + roll() * 3;
      const wide = 3.4 - abs(i - 3) * 0.7;
      const part = o.at(x, 0, z).yaw(turn).at(long, 0);
      f.block(part, long + 2, 0.5, wide + 2.4, '#2a1a14');
      f.block(part.at(0, 0.6), long + 1, 0.5, wide, '#ff7a2a', { glow: 1, paint: (_x, _y, d) => abs(d) < 0.4 && '#ffd76a' });
      x += 2 * long * cos((turn * Math.PI) / 180);
      z -= 2 * long * sin((turn * Math.PI) / 180);
    }
  },
  crag(f, o, roll) {
    for (const [x, z, s] of [
      [0, 0, 17],
      [17, 8, 12],
      [-17, 9, 10],
    ] as const)
      f.block(
        o.at(x, s * 0.9, z).yaw(roll() * 360),
        s * 0.9,
        s * 1.8,
        s * 0.9,
        (['#4a4245', '#3d373c', '#57494a'] as const)[s % 3] as Color,
        {
          solid: boulder(roll),
        },
      );
  },
  /** Driven into the earth; some are broken off. */
  sword(f, o, roll) {
    const steel = (['#a9b4bf', '#8a8f92', '#9a7a5e'] as const)[floor(roll() * 3)] as Color;
    const stuck = o.roll(roll() * 44 - 22).pitch(roll() * 20 - 10);
    const long = 12 + roll() * 10;
    f.block(stuck.at(0, long), 4.4, long, 1.4, steel, { shine: 0.6, paint: (x) => abs(x) < 0.16 && '#5c6166' });
    if (roll() > 0.35) {
      f.block(stuck.at(0, long * 2 + 1), 11, 2, 2.6, '#b08a48', GOLD);
      f.rod(stuck.at(0, long * 2 + 9), 2.2, 7, 2.2, '#4a2e22');
      f.ball(stuck.at(0, long * 2 + 17), 3.2, 3.2, 3.2, '#b08a48', GOLD);
    } else f.block(stuck.at(2.4, long * 2 + 3).roll(20), 2.4, 5, 1.4, steel, { solid: GEM, shine: 0.6 });
    f.ball(o.at(0, 0), 9, 3, 6, '#6b5338', { rough: 1.5 });
  },
  altar(f, o, roll) {
    for (const [i, w] of [62, 50, 38].entries())
      f.block(o.at(0, 6 + i * 12), w, 6, w * 0.72, STONES[i + 1] as Color, {
        paint: (x, y) => (y > 0.9 ? '#b4ab9a' : abs((x * 4) % 1) < 0.06 && '#5f5a52'),
      });
    for (const s of BOTH) f.rod(o.at(s * 46, 30, 26), 5, 18, 5, '#a5342a');
    f.rod(o.at(0, 46), 20, 8, 20, '#5b4a3c', { top: 1.35 });
    f.rod(o.at(0, 54), 27.5, 1.8, 27.5, '#d8b26a', GOLD);
    fire(f, o.at(0, 58), 28, roll);
  },
  hoard(f, o, roll) {
    f.ball(o.at(0, 0), 42, 17, 26, '#e8b93c', {
      ...{ shine: 0.5, rough: 2 },
      paint: (x, y, z) => grain(floor(x * 16), floor((y + z) * 16)) > 175 && '#fff0a0',
    });
    const bands: Paint = (x) => (abs(abs(x) - 0.62) < 0.1 || abs(x) > 0.94) && '#d8b26a';
    const chest = o.at(-6, 20, -4).yaw(roll() * 40 - 20);
    f.block(chest, 19, 9, 11, '#7a4a28', { paint: bands });
    f.block(chest.at(0, 17, -14).pitch(-18), 19, 9, 2, '#8f5a32', { paint: bands });
    f.ball(chest.at(0, 9), 16, 6, 9, '#ffd95a', { shine: 0.5, rough: 1.5 });
    for (const [i, color] of (['#e2483c', '#4ab8e8', '#6ad07a'] as const).entries())
      f.block(o.at(14 + i * 9 - roll() * 6, 12 - i * 3, 14 - i * 2), 4, 5, 4, color, { solid: GEM, glow: 0.6 });
  },
  crystal(f, o, roll) {
    for (let i = 0; i < 6; i++) {
      const high = i ? 14 + roll() * 12 : 34;
      const shard = o
        .yaw(i * 72 + roll() * 20)
        .at(0, 0, i ? 11 : 0)
        .pitch(i ? 20 + roll() * 16 : 0);
      f.block(
        shard.at(0, high * 0.9),
        5 + high * 0.16,
        high,
        5 + high * 0.16,
        (['#8fe2ff', '#b8f0ff', '#6ac4f0'] as const)[i % 3] as Color,
        { solid: GEM, glow: 0.55, shine: 0.4 },
      );
    }
  },
  bamboo(f, o, roll) {
    for (let i = 0; i < 6; i++) {
      const stem = o.at(roll() * 36 - 18, 0, roll() * 20 - 10).roll(roll() * 10 - 5);
      const high = 44 + roll() * 18;
      f.rod(stem.at(0, high), 2.5, high, 2.5, i % 2 ? '#6f9a48' : '#88ad58', {
        paint: (_x, y) => abs(((y + 1) * 4.5) % 1) < 0.1 && '#4c6e34',
      });
      for (let k = 0; k < 7; k++)
        f.ball(
          stem
            .at(0, high * (0.9 + k * 0.15))
            .yaw(k * 137 + i * 40)
            .pitch(62 + roll() * 30)
            .at(0, 11),
          2.6,
          12,
          1,
          (['#4f8038', '#6b9c48', '#3f6c30'] as const)[k % 3] as Color,
        );
    }
  },
  /** Part of something large that sleeps under the earth. */
  ridge(f, o) {
    f.rod(o.at(0, 3), 50, 4, 27, '#5a5138', { top: 0.86, rough: 2 });
    f.ball(o.at(0, 14), 44, 20, 21, '#4a6a5c', { paint: (x, y, z) => sin(x * 22) * sin((y + z) * 18) > 0.5 && '#37544a' });
    for (let i = -2; i < 3; i++) f.block(o.at(i * 15, 35 - i * i * 3).roll(i * -10), 5, 15 - abs(i) * 2, 3, '#d8c88a', { solid: GEM });
  },
  tent(f, o) {
    f.rod(o.at(0, 30), 50, 32, 40, '#c9b48a', {
      top: 0.06,
      fold: 0.3,
      folds: 9,
      paint: (x, _y, z) => (z > 0.2 && abs(x) < 0.13 ? '#3a2c20' : abs(sin(atan2(x, z) * 4)) < 0.14 && '#8f3a2c'),
    });
    f.rod(o.at(0, 68), 1.4, 12, 1.4, '#6a4226');
    f.block(o.at(9, 75), 9, 4, 0.8, '#a5342a');
  },
  palace(f, o) {
    f.block(o.at(0, 8), 142, 8, 52, '#9a948a', { paint: (x, y) => (y > 0.88 ? '#c4bcab' : abs((x * 9) % 1) < 0.04 && '#6d675e') });
    for (const i of [0, 1, 2]) f.block(o.at(0, 11 - i * 4, 54 + i * 6), 30, 4, 5, '#bdb4a2');
    f.block(o.at(0, 44), 118, 30, 34, '#e6d8bb', {
      paint: (x, y) => (abs(x) < 0.17 ? (abs(x) < 0.01 ? '#e8c979' : '#7a231f') : (abs(y) > 0.86 || abs((x * 4.5) % 1) < 0.1) && '#8a2f26'),
    });
    for (let i = -3; i < 4; i++) f.rod(o.at(i * 38 + (i ? 0 : 19), 42, 44), 4.6, 28, 4.6, '#a5342a');
    roof(f, o.at(0, 72), 136, 34, 54, JADE);
    f.block(o.at(0, 112), 62, 14, 18, '#8a2f26', { paint: (x) => abs((x * 4.5) % 1) < 0.14 && '#e8c979' });
    roof(f, o.at(0, 124), 82, 30, 32, JADE);
    for (const s of BOTH) lantern(f, o.at(s * 46, 60, 50));
  },
  deadwood(f, o, roll) {
    const bark = '#3d322b';
    f.rod(o.at(0, 34), 8, 36, 8, bark, { top: 0.5, fold: 0.5, folds: 5 });
    for (let i = 0; i < 7; i++) {
      const high = 36 + i * 6;
      const limb = o
        .at(0, high)
        .yaw(i * 137 + roll() * 30)
        .pitch(38 + roll() * 18);
      const long = 17 - i * 1.2;
      f.rod(limb.at(0, long), 3.6 - i * 0.25, long, 3.6 - i * 0.25, bark, { top: 0.4 });
      f.rod(
        limb
          .at(0, long * 1.5)
          .roll(i % 2 ? 42 : -42)
          .at(0, 9),
        1.7,
        10,
        1.7,
        bark,
        { top: 0.3 },
      );
    }
    for (let i = 0; i < 5; i++)
      f.ball(
        o
          .yaw(i * 72 + roll() * 30)
          .at(0, 2, 8)
          .pitch(60),
        3,
        9,
        3,
        bark,
      );
  },
};

const ROOM = { w: 352, h: 320, foot: 96 } satisfies View;
/** Where a thing stands in its picture and in its shadow's. */
export const STAND = { x: ROOM.w / 2, y: ROOM.h - ROOM.foot };
/** So wide may a name be on a gate. */
const BOARD = 46;
export type Look = { kind: Kind; variant: number; size: number; yaw: number };
const shoot = ({ kind, variant, size, yaw }: Look, flat: boolean): Film => {
  const film = new Film({ ...ROOM, size, yaw, flat });
  THINGS[kind](film, new Place(), dice(`${kind}${variant}`));
  return film;
};
/** A gate bears the `name` of its land. */
export function thing(look: Look, name = ''): Canvas {
  const canvas = shoot(look, false).develop();
  const { kind, size } = look;
  if (kind === 'gate')
    write(canvas.getContext('2d'), name, STAND.x, STAND.y - 74 * size, {
      size: Math.min(13, BOARD / name.length) * size,
      shades: ['#ffe9a8', '#f7c860'],
    });
  return canvas;
}
export const shadow = (look: Look): Canvas => shoot(look, true).develop({ stain: 0.42 });
