// The activity in which the whole server helps.
import { record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

/**
 * 204001 brings the shared value and the player's own along with the state of the rewards. `claim`
 * has no separate reply declared here.
 */
export const Fullservicehelp = module({
  id: 204,
  name: 'FullservicehelpModel',
  requests: {
    /** row */
    claim: [2, varint],
  },
  replies: {
    204001: record({
      activityId: varint,
      fullServiceValue: varint,
      personalValue: varint,
      rewards: records(record({ masterShowId: varint, rewardState: varint })),
    }),
  },
});
