import type { Rows } from '../../tables.ts';
import { equipmentId } from '../tiers.ts';

const jewels = (tier: number) => [2, 3, 6, 7, 8].map((slot) => equipmentId(0, tier, slot)).join('#');
/** Taken apart as soon as they are picked up. */
export const rows: Rows<'huishou'> = {
  31: { id: 31, type: 3, name: '粗制饰品', itemId: jewels(0) },
  32: { id: 32, type: 3, name: '精制饰品', itemId: jewels(1) },
};
