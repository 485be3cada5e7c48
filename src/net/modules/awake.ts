// Awakening of the role or the hero: its own pieces, and the level of each of their slots.
import { long, optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';
import { fromBean } from './items.ts';

const piece = { index: varint, itemId: varint, uniqueId: long, fromBean: optional(fromBean) };

export const Awake = module({
  id: 210,
  name: 'AwakeModel',
  requests: {
    /** body, slot */
    awaken: [4, varint, varint],
  },
  replies: {
    210001: record({
      roleType: varint,
      slotBeanList: records(record({ index: varint, level: varint })),
      equipBeanList: records(record(piece)),
    }),
    /** A slot's piece; item 0 when it is empty now. */
    210002: record({ roleType: varint, ...piece }),
    210003: record({ roleType: varint, index: varint, level: varint }),
  },
});
