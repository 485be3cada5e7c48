import type { Rows } from '../../tables.ts';

/** What is paid, what it would cost, and what it holds; the packs' recharges begin at 201. */
const PACKS = [
  [6, 30, '2#60&3031#1&3041#10'],
  [12, 60, '2#120&3031#2&3042#5'],
  [30, 128, '2#300&3044#1&3042#10'],
  [68, 258, '2#680&3044#2&3045#10'],
  [98, 388, '2#980&3044#3&39053#2'],
  [128, 648, '2#1280&3044#5&39051#1'],
  [198, 998, '2#1980&3044#8&39052#1'],
] as const;
export const packRecharge = (level: number): number => 200 + level;
export const rows: Rows<'vipfuli'> = Object.fromEntries(
  PACKS.map(([payrmb, rmb, reward], i) => [i + 1, { level: i + 1, recharge: packRecharge(i + 1), time: 1, payrmb, rmb, reward }]),
);
