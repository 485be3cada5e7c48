import { cm, gd } from '../globals.ts';
import { ItemCol } from '../tables/items.ts';
import { Html } from '../utils/Html.ts';
import { pairs } from '../utils/packed.ts';

/** Of each thing of a packed price its name, and how many of those that are needed the player has. */
export const ownedText = (cost: string | undefined): string[] =>
  pairs(cost).map(([id, count]) => {
    const owned = gd.bag.getCount(id, { merge: true });
    return `${cm.item[id]?.[ItemCol.name]} ${Html.share(owned, count)}`;
  });
