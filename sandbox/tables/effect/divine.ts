import { petEffect, treasureEffect } from '../../roles/divine.ts';
import { PETS } from '../../roles/pets.ts';
import type { Rows } from '../../tables.ts';

/** One for each rank of the divine treasure. */
const TREASURE = 10_100;
/** Each is as large as its window, whatever it is on the map. */
const SCALE: Record<number, number> = { 4016: 220, 4202: 330, 4003: 250, 4009: 170, 4006: 260, 4010: 135 };
export const rows: Rows<'effect'> = Object.fromEntries([
  ...[1, 2, 3, 4, 5].map((rank) => [treasureEffect(rank), { id: treasureEffect(rank), model: TREASURE + rank, scale: 80 }] as const),
  ...PETS.map(({ model }, at) => {
    const id = petEffect(at + 1);
    return [id, { id, model, scale: SCALE[model] }] as const;
  }),
]);
