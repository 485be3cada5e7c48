// Item rows written with names in place of column numbers. How to get an item stands under its own number in `wayGeter`.
import { ItemCol, ItemKind, type ItemRow } from '../../src/tables/items.ts';
import type { Rows } from '../tables.ts';

export type Named = { readonly [C in keyof typeof ItemCol]?: ItemRow[(typeof ItemCol)[C]] } & {
  readonly id: number;
  readonly kind: number;
  readonly name: string;
};

export const itemRow = (named: Named): ItemRow =>
  Object.fromEntries(
    Object.entries({ ways: named.id, ...named }).map(([name, value]) => [ItemCol[name as keyof typeof ItemCol], value]),
  ) as unknown as ItemRow;
export const itemRows = (all: readonly Named[]): Rows<'item'> => Object.fromEntries(all.map((named) => [named.id, itemRow(named)]));

/** What lies in the bag in stacks. */
export const thing = (id: number, name: string, icon: string, quality: number, description: string, more: Partial<Named> = {}): Named => ({
  id,
  kind: ItemKind.item,
  name,
  description,
  typeText: '道具',
  quality,
  stack: 999,
  icon: `${icon}.${quality}`,
  groundIcon: `${icon}.${quality}`,
  ...more,
});
/** What crafts and growth are paid with. */
export const material = (id: number, name: string, icon: string, quality: number, description: string, more: Partial<Named> = {}): Named =>
  thing(id, name, icon, quality, description, { typeText: '材料', ...more });
