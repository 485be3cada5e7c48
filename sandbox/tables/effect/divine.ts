import { petEffect, treasureEffect } from '../../roles/divine.ts';
import { PETS } from '../../roles/pets.ts';
import type { Rows } from '../../tables.ts';

/** One for each rank of the divine treasure. */
const TREASURE = 10_100;
/** Small beasts are shown larger. */
const BIG = [4009, 4010];
export const rows: Rows<'effect'> = Object.fromEntries([
  ...[1, 2, 3, 4, 5].map((rank) => [treasureEffect(rank), { id: treasureEffect(rank), model: TREASURE + rank, scale: 80 }] as const),
  ...PETS.map(({ model }, at) => {
    const id = petEffect(at + 1);
    return [id, { id, model, scale: BIG.includes(model) ? 150 : 200 }] as const;
  }),
]);
