// Gifts for live streams.
import { record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Anchor = module({
  id: 208,
  name: 'AnchorModel',
  requests: {
    /** role, kind of gift */
    sendGift: [1, text, varint],
  },
  replies: {
    208002: varint,
    208003: record({
      leftCountList: records(record({ giftType: varint, leftCount: varint })),
      rewardHistoryList: records(record({ roleAudienceName: text, giftType: varint })),
    }),
  },
});
