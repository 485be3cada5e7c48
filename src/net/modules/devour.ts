// Devouring of items.
import { bool, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';
import { itemCount } from './items.ts';

/**
 * `devour` names what to consume in the same `itemCount` shape in which 193002 lists items,
 * whereas `raise` sends no arguments at all.
 */
export const Devour = module({
  id: 193,
  name: 'DevourModel',
  requests: {
    /** items */
    devour: [1, records(itemCount)],
    raise: [3],
    unused4: [4],
  },
  replies: {
    193002: record({ isDevour: bool, itemList: records(itemCount) }),
    193005: record({ level: varint, power: varint }),
  },
});
