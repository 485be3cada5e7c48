import type { Rows } from '../../tables.ts';

const amounts: readonly (readonly [exp: number, cost?: string])[] = [
  [600_000],
  [1_500_000, '1#20000'],
  [4_000_000, '1#50000'],
  [10_000_000, '2#20'],
  [25_000_000, '2#50'],
];
export const rows: Rows<'lianzhi'> = {
  2243: Object.fromEntries(amounts.map(([exp, cost], i) => [i + 1, { showReward: `3031#${exp}`, ...(cost && { cost }) }])),
};
