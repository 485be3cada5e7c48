import type { Rows } from '../../tables.ts';

const amounts: readonly (readonly [exp: number, cost?: string])[] = [
  [50_000],
  [100_000, '1#20000'],
  [200_000, '1#50000'],
  [400_000, '2#20'],
  [800_000, '2#50'],
];
export const rows: Rows<'lianzhi'> = {
  2243: Object.fromEntries(amounts.map(([exp, cost], i) => [i + 1, { showReward: `3031#${exp}`, ...(cost && { cost }) }])),
};
