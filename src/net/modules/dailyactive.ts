// Daily and weekly activeness.
import { list, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

/**
 * 56001 carries both lists of drawn rewards, daily and weekly, together with the progress of the
 * tasks. 56003 carries a single list, and `taskType` beside it tells which kind it is.
 */
export const Dailyactive = module({
  id: 56,
  name: 'DailyactiveModel',
  requests: {
    /** reward */
    claim: [2, varint],
  },
  replies: {
    56001: record({
      dailyPoint: varint,
      weekPoint: varint,
      dailyRewardDrawList: list(varint),
      weekRewardList: list(varint),
      dailyTaskInfoList: records(record({ id: varint, progress: varint, target: varint, hasDrawCount: varint })),
    }),
    56003: record({ taskType: varint, rewardDrawList: list(varint) }),
  },
});
