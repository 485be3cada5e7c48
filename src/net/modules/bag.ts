// Bag, warehouse, recycling and the use of items.
import { bool, list, long, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';
import { item } from './items.ts';

export const Bag = module({
  id: 10,
  name: 'BagModel',
  requests: {
    /** count, item id, instance, parameter */
    send4: [varint, varint, long, varint],
    /** instances, kind */
    send7: [list(long), varint],
    send21: [],
    /** instance, position, count */
    send24: [long, varint, varint],
    /** instance, position, count */
    send25: [long, varint, varint],
    /** instance, item id, count */
    send29: [long, varint, varint],
    /** instance, position */
    send33: [long, varint],
    send34: [],
    /** group or −1, on */
    send36: [varint, bool],
    send46: [],
    send52: [],
    /** instance, position */
    send53: [long, varint],
    send61: [],
    send64: [],
  },
  replies: {
    10002: record({
      emptyGridCount: varint,
      maxGridCount: varint,
      addGridCount: varint,
      coinList: records(record({ itemId: varint, count: long })),
      itemList: records(item),
    }),
    10003: record({ action: varint, itemList: records(item), removedIdList: list(long) }),
  },
});
