import type { Rows } from '../../tables.ts';

const LIMITS = [5, 10, 15, 20, 25, 30];
export const rows: Rows<'upStarMax'> = Object.fromEntries(
  LIMITS.map((levelMax, quality) => [quality, { levelMax, bySoul: '10#15#20#25#30' }]),
);
