import { treasureEffect } from '../../roles/divine.ts';
import type { Rows } from '../../tables.ts';

/** One for each rank of the divine treasure. */
const TREASURE = 10_100;
export const rows: Rows<'effect'> = Object.fromEntries(
  [1, 2, 3, 4, 5].map((rank) => [treasureEffect(rank), { id: treasureEffect(rank), model: TREASURE + rank, scale: 80 }]),
);
