// Treasures.
import { optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

const treasure = record({ itemId: varint, type: varint, power: varint, SpecialItem: varint });

export const Treasure = module({
  id: 14,
  name: 'TreasureModel',
  requests: {
    unused1: [1, varint, varint],
    /** body, type */
    raise: [3, varint, varint],
    /** body, type */
    breakThrough: [4, varint, varint],
  },
  replies: {
    /** Only here with a capital: its readers spell it so. */
    14002: record({ roleType: varint, TreasureBean: optional(treasure) }),
    14005: record({ roleType: varint, treasureList: records(treasure) }),
    14006: record({ roleType: varint, treasureBean: optional(treasure) }),
    14007: record({ roleType: varint, treasureBean: optional(treasure) }),
  },
});
