// Treasure hunts.
import { list, long, record, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Hunt = module({
  id: 11,
  name: 'HuntModel',
  requests: {
    /** kind */
    send4: [varint],
    /** 2, instance, item, count, 0 */
    send6: [varint, long, varint, varint, varint],
    /** activity, count */
    send11: [varint, varint],
    /** activity */
    send13: [varint],
    /** activity */
    send18: [varint],
    send30: [],
    /** reward */
    send32: [varint],
    /** activity, count, choice */
    send33: [varint, varint, varint],
    send34: [varint],
  },
  replies: {
    /** Stones that were cut, and the counts whose reward is taken. */
    11031: record({ cutCount: varint, drawRecord: list(varint) }),
  },
});
