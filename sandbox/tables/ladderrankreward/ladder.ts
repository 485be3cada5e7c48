import type { Rows } from '../../tables.ts';

export const rows: Rows<'ladderrankreward'> = Object.fromEntries(
  [500, 300, 200, 150, 100].map((diamonds, i) => [i + 1, { item: `2#${diamonds}&3044#${5 - i}&3042#${25 - 4 * i}` }]),
);
