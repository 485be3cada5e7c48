// Weapon, helmet and armour of each career, forged from those of the tier before.
import type { Rows } from '../../tables.ts';
import { equipmentId } from '../tiers.ts';

const SLOTS = [
  [1, '武器锻造'],
  [4, '头盔锻造'],
  [5, '衣服锻造'],
] as const;
/** Iron, gold and the chance, by the tier that is made. */
const TIERS = [
  [20, 5_000, 10_000],
  [60, 20_000, 8_000],
  [120, 80_000, 6_000],
] as const;
const IRON = 3041;

const recipes = (slot: number, name: string) =>
  [1, 2, 3].flatMap((career) =>
    TIERS.map(([iron, gold, probability], i) => ({
      id: 100_000 + career * 1_000 + slot * 10 + i + 1,
      name,
      hero: 1,
      condition: String(30_000 + career),
      product: `${equipmentId(career, i + 1, slot)}#1`,
      itemid1: `${equipmentId(career, i, slot)}#1&${IRON}#${iron}&1#${gold}`,
      probability,
      tab: 1,
      tiptype: 1,
      prompt1: i === 2 ? 1 : 0,
    })),
  );
export const rows: Rows<'compound'> = {
  1000: Object.fromEntries(SLOTS.map(([slot, name]) => [slot, recipes(slot, name)])),
};
