// Instances and trials.
import { bool, long, nothing, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';
import { itemCount } from './items.ts';

/** The dice tower's wheel: `state` 1 was won, `curIndex` is where the last spin stopped. */
const wheel = record({
  count: varint,
  dialList: records(record({ index: varint, itemId: varint, count: varint, state: varint })),
  curIndex: varint,
});
const count = record({ duplicateId: varint, count: varint });

export const Duplicate = module({
  id: 71,
  name: 'DuplicateModel',
  requests: {
    /** instance or map */
    enter: [2, varint],
    leave: [3],
    /** match, instance */
    fight: [17, long, varint],
    /** beast */
    fightBeast: [24, varint],
    /** instance */
    askCount: [44, varint],
    /** tower kind */
    askPrizes: [62, varint],
    /** die, face */
    throwDie: [67, varint, varint],
    askWheel: [68],
    spinWheel: [71],
    askDice: [72],
    /** instance */
    completeAtOnce: [73, varint],
  },
  replies: {
    /** The instance that the role is in since then, in server seconds; 0 outside. */
    71001: record({ duplicateId: varint, createTime: varint }),
    /** How often it can still be entered today. */
    71005: count,
    71006: records(count),
    /** How a battle has ended, when it has no message of its own: the place among all who fought, and the own points. */
    71010: record({ duplicateId: varint, result: varint, rank: varint, score: varint, rewardList: records(itemCount) }),
    /** The floor of the magic tower that has a welfare, 0 for none. */
    71061: varint,
    /** Floors of the magic tower; state 1 is cleared. */
    71063: record({ type: varint, gMTreasureItemBeans: records(record({ itemId: varint, count: varint, state: varint })) }),
    /** The floor is cleared: the next one waits. */
    71064: nothing,
    /** What a die shows; its type is that of the request. */
    71065: record({ type: varint, num: varint, nextDupId: varint }),
    71066: record({ curTower: varint, leftCount: varint, commonCount: varint, godCount: varint, curDuplicateId: varint }),
    /** Beasts that are left of a hunt, and of the undead. */
    71080: varint,
    71082: varint,
    /** The wave that walks to the gate, and how many per cent of the gate stand. */
    71081: record({ wave: varint, waves: varint, share: varint, won: bool }),
    71069: wheel,
    71070: wheel,
  },
});
