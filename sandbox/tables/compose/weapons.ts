import { FRAGMENTS, fragmentId, RANKS } from '../../roles/weapons.ts';
import type { Rows } from '../../tables.ts';

/** By the rank that goes in. */
export const rows: Rows<'compose'> = Object.fromEntries(
  FRAGMENTS.flatMap(({ kind, recipe }) =>
    RANKS.slice(1).map((_, i) => {
      const id = recipe * 100 + i + 1;
      return [id, { id, type: recipe, needitem2: `${fragmentId(kind, i + 1)}#3`, targetId: fragmentId(kind, i + 2) }];
    }),
  ),
);
