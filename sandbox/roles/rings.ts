// What the special rings do besides their attributes.
import { type Gift, gift } from './gifts.ts';

/** By the slot for which each is made. */
export const RING_GIFTS: Readonly<Record<number, Gift>> = {
  41: gift.numbs(3),
  42: gift.spares(3),
  43: gift.clings(10),
  44: gift.critical(3),
};
