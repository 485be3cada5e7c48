import type { Rows } from '../../tables.ts';
import { GEM_LEVELS, GEMS, gemId } from '../gems.ts';

export const rows: Rows<'upgrade'> = Object.fromEntries(
  GEMS.flatMap(([kind]) =>
    Array.from({ length: GEM_LEVELS - 1 }, (_, i) => [
      gemId(kind, i + 1),
      { product: `${gemId(kind, i + 2)}#1`, cost: `93401#${(i + 1) * 8}` },
    ]),
  ),
);
