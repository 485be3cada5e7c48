import type { CompoundRow } from '../../../src/tables/items.ts';
import type { Rows } from '../../tables.ts';
import { equipmentId } from '../tiers.ts';

type Recipe = Omit<CompoundRow, 'id' | 'hero' | 'name'>;
/** Ids count on, group by group: the hero's beside the player's. */
const group = (first: number, name: string, parts: readonly (readonly Recipe[])[], roles: readonly number[] = [1, 2]) => {
  let id = first;
  const made = roles.flatMap((hero) => parts.map((recipes) => recipes.map((recipe): CompoundRow => ({ id: id++, name, hero, ...recipe }))));
  return Object.fromEntries(made.map((recipes, at) => [at + 1, recipes]));
};

const GOLD = [2_000, 20_000, 80_000];
/** Two pieces of a tier and iron become one of the next. */
const gear = (career: number, slot: number) =>
  GOLD.map((gold, tier): Recipe => {
    const [from, to] = [equipmentId(career, tier, slot), equipmentId(career, tier + 1, slot)];
    return {
      product: `${to}#1`,
      itemid1: `${from}#2&3041#${20 * (tier + 1)}&1#${gold}`,
      ...(career && { condition: String(30000 + career) }),
      probability: [10000, 8000, 5000][tier] as number,
      type2: 1,
      tiptype: 1,
      // The first trinkets drop by the dozen.
      ...(career || tier ? { prompt1: 1 } : { prompt2: 1, type3: 1 }),
    };
  });
/** Three of a bottle for one that is larger. */
const bottle = (from: number, to: number, gold: number): Recipe => ({
  product: `${to}#1`,
  itemid1: `${from}#3&1#${gold}`,
  prompt2: 1,
});

export const rows: Rows<'compound'> = {
  1: group(1001, '装备', [...[1, 2, 3].flatMap((career) => [1, 4, 5].map((slot) => gear(career, slot)))], [1]),
  2: group(
    1101,
    '饰品',
    [2, 3, 6, 7, 8].map((slot) => gear(0, slot)),
  ),
  3: group(1201, '丹药', [
    [
      // Wolves have what the youngest can drink.
      { product: '3001#3', itemid1: '3043#3&1#100', prompt2: 1 },
      bottle(3001, 3003, 100),
      bottle(3003, 3005, 500),
      bottle(3002, 3004, 100),
      bottle(3004, 3006, 500),
      { product: '3008#1', itemid1: '3005#5&3006#5&3007#2&3045#1&1#5000', quickCost: '2#20', condition2: '10080', prompt1: 1 },
    ],
  ]),
  4: group(1301, '材料', [
    [
      { product: '3044#1', itemid1: '3042#10&3043#5&3045#2&3041#30&1#8000', probability: 6000, quickCost: '2#50' },
      { product: '3045#1', itemid1: '3043#20&6#30', prompt2: 1 },
    ],
  ]),
  // Two lesser star arms, also those that are part of other pieces, for the greatest.
  5: group(1401, '星武', [[{ product: '2900101#1', itemid1: '2900102#1&2900103#1&92008#20&1#50000' }]]),
};
