// Treasure hunts.
import { list, long, optional, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';
import { attributes, itemCount } from './items.ts';

/** What somebody has found. */
const find = record({ playerName: text, itemId: varint, count: varint, time: varint });
const found = records(find);
const stored = record({
  uniqueId: long,
  itemId: varint,
  count: varint,
  bestAttBean: optional(attributes),
  jiPinBean: optional(attributes),
});
const special = {
  huntCount: varint,
  todayCount: varint,
  summaryCount: varint,
  specialList: records(record({ treasureId: varint, count: varint })),
};

export const Hunt = module({
  id: 11,
  name: 'HuntModel',
  requests: {
    /** kind */
    askStore: [4, varint],
    /** 2, instance, item, count, 0 */
    takeOut: [6, varint, long, varint, varint, varint],
    /** kind of store */
    takeAll: [9, varint],
    /** kind of store, the highest tier */
    recycle: [8, varint, varint],
    /** activity, count */
    hunt: [11, varint, varint],
    /** activity */
    askFinds: [13, varint],
    /** activity */
    askMilestones: [18, varint],
    askCuts: [30],
    /** reward */
    claimCuts: [32, varint],
    /** activity, count, choice */
    huntInPool: [33, varint, varint, varint],
    unused34: [34, varint],
  },
  replies: {
    11003: record({ huntCount: varint, rewards: records(itemCount) }),
    /** 1 the hunt's store, 4 that of secret treasures, others the dragon hunt's. */
    11005: record({ warehouseType: varint, item: records(stored) }),
    /** What everybody and what the player has found, and the milestones of the equipment hunt. */
    11007: record({
      type: varint,
      huntCount: varint,
      records: found,
      record: found,
      equipHuntExtInfo: optional(record({ drawRecord: list(varint), weekHuntCount: varint })),
    }),
    11012: record({ huntCount: varint, rewards: records(itemCount) }),
    11014: record({ huntCount: varint, records: found }),
    /** Milestones of the equipment hunt that were drawn. */
    11016: list(varint),
    11025: record({ ...special, rewards: records(itemCount) }),
    11026: record(special),
    11027: found,
    /** Stones that were cut, and the counts whose reward is taken. */
    11031: record({ cutCount: varint, drawRecord: list(varint) }),
  },
});
