// Codes and daily sign-in.
import { bool, list, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Welfare = module({
  id: 27,
  name: 'WelfareModel',
  requests: {
    /** day */
    signIn: [2, varint],
    /** code, true */
    redeem: [3, text, bool],
    /** tab */
    claimTotal: [5, varint],
  },
  replies: {
    /** What became of a code, and of binding a phone. */
    27004: varint,
    27009: varint,
    /** Gifts for being online: seconds of today, and those that were drawn. */
    27006: record({ onlineTime: varint, drawList: list(varint) }),
    /** The calendar of signing in; a day's `state` is 1 when it can be signed, 2 when it can be made up for, 3 when it is signed. */
    27001: record({
      signDaysForever: varint,
      todayHasSign: bool,
      drawDaysList: list(varint),
      signBeanList: records(record({ day: varint, state: varint })),
    }),
  },
});
