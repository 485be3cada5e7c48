import type { Rows } from '../../tables.ts';

const rewards: readonly (readonly [value: number, showReward: string])[] = [
  [500, '3031#1'],
  [1000, '3041#30'],
  [2000, '3032#1'],
  [4000, '3044#5'],
  [8000, '3045#50'],
];
export const rows: Rows<'mastershow'> = {
  2224: Object.fromEntries(rewards.map(([value, showReward], i) => [i + 1, { id: i + 1, value, showReward }])),
};
