// What is carried: weapons in the hand, wings on the back.
import { edge, GOLD } from './costumes.ts';
import type { Film } from './film.ts';
import type { Joints } from './movement.ts';
import { BOTH, type Color } from './numbers.ts';
import { BLADE, GEM, type Place } from './space.ts';

const { abs } = Math;
type Weapon = (f: Film, grip: Place) => void;

type Sword = { blade: Color; gold: Color; long?: number; wide?: number; gem?: Color; glow?: number; stars?: Color };
const sword =
  ({ blade, gold, long = 24, wide = 5.2, gem, glow = 0, stars }: Sword): Weapon =>
  (f, g) => {
    f.rod(g.at(0, -2), 1.9, 5.5, 1.9, '#4a2c1a');
    f.ball(g.at(0, 5), 2.4, 1.8, wide * 1.6, gold, GOLD);
    const star = (_x: number, y: number, z: number) =>
      stars && abs(z) < 0.3 && abs((((((y + 1) * 3.5) % 1) + 1) % 1) - 0.5) < 0.16 && stars;
    f.block(g.at(0, 4 + long), 1.7, long, wide, blade, { solid: BLADE, shine: glow ? 0.3 : 1, glow, paint: star });
    if (gem) {
      f.block(g.at(0, 5), 3, 3, 3, gem, { solid: GEM, glow: 0.8 });
      f.ball(g.at(0, -8), 2.6, 2.6, 2.6, gold, GOLD);
    }
  };
/** One edge, and heavy at the tip. */
const sabre =
  (blade: Color, gold: Color): Weapon =>
  (f, g) => {
    f.rod(g.at(0, -3), 1.9, 7, 1.9, '#3a2018');
    f.ball(g.at(0, 5), 3, 1.8, 6, gold, GOLD);
    f.ball(g.at(0, 28, 1).pitch(5), 1.2, 24, 6.4, blade, { shine: 1, paint: (_x, _y, z) => z < -0.55 && '#6d7684' });
    f.ball(g.at(0, -11, -1), 1.4, 4, 1.4, '#c8352c');
  };
type Staff = { wood: Color; gold: Color; gem: Color; size?: number; leaves?: Color; ring?: boolean };
const staff =
  ({ wood, gold, gem, size = 1, leaves, ring }: Staff): Weapon =>
  (f, g) => {
    const top = g.at(0, 41);
    f.rod(g.at(0, -2), 1.8, 34, 1.8, wood);
    f.block(top, 6 * size, 8 * size, 6 * size, gem, { solid: GEM, glow: 1.05 });
    for (const s of BOTH) f.ball(g.pitch(s * -8).at(0, 38, s * 7), 1.6, 7, 2, gold, GOLD);
    if (leaves) for (const s of BOTH) f.ball(g.at(0, 32, s * 4).pitch(s * 50), 1.2, 5, 2.6, leaves);
    if (ring)
      for (let i = 0; i < 12; i++)
        f.ball(
          top
            .pitch(i * 30)
            .at(0, 13 * size)
            .pitch(90),
          1.6,
          4,
          1.6,
          gold,
          GOLD,
        );
  };
const fan =
  (one: Color, other: Color, gold: Color): Weapon =>
  (f, g) => {
    for (let i = 0; i < 9; i++) f.ball(g.pitch((i - 4) * 16).at(0, 15), 0.9, 12, 3.8, i % 2 ? one : other);
    f.ball(g.at(0, 1), 2.6, 2.6, 2.6, gold, GOLD);
  };
/** A tuft of long white hair on a short stick. */
const whisk: Weapon = (f, g) => {
  f.rod(g.at(0, 2), 1.7, 14, 1.7, '#5b2f22');
  f.ball(g.at(0, 16), 2.8, 2.4, 2.8, '#e8c979', GOLD);
  for (let i = 0; i < 7; i++)
    f.ball(
      g
        .at(0, 16)
        .yaw(i * 51)
        .pitch(i ? 14 : 0)
        .at(0, 15),
      2.4,
      15,
      2.4,
      i % 2 ? '#f6f4ee' : '#d9dfe8',
      { fold: 0.3 },
    );
};
export const club: Weapon = (f, g) => {
  f.rod(g.at(0, 8), 2.4, 12, 2.4, '#6b4a2c');
  f.ball(g.at(0, 24), 6, 10, 6, '#7d5836');
  for (let i = 0; i < 6; i++) f.block(g.yaw(i * 137).at(0, 20 + i * 2, 6), 1.8, 1.8, 1.8, '#d8d2c4', { solid: GEM });
};
export const spear: Weapon = (f, g) => {
  f.rod(g.at(0, 4), 1.8, 44, 1.8, '#7a2a22');
  f.ball(g.at(0, 45), 4, 4, 4, '#d23b2f', { fold: 0.4 });
  f.block(g.at(0, 48), 1.8, 12, 4.6, '#dfe6ee', { solid: BLADE, shine: 1 });
};

/** By career, from plain to splendid. */
export const WEAPONS = {
  warrior: [
    sword({ blade: '#b9bfc6', gold: '#8a7350', long: 20, wide: 4.6 }),
    sword({ blade: '#a9c8e4', gold: '#dcae58' }),
    sabre('#d8dde6', '#e0a63a'),
    sword({ blade: '#fff0b8', gold: '#f0c050', long: 29, wide: 8, gem: '#ff5a48', glow: 0.7 }),
  ],
  mage: [
    staff({ wood: '#8a6a3a', gold: '#8aa05a', gem: '#a8e07a', size: 0.7, leaves: '#7fbf4a' }),
    staff({ wood: '#7a3a24', gold: '#e8a040', gem: '#ff8a3a' }),
    staff({ wood: '#5a7a9a', gold: '#dbe4f2', gem: '#7fe0ff', size: 1.15 }),
    staff({ wood: '#4a3a78', gold: '#f0d070', gem: '#f4e66a', size: 1.05, ring: true }),
  ],
  monk: [
    sword({ blade: '#a8743f', gold: '#7a4a28', long: 20, wide: 4.4 }),
    sword({ blade: '#9fd0b4', gold: '#c8b070', wide: 4.2, long: 25 }),
    whisk,
    sword({ blade: '#6f86d8', gold: '#f0d070', long: 27, wide: 5.4, gem: '#9fe8ff', glow: 0.35, stars: '#fff6c8' }),
  ],
  // 寒星, 落日, 破阵, 天机杖, 青锋, 木灵, and the arms of 破军, 天机, 长生.
  wardrobe: [
    sword({ blade: '#e4f4ff', gold: '#8fa6c0', long: 26, wide: 4.6, gem: '#bfe8ff', glow: 0.35, stars: '#5a8ad8' }),
    sabre('#ff9a4a', '#8a2a1a'),
    sword({ blade: '#8a8f9a', gold: '#5a4a3a', long: 29, wide: 9 }),
    staff({ wood: '#2f4a3a', gold: '#e8c979', gem: '#7affc0', ring: true }),
    sword({ blade: '#8fd8b0', gold: '#3a6a5a', long: 27, wide: 4 }),
    staff({ wood: '#6a5a2a', gold: '#a8c060', gem: '#e8ffb0', size: 0.85, leaves: '#4a9a3a' }),
    sword({ blade: '#ff4a4a', gold: '#4a3a5a', long: 31, wide: 8, gem: '#ffd24a', glow: 0.7 }),
    staff({ wood: '#0f5a4a', gold: '#ffe27a', gem: '#fff6b0', size: 1.25, ring: true }),
    sword({ blade: '#fff4c8', gold: '#c89a3a', long: 30, wide: 5.6, gem: '#8affb0', glow: 0.6, stars: '#e8a23c' }),
  ],
  star: [
    sword({ blade: '#ff8a5a', gold: '#ffe09a', long: 30, wide: 7.4, gem: '#fff0c0', glow: 0.75 }),
    sword({ blade: '#7fd8ff', gold: '#f2f6ff', long: 30, wide: 6.6, gem: '#d58cff', glow: 0.75 }),
    fan('#f4ead2', '#d8443a', '#dcae58'),
  ],
} satisfies Record<string, Weapon[]>;

/** What plays round a precious weapon. */
export const MOTES: Color[] = ['#ff9a4a', '#8affd0', '#ffe680'];
/** Sparks that rise along the blade. */
export function motes(f: Film, grip: Place, color: Color, t: number): void {
  for (let i = 0; i < 10; i++) {
    const way = (i / 10 + t) % 1;
    f.spark(grip.yaw(i * 137 + way * 180).at(0, 6 + 50 * way, 5 + 3 * way), 3 + 6 * Math.sin(Math.PI * way), color);
  }
}

export const WINGS: [color: Color, tip: Color][] = [
  ['#f7f2e6', '#d8c08a'],
  ['#ff9a3a', '#c8321e'],
  ['#9fe6c8', '#2f9a80'],
  ['#8a7fe0', '#3a2a78'],
];
export function wings(f: Film, b: Joints, [color, tip]: [Color, Color]): void {
  for (const s of BOTH) {
    const root = b.chest
      .at(s * 3, 4, -9)
      .yaw(s * 30)
      .roll(s * (10 + 14 * b.flap));
    for (let i = 0; i < 9; i++) {
      const feather = root
        .at(s * (4 + i * 3.4), 2 + i * 2.6)
        .roll(s * (4 + i * 13))
        .at(0, -9 - i * 0.6, -i * 0.2);
      f.ball(feather, 4.2, 12 + i * 1.9, 1.7, color, { paint: edge(tip, -0.5) });
    }
    f.ball(
      root
        .at(s * 15, 12)
        .roll(s * -52)
        .at(0, 0, 1),
      3.4,
      18,
      3.2,
      tip,
    );
  }
}
