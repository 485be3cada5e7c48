// Inscriptions, which have a bag of their own.
import { ItemKind } from '../../../src/tables/items.ts';
import { UseType } from '../../bag/effects.ts';
import { itemRows } from '../itemRow.ts';

const inscription = (id: number, name: string, icon: string, quality: number, description: string) => ({
  id,
  kind: ItemKind.item,
  name,
  description,
  typeText: '铭文',
  quality,
  useType: UseType.inscription,
  icon: `${icon}.${quality}`,
  groundIcon: `${icon}.${quality}`,
  stack: 1,
  recycleYield: `1#${quality * 1000}&93406#${quality}`,
});

export const rows = itemRows([
  inscription(3201, '铭文·烈', 'rune-sword', 3, '一笔如火。刻在兵刃上，出手便带三分热。'),
  inscription(3202, '铭文·坚', 'stone-wall', 2, '一笔如山。刻在甲上，风雨不动。'),
  inscription(3203, '铭文·疾', 'winged-arrow', 3, '一笔如风。刻在靴上，影子都追不上。'),
  inscription(3204, '铭文·寿', 'pine-tree', 4, '一笔如松。刻在护符上，岁岁常青。'),
]);
