// The strike that each kind of leader has of its own. The ground shows it a second before, so that one can step out of it.
import type { SkillEffectRow } from '../../src/tables/looks.ts';
import type { Spot } from '../maps/types.ts';
import { Buffs, type Spell } from './buffs.ts';
import { distance } from './Fighter.ts';

/** Round himself, round whom he fights, or from him through her and on. */
type Shape = 'self' | 'prey' | 'line';
export type Strike = {
  /** What it looks like: a row of `skillEffects`. */
  skill: number;
  shape: Shape;
  /** So many from the middle, or along the line. */
  cells: number;
  shows: readonly SkillEffectRow[];
  leaves?: Spell | undefined;
};

const [CASTER, TARGET, BULLET] = [0, 1, 2];
const show = (type: number, effect: number, scale: number, more: Partial<SkillEffectRow> = {}): SkillEffectRow => {
  return { type, effect, scale, pos: 1, ...more };
};
const venom: Spell = { ...Buffs.poison, lasts: 4000, burns: 10 };
const strike = (kind: number, shape: Shape, cells: number, shows: Strike['shows'], leaves?: Spell): [number, Strike] => [
  kind,
  { skill: 47_000 + kind, shape, cells, shows, leaves },
];
/** By the kind of monster, see sandbox/art/models.ts; the numbers of effects are those of sandbox/art/effectSheets.ts. */
export const strikes = new Map([
  // Bat: its wings whirl up the air.
  strike(3, 'self', 1, [show(CASTER, 13022, 130)]),
  // Mushroom: spores.
  strike(4, 'self', 2, [show(CASTER, 11014, 150), show(CASTER, 11015, 200)], venom),
  // Wolf: claws all around, and wounds that bleed.
  strike(5, 'self', 1, [show(CASTER, 15022, 130), show(CASTER, 15006, 150, { delaytime: 150 })], Buffs.wound),
  // Spider: a web that holds.
  strike(6, 'prey', 1, [show(TARGET, 17020, 90, { pos: 0 }), show(TARGET, 17006, 150)], Buffs.web),
  // Imp: flames under one's feet.
  strike(7, 'prey', 1, [show(TARGET, 10014, 100)]),
  // Bones: they rain.
  strike(8, 'prey', 1, [show(TARGET, 17012, 110)]),
  // Golem: the ground quakes.
  strike(9, 'self', 2, [show(CASTER, 14014, 170, { pos: 0 }), show(CASTER, 14027, 220, { pos: 0 })]),
  // Dragon: its breath.
  strike(10, 'line', 6, [show(BULLET, 10002, 220), show(TARGET, 10027, 180)]),
  // Demon: fire from the sky.
  strike(12, 'prey', 1, [show(TARGET, 10013, 120), show(TARGET, 10014, 100, { pos: 0, delaytime: 200 })]),
  // Tiger: wind from its jaws.
  strike(13, 'line', 4, [show(BULLET, 17002, 180), show(TARGET, 17027, 140)]),
  // Phoenix: a ring of fire.
  strike(14, 'self', 2, [show(CASTER, 10014, 170), show(CASTER, 10027, 200)]),
  // Turtle: a wave.
  strike(15, 'self', 2, [show(CASTER, 12014, 170), show(CASTER, 12012, 130)]),
]);

/** What the ground shows: on each cell of a line, or round so many cells. */
export const MARKS = [31_900, 31_901, 31_902] as const;
/** Where it will strike: who is `near` enough to one of the `spots` is hit. */
export function aimed({ shape, cells }: Strike, from: Spot, prey: Spot): { spots: Spot[]; near: number; mark: number } {
  if (shape !== 'line') return { spots: [shape === 'self' ? { ...from } : { ...prey }], near: cells, mark: MARKS[cells] ?? MARKS[0] };
  const far = distance(from, prey) || 1;
  const spots = Array.from({ length: cells }, (_, i) => ({
    x: from.x + Math.round(((prey.x - from.x) * (i + 1)) / far),
    y: from.y + Math.round(((prey.y - from.y) * (i + 1)) / far),
  }));
  return { spots, near: 0, mark: MARKS[0] };
}
