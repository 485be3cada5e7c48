import type { Rows } from '../../tables.ts';

export const rows: Rows<'gangFightingWNFCReward'> = Object.fromEntries(
  [100, 300, 600, 1000, 1500].map((point, i) => [i + 1, { point, reward: `7#${(i + 1) * 100}&3041#${(i + 1) * 10}&3042#${(i + 1) * 5}` }]),
);
