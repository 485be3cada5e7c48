import type { Rows } from '../../tables.ts';
import { equipmentId } from '../tiers.ts';

/** Pieces of the two best tiers, at the price of their tier. */
export const rows: Rows<'xilian'> = Object.fromEntries(
  [2, 3].flatMap((tier) =>
    [0, 1, 2, 3].flatMap((career) =>
      (career ? [1, 4, 5] : [2, 3, 6, 7, 8]).map((slot) => [equipmentId(career, tier, slot), { purifyCost: `92005#${tier}` }]),
    ),
  ),
);
