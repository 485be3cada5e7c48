import type { Rows } from '../../tables.ts';

const REWARDS = ['1#20000', '3003#20', '3031#1', '6#50', '3041#10', '3005#20', '3042#5', '6#100', '3031#2', '3044#1'];
export const rows: Rows<'qiandao'> = Object.fromEntries(
  Array.from({ length: 30 }, (_, i) => [i + 1, { id: i + 1, reward: REWARDS[i % REWARDS.length] as string }]),
);
