import type { ResolveRow } from '../../../src/tables/items.ts';
import type { Rows } from '../../tables.ts';
import { familyPieceId } from '../item/families.ts';
import { equipmentId, TIERS } from '../tiers.ts';

const list = (name: string, rows: readonly Omit<ResolveRow, 'name'>[], first: Partial<ResolveRow> = {}) =>
  Object.fromEntries(rows.map((row, at) => [at + 1, at ? row : { ...row, name, ...first }]));
const IRON = [2, 6, 20, 50];
const gear = TIERS.flatMap((_, tier) =>
  [0, 1, 2, 3].flatMap((career) => (career ? [1, 4, 5] : [2, 3, 6, 7, 8]).map((slot) => [equipmentId(career, tier, slot), tier] as const)),
);

export const rows: Rows<'resolve'> = {
  1: list(
    '装备',
    gear.map(([itemid, tier]) => ({
      itemid,
      type: 1,
      harvest: `3041#${IRON[tier]}${tier > 1 ? `&3045#${tier - 1}` : ''}`,
      superHarvest: `3041#${(IRON[tier] ?? 0) * 1.5}${tier > 1 ? `&3045#${tier - 1}` : ''}`,
    })),
    { txt: '融合了强散的装备不会出现在这里' },
  ),
  2: list(
    '奇珍',
    [43, 54, 109, 170, 306, 407, 413, 448].map((slot) => ({ itemid: familyPieceId(slot), type: 2, harvest: '3045#5&3044#1' })),
  ),
  3: list('材料', [
    { itemid: 3043, type: 3, harvest: '1#80' },
    { itemid: 3042, type: 3, harvest: '3031#1' },
  ]),
};
