import type { Rows } from '../../tables.ts';

const places = [1, 2, 3, 4, 5, 6, 7];
const prize = (worth: number) => `1#${worth * 20_000}&3041#${worth * 4}&3042#${worth * 2}`;
export const rows: Rows<'guozhanRwd'> = {
  1: Object.fromEntries(places.map((place) => [place, { reward: `${prize(9 - place)}&3005#${9 - place}` }])),
  3: Object.fromEntries(Array.from({ length: 10 }, (_, i) => [i + 1, { reward: prize(i < 3 ? 10 - 2 * i : 4) }])),
  /** The war of gods and demons. */
  4: Object.fromEntries([1, 2, 3, 10, 50].map((place, i) => [place, { reward: `${prize(5 - i)}${i < 3 ? `&3005#${6 - 2 * i}` : ''}` }])),
  /** The fight in the starting town. */
  5: Object.fromEntries([1, 2, 3, 50].map((place, i) => [place, { reward: prize(4 - i) }])),
  2: Object.fromEntries(places.map((place) => [place, { reward: [3, 2, 1].map((tier) => prize(tier * (9 - place))).join('|') }])),
};
