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
export function itemRows(all: readonly Named[]): Rows<'item'> {
  const rows: Record<number, ItemRow> = {};
  for (const named of all) {
    if (named.id in rows) throw new Error(`item ${named.id} is given twice, the second time as ${named.name}`);
    rows[named.id] = itemRow(named);
  }
  return rows;
}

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
/** How it is offered in the auction house, for diamonds: by free bids, or for consigned things by steps. */
export const offered = (price: number, { consigned = false, ready = 0, hours = 8 } = {}): string =>
  `0#${ready}#${price}#${consigned ? Math.ceil(price / 10) : 0}#${price * 5}#${hours * 60}#300#2#${consigned ? 0 : 1}`;
/** What crafts and growth are paid with. */
export const material = (id: number, name: string, icon: string, quality: number, description: string, more: Partial<Named> = {}): Named =>
  thing(id, name, icon, quality, description, { typeText: '材料', auction: offered(5 * (quality + 1), { consigned: true }), ...more });
