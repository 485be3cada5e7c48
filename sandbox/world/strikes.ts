// The strike that each kind of leader has of its own. The ground shows it a second before, so that one can step out of it.
import type { SkillEffectRow } from '../../src/tables/looks.ts';
import { GROUND_FIRE } from '../maps/fires.ts';
import type { Spot } from '../maps/types.ts';
import { Buffs, type Spell, venom } from './buffs.ts';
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
  /** What each cell of a line shows as it is struck. */
  trail?: number | undefined;
};
/** What strikes have of their own among the effects, see sandbox/tables/effect/strikes.ts. */
export const Shown = { cell: 31_900, near: 31_901, wide: 31_902, web: 31_903, quake: 31_904, gust: 31_905, line: 31_906 } as const;

const [CASTER, TARGET, BULLET] = [0, 1, 2];
const show = (type: number, effect: number, scale: number, more: Partial<SkillEffectRow> = {}): SkillEffectRow => {
  return { type, effect, scale, pos: 1, ...more };
};
type More = Pick<Strike, 'leaves' | 'trail'>;
const strike = (kind: number, shape: Shape, cells: number, shows: Strike['shows'], more: More = {}): [number, Strike] => [
  kind,
  { skill: 47_000 + kind, shape, cells, shows, ...more },
];
/** By the kind of monster, see sandbox/art/models.ts; the numbers of effects are those of sandbox/art/effectSheets.ts. */
export const strikes = new Map([
  // Bat: its wings whirl up the air.
  strike(3, 'self', 1, [show(CASTER, 13022, 105)]),
  // Mushroom: spores.
  strike(4, 'self', 2, [show(CASTER, 11014, 155), show(CASTER, 11015, 200)], { leaves: venom }),
  // Wolf: claws all around, and wounds that bleed.
  strike(5, 'self', 1, [show(CASTER, 15022, 105), show(CASTER, 15006, 150, { delaytime: 150 })], { leaves: Buffs.wound }),
  // Spider: a web that holds.
  strike(6, 'prey', 1, [show(TARGET, Shown.web, 100), show(TARGET, 17006, 150)], { leaves: Buffs.web }),
  // Imp: flames under one's feet.
  strike(7, 'prey', 1, [show(TARGET, 10014, 105)]),
  // Bones: they rain.
  strike(8, 'prey', 1, [show(TARGET, 17012, 105)]),
  // Golem: the ground quakes, and nobody has a hand free.
  strike(9, 'self', 2, [show(CASTER, Shown.quake, 100)], { leaves: Buffs.quake }),
  // Dragon: its breath.
  strike(10, 'line', 6, [show(BULLET, 10002, 170), show(TARGET, 10027, 90)], { trail: GROUND_FIRE }),
  // Demon: fire from the sky.
  strike(12, 'prey', 1, [show(TARGET, 10013, 105), show(TARGET, 10014, 105, { pos: 0, delaytime: 200 })]),
  // Tiger: wind from its jaws.
  strike(13, 'line', 4, [show(BULLET, 17022, 80), show(TARGET, 17022, 100)], { trail: Shown.gust }),
  // Phoenix: a ring of fire.
  strike(14, 'self', 2, [show(CASTER, 10014, 155), show(CASTER, 10027, 200)]),
  // Turtle: a wave.
  strike(15, 'self', 2, [show(CASTER, 12014, 155), show(CASTER, 12014, 105, { delaytime: 150 })]),
]);

const CIRCLES = [Shown.line, Shown.near, Shown.wide] as const;
type Aim = {
  /** The cells round which it will strike. */
  spots: Spot[];
  /** What marks the first of them, and is heard; the others are marked by `Shown.cell`. */
  mark: number;
  /** Whether it hits who stands there: within the mark. */
  meets(at: Spot): boolean;
};
/** A line ends before whatever is not `free`. */
export function aimed({ shape, cells }: Strike, from: Spot, prey: Spot, free: (at: Spot) => boolean): Aim {
  const far = distance(from, prey) || 1;
  const line: Spot[] = [];
  for (let i = 1; i <= cells; i++) {
    const [x, y] = [from.x + Math.round(((prey.x - from.x) * i) / far), from.y + Math.round(((prey.y - from.y) * i) / far)];
    if (!free({ x, y })) break;
    line.push({ x, y });
  }
  const spots = shape === 'line' ? line : [{ ...(shape === 'self' ? from : prey) }];
  const near = shape === 'line' ? 0 : cells;
  const meets = ({ x, y }: Spot) => spots.some((one) => Math.hypot(one.x - x, one.y - y) <= near + 0.5);
  return { spots, mark: CIRCLES[near] ?? Shown.line, meets };
}
