// Compounds of items.
import { bool, list, long, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Compound = module({
  id: 31,
  name: 'CompoundModel',
  requests: {
    /** recipe, chosen instances */
    composeBook: [1, varint, list(long)],
    /** recipe, count, fast */
    compose: [3, varint, varint, bool],
    /** recipe, chosen instances */
    composeTrigram: [6, varint, list(long)],
  },
  replies: {
    /** How many were made, 0 when it failed. */
    31004: varint,
    /** The product. */
    31007: varint,
  },
});
