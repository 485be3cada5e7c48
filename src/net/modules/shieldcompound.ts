// Composing of shields.
import { optional, records, varint } from '../fields.ts';
import { module } from '../module.ts';
import { itemCount } from './items.ts';

export const Shieldcompound = module({
  id: 223,
  name: 'ShieldcompoundModel',
  requests: {
    /** recipe, item spent, items added */
    send1: [varint, optional(itemCount), records(itemCount)],
    /** recipe */
    send3: [varint],
  },
  replies: {},
});
