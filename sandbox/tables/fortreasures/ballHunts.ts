import { CARDS, poolBox } from '../../activities/ballHunts.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'fortreasures'> = Object.fromEntries(
  [1, 2].map((pool) => [pool, { id: pool, type: 7, pool, activityId: CARDS, showBoxid: poolBox(pool) }]),
);
