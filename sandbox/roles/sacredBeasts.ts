// How far a role and its hero are with the sacred beasts.
import type { Body } from '../bag/worn.ts';
import { part } from '../game/answers.ts';
import { sampleTables } from '../tables.ts';
import { bonuses, gifts } from './attributes.ts';
import { BEASTS, EXTREME, extremeGives } from './beasts.ts';

type Levels = Record<number, number>;
const FAR = 80;
export type Beasts = {
  /** Trials that are done, over all beasts, and how far the goals of the next one are. */
  trials: number;
  counts: number[];
  /** By slot. */
  slots: Record<Body, Levels>;
  /** By beast. */
  souls: Record<Body, Levels>;
};
export const beastsOf = part('beasts', ({ role }): Beasts => {
  if (role.level < FAR) return { trials: 0, counts: [], slots: { 1: {}, 2: {} }, souls: { 1: {}, 2: {} } };
  return {
    trials: 7,
    counts: [4],
    slots: { 1: { 141: 2, 171: 4, 174: 3, 175: 3, 178: 1, 181: 2 }, 2: { 171: 1 } },
    souls: { 1: { 1: 6, 2: 3 }, 2: { 1: 1 } },
  };
});
/** Which beast a slot belongs to. */
export const beastOfSlot = (slot: number): number => (slot <= 144 ? slot - 140 : Math.ceil((slot - 170) / 10));

const { shenxuanstrengthen, shenxuanzengfu } = sampleTables();
bonuses.push((player, body) => {
  const { slots, souls } = beastsOf(player);
  return [
    ...Object.entries(slots[body]).map(([slot, level]) => shenxuanstrengthen[beastOfSlot(Number(slot))]?.[slot]?.[level]?.attribute),
    ...Object.entries(souls[body]).map(([beast, level]) => shenxuanzengfu[beast]?.[level]?.attribute),
  ];
});
gifts.push((player, body) => {
  const { slots, souls } = beastsOf(player);
  return [
    ...Object.entries(souls[body]).flatMap(([beast, level]) => BEASTS[Number(beast) - 1]?.gives(level) ?? []),
    ...BEASTS.map((_, at) => slots[body][EXTREME + at + 1]).flatMap((level) => (level ? extremeGives(level) : [])),
  ];
});
