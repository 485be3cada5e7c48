import { gd } from '../globals.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { pairs } from '../utils/packed.ts';

/** Of each thing of a packed price its name, and how many of those that are needed the player has. */
export const ownedText = (cost: string | undefined): string[] =>
  pairs(cost).map(([id, count]) => {
    const owned = gd.bag.getCount(id, { merge: true });
    return `${Logic.priceName(id)} ${Html.share(owned, count)}`;
  });
