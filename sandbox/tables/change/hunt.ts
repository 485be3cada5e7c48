import type { Rows } from '../../tables.ts';

/** For the dust and stones that the hunt for treasures finds. */
const trades: readonly (readonly [reward: string, costid: string, limit?: number])[] = [
  ['3032#1', '3045#30', 5],
  ['3044#1', '3042#20', 10],
  ['3031#2', '3045#15'],
  ['93406#5', '3041#60', 10],
  ['93403#5', '3041#40'],
  ['410#1', '3045#60', 2],
];
export const rows: Rows<'change'> = Object.fromEntries(
  trades.map(([reward, costid, limit], i) => [9201 + i, { id: 9201 + i, activityid: 2105, reward, costid, limit }]),
);
