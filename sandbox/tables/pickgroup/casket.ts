import { prizeId, storeys } from '../../activities/casketPrizes.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'pickgroup'> = Object.fromEntries(
  storeys
    .flatMap(({ ordinary, special }) => [ordinary, special])
    .map(({ group, prizes }) => [
      group,
      Object.fromEntries(
        prizes.map(([itemId, count], i) => {
          const id = prizeId(group, i);
          return [id, { id, item: `${itemId}#${count}` }];
        }),
      ),
    ]),
);
