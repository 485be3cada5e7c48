import type { Rows } from '../../tables.ts';

const amounts: readonly (readonly [exp: number, cost?: string])[] = [
  [25_000],
  [80_000, '1#20000'],
  [200_000, '1#50000'],
  [500_000, '2#20'],
  [1_200_000, '2#50'],
];
export const rows: Rows<'lianzhi'> = {
  2243: Object.fromEntries(amounts.map(([exp, cost], i) => [i + 1, { showReward: `3031#${exp}`, ...(cost && { cost }) }])),
};
