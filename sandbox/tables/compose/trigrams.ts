import type { Rows } from '../../tables.ts';
import { trigramId } from '../item/families.ts';

const TRIGRAMS = 13;
/** By the rank that goes in: any three trigrams become the first one of the next rank. */
export const rows: Rows<'compose'> = Object.fromEntries(
  [1, 2, 3, 4].map((rank) => {
    const id = 1300 + rank;
    return [id, { id, type: TRIGRAMS, needitem2: `${trigramId(rank, 0)}#3`, targetId: trigramId(rank + 1, 0) }];
  }),
);
