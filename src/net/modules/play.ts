// Plays on maps, and their bosses. All times are server seconds, 0 when nothing is waited for.
import { long, nothing, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

const left = { mapType: varint, curNum: varint, maxNum: varint, recoverTime: varint };

export const Play = module({
  id: 73,
  name: 'PlayModel',
  requests: {
    /** play */
    enter: [3, varint],
    /** play type */
    askPlays: [9, varint],
    /** map, remind */
    remind: [14, varint, varint],
    /** 1, map */
    buyEntry: [20, varint, varint],
    leave: [24],
  },
  replies: {
    73010: record({
      ...left,
      bossList: records(
        record({
          ...{ mapId: varint, ownerName: text, hp: long, hpTotal: long, reliveTime: varint, remind: varint },
          ...{ surplusNum: varint, leftEnterBuyCount: varint, forgeryId: varint, ownerDropCount: varint, totalOwnerDropCount: varint },
        }),
      ),
    }),
    73015: record({ mapId: varint, remind: varint }),
    /** The boss of a map is back. */
    73016: varint,
    /** It fell. */
    73019: varint,
    73021: record({ ...left, leftEnterBuyCount: varint }),
    73025: record({ mapId: varint, hp: long, totalHp: long }),
    73026: nothing,
  },
});
