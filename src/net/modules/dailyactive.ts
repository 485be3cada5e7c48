// Daily and weekly activeness.
import { list, record, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Dailyactive = module({
  id: 56,
  name: 'DailyactiveModel',
  requests: {
    /** reward */
    send2: [varint],
  },
  replies: {
    56003: record({ taskType: varint, rewardDrawList: list(varint) }),
  },
});
