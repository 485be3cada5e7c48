// Cloth, leather and steel for the three careers: the higher the rank, the more there is of it.
import type { Sex } from './body.ts';
import type { Film, Paint, Surface } from './film.ts';
import type { Joints } from './movement.ts';
import { BOTH, type Color } from './numbers.ts';
import { GEM, type Place } from './space.ts';

const { abs, cos, max, PI, sin } = Math;

export type Colors = { main: Color; dark: Color; trim: Color; metal: Color; jewel?: Color };
type Costume = (f: Film, b: Joints, colors: Colors, sex: Sex, rank: number) => void;

export const GOLD: Surface = { shine: 0.6 };
export const STEEL: Surface = { shine: 1 };
export const edge =
  (color: Color, below = -0.8): Paint =>
  (_x, y) =>
    y < below && color;
const skirt = (f: Film, b: Joints, wide: number, long: number, color: Color, more: Surface & { top?: number }) =>
  f.rod(b.hip.pitch(b.lean * 0.4).at(0, 7 - long), wide * b.slim, long, max(wide * 0.8, ((b.stride + 13) * long) / 16), color, {
    fold: 0.32,
    folds: 8,
    ...more,
  });

/** Leather and iron at first, then steel with a cape, at last wings on the helmet. */
const warrior: Costume = (f, b, k, sex, rank) => {
  const w = b.slim;
  const h = b.head;
  const hang = { shell: true, fold: 0.35, folds: 7 };
  const jewel = k.jewel ?? '#ff5a48';
  const pad = 7.6 + rank * 0.9;
  for (const { shin, foot } of b.legs) {
    f.rod(shin.at(0, -6), 5.6, 7, 5.8, rank > 1 ? k.metal : k.dark, rank > 1 ? STEEL : {});
    f.ball(shin.at(0, 1, 3), 4.4, 4.4, 4, k.trim, GOLD);
    f.ball(foot.at(0, 0.6, 2), 5.4, 4.2, 7.6, k.dark);
  }
  for (const { s, upper, fore } of b.arms) {
    f.rod(upper.at(0, -7), 5, 4, 5, k.main);
    f.rod(fore.at(0, -5), 4.6, 5, 4.6, k.metal, { top: 1.2, shine: 1 });
    const shoulder = upper.roll(s * 14).at(s * 1.5, 2);
    f.ball(shoulder, pad * w, 7, pad - 0.6, k.metal, { shine: 1, paint: (_x, y) => y < 0 && y > -0.4 && k.trim });
    if (rank > 3) f.block(shoulder.at(s * 4, 7).roll(s * -34), 2.4, 7, 2.4, k.trim, { solid: GEM, shine: 0.6 });
  }
  skirt(f, b, 15, 9, k.main, {
    top: 0.74,
    paint: (x, y, z) => (y < -0.72 ? k.trim : z > 0 && abs(x) > 0.3 && abs(x) < 0.8 && k.metal),
  });
  f.rod(b.waist.at(0, 4), 11.8 * w, 2.6, 9.4, k.trim, GOLD);
  f.ball(b.chest.at(0, -2), 13.2 * w, 12.4, 10, k.metal, STEEL);
  f.ball(b.chest.at(0, 0, 8), 4.8, 4.8, 3, k.trim, GOLD);
  if (rank > 2) f.block(b.chest.at(0, 0, 11), 2.4, 2.8, 1.6, jewel, { solid: GEM, shine: 0.6, glow: 0.5 });
  f.ball(b.chest.at(0, 7), 9, 3.8, 8.6, k.main);
  const cape = [0, 0, 15, 18, 20][rank] as number;
  if (cape)
    f.rod(
      b.chest
        .at(0, 6, -3)
        .pitch(8 + b.blow)
        .at(0, 1 - cape),
      17 * w,
      cape,
      10.5,
      k.main,
      { top: 0.6, paint: edge(k.trim, -0.86), ...hang },
    );
  if (sex === 'f') {
    f.rod(h.pitch(-12).at(0, 6, -2), 16.4, 1.8, 15.6, k.trim, GOLD);
    f.block(h.at(0, 10, 13.4), 3.4, 5, 1.5, jewel, { solid: GEM, shine: 0.6 });
    if (rank > 3) feathers(f, h.at(0, 8, -1), 15.5, k.trim);
    return;
  }
  if (rank < 2) {
    f.rod(h.pitch(-8).at(0, 5, -2), 16.8, 2.6, 16, k.main);
    f.ball(h.at(4, 3, -17).roll(-20).pitch(b.blow).at(0, -6), 2.4, 8, 1.6, k.main);
    return;
  }
  f.ball(h.at(0, 5, -2), 17, 14.4, 16, k.metal, STEEL);
  f.rod(h.pitch(-8).at(0, 4, -2), 17.6, 2, 17, k.trim, GOLD);
  f.rod(h.at(0, -5, -2.4), 17.6, 7, 17, k.dark, { top: 0.94, ...hang });
  f.rod(h.at(0, 21, -2), 2.6, 4, 2.6, k.trim, { top: 0.4, shine: 0.6 });
  if (rank > 2) for (let i = 0; i < 4; i++) f.ball(h.at(0, 22 - i * i * 1.3, -5 - i * 4.2), 3.4, 5, 4, '#c8352c', { fold: 0.3 });
  if (rank > 3) feathers(f, h.at(0, 6, -2), 17, k.trim);
};
/** A pair of small wings at the temples. */
function feathers(f: Film, head: Place, wide: number, color: Color): void {
  for (const s of BOTH)
    for (let i = 0; i < 3; i++)
      f.ball(
        head
          .at(s * wide, i * 2.4, -i * 1.5)
          .roll(s * (-34 + i * 16))
          .pitch(-24)
          .at(0, 6),
        1.4,
        8 - i,
        2.8,
        color,
        GOLD,
      );
}

/** A long robe, wide sleeves and a tall hat that grows with the rank. */
const mage: Costume = (f, b, k, _sex, rank) => {
  const w = b.slim;
  const h = b.head.at(0, 8, -2).pitch(-14);
  const tall = 0.76 + rank * 0.08;
  for (const { s, upper, fore } of b.arms) {
    f.rod(upper.at(0, -5), 5.6, 7, 5.6, k.main);
    f.rod(fore.at(0, -4.5), 8, 7, 8.6, k.main, { top: 0.62, paint: edge(k.trim, -0.6) });
    if (rank > 3) f.block(upper.at(s * 4, 7), 3, 5, 3, k.jewel ?? '#ffe27a', { solid: GEM, glow: 0.9 });
  }
  skirt(f, b, 17.5, 16, k.main, { top: 0.6, paint: (x, y, z) => (y < -0.82 ? k.trim : z > 0 && abs(x) < 0.15 && k.metal) });
  f.rod(b.waist.at(0, 4), 10.6 * w, 3, 8.8, k.trim);
  f.ball(b.chest.at(0, -3), 12.4 * w, 12, 9.4, k.main, { paint: (x, y, z) => z > 0 && abs(x) < 0.12 + y * 0.25 && k.metal });
  f.rod(b.chest.at(0, 6.5), 15 * w, 6, 11, k.dark, { top: 0.5, paint: edge(k.trim, -0.6) });
  if (rank > 2) f.block(b.chest.at(0, 4, 10.5), 2.4, 3.4, 1.6, k.jewel ?? '#7fe0ff', { solid: GEM, glow: 0.9 });
  f.ball(h, 25, 2.4, 24, k.dark, { paint: (x, _y, z) => x * x + z * z > 0.8 && k.trim });
  f.rod(h.at(0, 8 * tall), 15.8, 9 * tall, 15.4, k.main, { top: 0.62, paint: rank > 3 ? sparkle(k.trim) : undefined });
  f.rod(h.at(0, 3), 16.2, 2.4, 15.8, k.trim);
  f.rod(
    h
      .at(0, 16 * tall)
      .pitch(-16)
      .at(0, 6 * tall),
    9.8,
    8 * tall,
    9.6,
    k.main,
    { top: 0.5 },
  );
  f.rod(
    h
      .at(0, 28 * tall, -4)
      .pitch(-60)
      .at(0, 4),
    5.2,
    7 * tall,
    5,
    k.main,
    { top: 0.2 },
  );
  if (rank > 1) f.block(h.at(0, 4, 15.6), 2.6, 3.4, 1.4, k.jewel ?? '#7fe0ff', { solid: GEM, glow: 0.8 });
};
const sparkle =
  (color: Color): Paint =>
  (x, y, z) =>
    sin(x * 13 + 1) * sin(y * 9) * sin(z * 13) > 0.62 && color;

/** A robe over one shoulder, beads and a straw hat, on the head or on the back; dearer ones hang sashes and stars on it. */
const monk: Costume = (f, b, k, sex, rank) => {
  const w = b.slim;
  const h = sex === 'm' ? b.head.at(0, 8, -2).pitch(-14) : b.chest.at(0, -2, -15).pitch(-76);
  for (const { shin, foot } of b.legs) {
    f.rod(shin.at(0, -5), 4.4, 7, 4.6, k.trim, { top: 1.2 });
    f.ball(foot.at(0, 0.2, 2), 5, 3.8, 7.4, k.metal);
  }
  for (const { s, upper, fore } of b.arms) {
    const color = s < 0 ? k.main : k.trim;
    f.rod(upper.at(0, -4), 5.6, 7, 5.6, color);
    // No collar covers the end of the sleeve.
    f.ball(upper.at(0, 3), 5.6, 3.4, 5.6, color);
    f.rod(fore.at(0, -3.5), 6.4 + rank * 0.4, 5, 6.4 + rank * 0.4, color, { top: 0.7, paint: edge(k.dark, -0.6) });
  }
  skirt(f, b, 15, 12, k.main, { top: 0.68, paint: (x, y, z) => (y < -0.8 ? k.dark : rank > 3 && sparkle(k.jewel ?? k.trim)(x, y, z)) });
  f.rod(b.waist.at(0, 4), 11.2 * w, 3.2, 9.4, k.dark);
  if (rank > 1)
    for (const s of BOTH)
      f.ball(
        b.waist
          .at(s * 3, 3, 9)
          .roll(s * 10)
          .pitch(-b.blow * 0.6)
          .at(0, -9),
        2,
        9 + rank,
        1,
        rank > 2 ? (k.jewel ?? k.trim) : k.dark,
      );
  f.ball(b.chest.at(0, -3), 13 * w, 12.4, 9.8, k.main, {
    paint: (x, y, z) => (x * 0.8 + y > 0.25 && z > -0.4 ? k.trim : x * 0.8 + y > 0.1 && k.dark),
  });
  for (let i = 0; i < 14; i++) {
    const c = cos((i * PI) / 7);
    const bead = b.chest.at(sin((i * PI) / 7) * 9.5 * w, 3 - c * 5 - (c > 0 ? 3 : 0), 1 + c * 9);
    f.ball(bead, 2.3, 2.3, 2.3, rank > 2 && k.jewel ? k.jewel : k.metal, { shine: 0.4 });
  }
  const straw: Paint = (x, y, z) =>
    y < -0.86 || abs(y - 0.1) < 0.05 ? '#9a7136' : rank > 3 && y < -0.3 && sin(x * 9) * sin(z * 9) > 0.7 && (k.jewel ?? false);
  f.rod(h.at(0, 8.5), 26, 9.5, 26, '#d9b469', { top: 0.1, fold: 0.16, folds: 26, paint: straw });
  if (rank > 2) f.ball(h.at(0, 18), 3, 3, 3, k.jewel ?? k.trim, GOLD);
};

/** Plain cloth, an apron or a long gown: people who have other things to do than fighting. */
const villager: Costume = (f, b, k, sex) => {
  const w = b.slim;
  for (const { upper, fore } of b.arms) {
    f.rod(upper.at(0, -5), 5.4, 7, 5.4, k.main);
    f.rod(fore.at(0, -4), 6, 6, 6, k.main, { top: 0.8, paint: edge(k.trim, -0.6) });
  }
  skirt(f, b, 15, sex === 'f' ? 15 : 12, k.main, {
    top: 0.66,
    paint: (x, y, z) => (y < -0.86 ? k.trim : z > 0 && abs(x) < 0.55 && y < 0.8 && k.metal),
  });
  f.rod(b.waist.at(0, 4), 11 * w, 2.6, 9.2, k.dark);
  f.ball(b.chest.at(0, -3), 12.6 * w, 12, 9.4, k.main, { paint: (x, y, z) => z > 0 && abs(x) < 0.1 + y * 0.3 && k.trim });
  if (sex === 'm') {
    f.rod(b.head.at(0, 14, -2).pitch(-10), 11, 6, 11, k.dark, { top: 0.84 });
    f.rod(b.head.at(0, 9, -2).pitch(-10), 16.4, 2.2, 15.8, k.dark);
  } else for (let i = 0; i < 3; i++) f.ball(b.head.at(13 - i * 3, 12 + i * 2, 4 - i * 3), 3.4, 3.4, 3.4, k.trim, { fold: 0.4, folds: 5 });
};

export const COSTUMES = { warrior, mage, monk, villager };
export type Costumes = keyof typeof COSTUMES;
