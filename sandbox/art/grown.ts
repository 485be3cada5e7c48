// What stands on the ground to be taken: it stirs a little in the wind, and that is all it does.
import type { Film } from './film.ts';
import type { Action } from './movement.ts';
import { BOTH, type Color, dice, wave } from './numbers.ts';
import { boulder, GEM, Place } from './space.ts';

type Draw = (f: Film, action: Action, t: number) => void;

const herb: Draw = (f, _action, t) => {
  const wind = 3 * wave(t);
  for (let i = 0; i < 7; i++) {
    const leaf = new Place()
      .yaw(i * 51)
      .pitch(52 + (i % 3) * 9 + wind)
      .at(0, 15);
    f.ball(leaf, 4.4, 15, 1.6, i % 2 ? '#3f8a4a' : '#62b05a', { fold: 0.2 });
  }
  const stem = new Place().roll(wind);
  f.rod(stem.at(0, 16), 1.4, 17, 1.4, '#4d8a3c');
  const bloom = stem.at(0, 34).pitch(-16);
  for (let i = 0; i < 6; i++)
    f.ball(
      bloom
        .yaw(i * 60)
        .at(0, 1, 7)
        .pitch(-24),
      3.8,
      2,
      6.4,
      i % 2 ? '#f4a6c8' : '#f8c8dc',
    );
  f.ball(bloom.at(0, 3), 3.6, 3, 3.6, '#ffe06a', { glow: 0.5 });
};
const stone = boulder(dice('ore'));
const ore: Draw = (f) => {
  f.block(new Place().at(0, 12), 24, 20, 20, '#6f6a72', { solid: stone, rough: 0.6 });
  f.block(new Place().at(17, 6, 8), 12, 11, 11, '#807a80', { solid: stone });
  for (const [x, y, z, size] of [
    [-9, 22, 12, 6],
    [6, 17, 17, 5],
    [-15, 11, 12, 4.5],
    [14, 15, 14, 4],
    [2, 30, 5, 5],
  ] as const)
    f.block(new Place().at(x, y, z).roll(x * 4), size, size * 1.2, size, '#f0b84a', { solid: GEM, glow: 0.4, shine: 0.8 });
};
const crystal: Draw = (f, _action, t) => {
  const shine = 0.75 + 0.25 * wave(t);
  const shard = (x: number, z: number, lean: number, high: number, color: Color) =>
    f.block(new Place().at(x, high * 0.7, z).roll(lean), 6.5, high, 6.5, color, { solid: GEM, glow: shine, shine: 1 });
  shard(0, -2, 3, 36, '#7ad4ff');
  shard(-11, 2, -17, 25, '#a8e8ff');
  shard(12, 0, 18, 28, '#58b0f0');
  shard(-5, 9, -6, 16, '#c8f4ff');
  shard(8, 9, 12, 14, '#8adcff');
  f.ball(new Place().at(0, 2), 20, 4, 13, '#5a6478');
};
const mound: Draw = (f, _action, t) => {
  f.ball(new Place().at(0, 1), 26, 9, 18, '#8a6238', { rough: 1.4 });
  for (const s of BOTH)
    f.rod(
      new Place()
        .at(0, 22)
        .roll(s * 42)
        .at(0, 0, s),
      2.6,
      17,
      2.6,
      s > 0 ? '#c8382c' : '#a82a24',
    );
  f.ball(new Place().at(0, 40 + 2 * wave(t)), 4, 4, 4, '#ffd24a', { glow: 1 });
};

/** Planks between two posts, with a banner over them. */
const gate: Draw = (f, _action, t) => {
  for (const s of BOTH) {
    f.rod(new Place().at(s * 34, 32), 5.5, 34, 5.5, '#6a4a30');
    f.rod(new Place().at(s * 34, 68), 5.5, 5, 5.5, '#4a3222', { top: 0.1 });
  }
  for (let i = -3; i <= 3; i++) f.block(new Place().at(i * 9, 24), 4.2, 24, 2.4, i % 2 ? '#8a6238' : '#7c5630');
  for (const y of [14, 38]) f.block(new Place().at(0, y, 3), 32, 2.6, 1.6, '#4a4650', { shine: 0.4 });
  f.block(new Place().at(0, 60), 34, 3.4, 3.4, '#5a3f28');
  f.ball(new Place().at(0, 49, 3).roll(2 * wave(t)), 11, 10, 1.2, '#b8322c', { fold: 0.2 });
};

export const GROWN: readonly Draw[] = [herb, ore, crystal, mound, gate];
