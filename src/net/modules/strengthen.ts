// Strengthening of the slots, which every piece worn there gains from.
import { long, optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

const slot = record({ index: varint, configId: varint, blessingValue: varint });

export const Strengthen = module({
  id: 12,
  name: 'StrengthenModel',
  requests: {},
  replies: {
    12002: record({ strengthenList: records(slot), fightValue: varint }),
    12004: record({ fightValue: varint, strengthenBean: optional(slot), result: varint, type: varint, heroId: long }),
  },
});
