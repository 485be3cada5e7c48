import { ItemCol, ItemKind } from '../../../src/tables/items.ts';
import type { Rows } from '../../tables.ts';
import { rows as equipment } from '../item/equipment.ts';
import { rows as families } from '../item/families.ts';
import { rows as jewellery } from '../item/jewellery.ts';

const GROUPS = [
  [1, 1, 10],
  [2, 159, 170],
  [3, 41, 54],
] as const;
const pieces = Object.values({ ...equipment, ...jewellery, ...families }).filter((row) => row[ItemCol.kind] === ItemKind.equipment);
/** Better pieces cost more; a third comes back. */
export const rows: Rows<'cover'> = Object.fromEntries(
  GROUPS.map(([group, from, to]) => {
    const own = pieces.filter(({ [ItemCol.slot]: slot = 0 }) => slot >= from && slot <= to);
    const price = (row: (typeof own)[number]) => {
      const count = 3 * ((row[ItemCol.quality] ?? 0) + 1);
      return { cost: `93403#${count}`, costReturn: `93403#${count / 3}` };
    };
    return [group, Object.fromEntries(own.map((row) => [row[ItemCol.id], price(row)]))];
  }),
);
