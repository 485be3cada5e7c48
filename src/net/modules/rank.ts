// Rankings.
import { long, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

/** Best first; `value` is what the ranking compares. */
const ranked = records(
  record({ uid: long, name: text, career: varint, sex: varint, level: varint, reinLevel: varint, value: long, fakeVipLevel: varint }),
);

export const Rank = module({
  id: 26,
  name: 'RankModel',
  requests: {
    /** ranking */
    ask: [1, varint],
  },
  replies: {
    26002: record({ rankType: varint, rankDataBean: ranked }),
    /** A ranking that is worked out anew whenever it is asked for. */
    26006: ranked,
  },
});
