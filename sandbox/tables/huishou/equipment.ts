import type { Rows } from '../../tables.ts';
import { equipmentId, TIERS } from '../tiers.ts';

const NAMES = ['粗制装备', '精制装备', '珍品装备', '神兵装备'];
const ofTier = (tier: number): number[] => [
  ...[2, 3, 6, 7, 8].map((slot) => equipmentId(0, tier, slot)),
  ...[1, 2, 3].flatMap((career) => [1, 4, 5].map((slot) => equipmentId(career, tier, slot))),
];

/** One group a tier. */
export const rows: Rows<'huishou'> = Object.fromEntries(
  TIERS.map((_, tier) => [tier + 1, { id: tier + 1, type: 1, name: NAMES[tier] as string, itemId: ofTier(tier).join('#') }]),
);
