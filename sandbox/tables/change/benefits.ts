import type { Rows } from '../../tables.ts';

const trades: readonly (readonly [reward: string, costid: string, limit: number])[] = [
  ['3032#1', '3041#20', 5],
  ['3044#2', '3042#10', 5],
  ['3045#20', '3043#30', 3],
  ['3032#3&2#100', '3044#10&3041#50', 1],
];
export const rows: Rows<'change'> = Object.fromEntries(
  trades.map(([reward, costid, limit], i) => [9101 + i, { id: 9101 + i, activityid: 416012, reward, costid, limit }]),
);
