// The ladder.
import { long, nothing, optional, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

const standing = record({ rankStage: varint, rank: varint });
const leaders = records(record({ name: text, rankStage: varint }));

export const Tianti = module({
  id: 77,
  name: 'TiantiModel',
  requests: {
    ask: [1],
    match: [3],
    buyAttempt: [5],
    askLeaders: [7],
  },
  replies: {
    /** `recoverCountDown`: seconds until a fight comes back, 0 for none. */
    77002: record({
      rankStage: varint,
      star: varint,
      sucCount: varint,
      attendCount: varint,
      leftCount: varint,
      hasBuyCount: varint,
      recoverCountDown: varint,
    }),
    /** Candidates; the last one is the opponent. */
    77004: optional(
      record({
        targetList: records(record({ targetCareer: varint, targetSex: varint, targetRange: varint, targetName: text, sucRate: varint })),
        uniqueDuplicateId: long,
        duplicateId: varint,
      }),
    ),
    77006: nothing,
    77008: record({
      thisWeekInfo: standing,
      lastWeekInfo: standing,
      thisWeekRankInfoList: leaders,
      lastWeekRankInfoList: leaders,
    }),
    77009: record({
      result: varint,
      rankStage: varint,
      star: varint,
      continuousWinCount: varint,
      rewardList: records(record({ itemId: varint, count: varint })),
    }),
  },
});
