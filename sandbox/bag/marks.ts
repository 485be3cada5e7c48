// What the server says of an item in a bag besides what it is.
import type { Given } from '../../src/net/fields.ts';
import type { item as wireItem } from '../../src/net/modules/items.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { HEALING } from '../roles/healing.ts';
import { sampleTables } from '../tables.ts';

const { devouritem, item } = sampleTables();
/** Whether it can be devoured, whether it may be offered in the auction house, and what a new one holds. */
export const marksOf = (itemId: number): Pick<Given<typeof wireItem>, 'devour' | 'business' | 'healStoneBean'> => {
  const full = HEALING[itemId];
  return {
    ...(devouritem[itemId] && { devour: 1 }),
    ...(item[itemId]?.[ItemCol.auction] && { business: 1 }),
    ...(full && { healStoneBean: { current: full, max: full } }),
  };
};
