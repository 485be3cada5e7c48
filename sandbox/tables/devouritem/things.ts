import type { Rows } from '../../tables.ts';
import { equipmentId } from '../tiers.ts';

/** What comes out again: essence, and gold for equipment. */
const ESSENCE = 93415;
const bottles = [3001, 3002, 3003, 3004, 3005, 3006, 3041, 3042, 3043].map((id, i) => [
  id,
  { spit: `${ESSENCE}#${1 + Math.floor(i / 2)}` },
]);
const pieces = [0, 1, 2].flatMap((tier) =>
  [0, 1, 2, 3].flatMap((career) =>
    (career ? [1, 4, 5] : [2, 3, 6, 7, 8]).map((slot) => [
      equipmentId(career, tier, slot),
      { spit: `${ESSENCE}#${10 * (tier + 1)}&1#${500 * (tier + 1)}` },
    ]),
  ),
);
export const rows: Rows<'devouritem'> = Object.fromEntries([...bottles, ...pieces]);
