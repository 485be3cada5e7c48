// The war of gods and demons.
import { list, long, nothing, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Shenmo = module({
  id: 194,
  name: 'ShenmoModel',
  requests: {
    askRanking: [2],
    /** Yes to the question whether the player fights. */
    join: [8],
  },
  replies: {
    194001: record({ bossId: long, state: varint, bossName: text, overTime: long }),
    194003: records(record({ rank: varint, name: text, score: varint, killCount: varint })),
    /** `deeds`: how often the player has done what brings points, in the order of `global` 18504. */
    194004: record({ rank: varint, score: varint, deeds: list(varint) }),
    194005: record({ groupDemon: list(long), groupGod: list(long), noGroup: list(long) }),
    194006: varint,
    194007: nothing,
    /** Where the demons' leader stands. */
    194009: record({ x: varint, y: varint }),
    /** The war asks whether the player fights, and says when it ends. */
    194010: long,
  },
});
