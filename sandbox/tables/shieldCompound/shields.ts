import type { Rows } from '../../tables.ts';
import { equipmentId } from '../tiers.ts';

const shield = (id: number, product: number, items: string, probability: number, gold: number) => ({
  id,
  type: 1,
  showCondition: '10040',
  product: `${product}#1`,
  items,
  increase: '93410#800&93409#1500',
  probability,
  upProbability: 9500,
  cost: `1#${gold}`,
});
/** Of which blank, how likely at first, and for how much gold; the best one can also be beaten out of a bracer. */
export const rows: Rows<'shieldCompound'> = {
  1: shield(1, 2852101, '93408', 6000, 5_000),
  2: shield(2, 2852102, '93408#93409', 4000, 20_000),
  3: shield(3, 2852103, `93409#${equipmentId(0, 2, 2)}`, 2500, 80_000),
};
