// Composing of shields.
import { bool, optional, records, varint } from '../fields.ts';
import { module } from '../module.ts';
import { itemCount } from './items.ts';

export const Shieldcompound = module({
  id: 223,
  name: 'ShieldcompoundModel',
  requests: {
    /** recipe, item spent, items added */
    compose: [1, varint, optional(itemCount), records(itemCount)],
    /** recipe */
    ask: [3, varint],
  },
  replies: {
    /** Whether it succeeded. */
    223002: bool,
    /** How often the recipe has succeeded. */
    223004: varint,
  },
});
