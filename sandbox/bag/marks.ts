// What the server says of an item in a bag besides what it is.
import { ItemCol } from '../../src/tables/items.ts';
import { sampleTables } from '../tables.ts';

const { devouritem, item } = sampleTables();
/** Whether it can be devoured, and whether it may be offered in the auction house. */
export const marksOf = (itemId: number): { devour?: number; business?: number } => ({
  ...(devouritem[itemId] && { devour: 1 }),
  ...(item[itemId]?.[ItemCol.auction] && { business: 1 }),
});
