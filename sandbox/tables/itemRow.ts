// Item rows written with names in place of column numbers. How to get an item stands under its own number in `wayGeter`.
import { ItemCol, type ItemRow } from '../../src/tables/items.ts';
import type { Rows } from '../tables.ts';

type Named = { readonly [C in keyof typeof ItemCol]?: ItemRow[(typeof ItemCol)[C]] } & {
  readonly id: number;
  readonly kind: number;
  readonly name: string;
};

export const itemRow = (named: Named): ItemRow =>
  Object.fromEntries(
    Object.entries({ ways: named.id, ...named }).map(([name, value]) => [ItemCol[name as keyof typeof ItemCol], value]),
  ) as unknown as ItemRow;
export const itemRows = (all: readonly Named[]): Rows<'item'> => Object.fromEntries(all.map((named) => [named.id, itemRow(named)]));
