// What the server says of an item in a bag besides what it is.
import type { Given } from '../../src/net/fields.ts';
import type { item as wireItem } from '../../src/net/modules/items.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { HEALING } from '../roles/healing.ts';
import { DEW_BOX } from '../tables/item/boxes.ts';
import { sampleTables } from '../tables.ts';

const { devouritem, item } = sampleTables();
/** Some things keep for a while only: so many seconds. */
const KEEPS: Readonly<Record<number, number>> = { [DEW_BOX]: 86_400 };

/** Whether it can be devoured, whether it may be offered in the auction house, what a new one holds, and until when it keeps. */
export const marksOf = (itemId: number, now: number): Pick<Given<typeof wireItem>, 'devour' | 'business' | 'healStoneBean' | 'time'> => {
  const [full, keeps] = [HEALING[itemId], KEEPS[itemId]];
  return {
    ...(devouritem[itemId] && { devour: 1 }),
    ...(item[itemId]?.[ItemCol.auction] && { business: 1 }),
    ...(full && { healStoneBean: { current: full, max: full } }),
    ...(keeps && { time: Math.floor(now / 1000) + keeps }),
  };
};
