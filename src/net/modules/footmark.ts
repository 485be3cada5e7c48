// Footprints.
import { bool, optional, record, varint } from '../fields.ts';
import { module } from '../module.ts';

/**
 * Optional in all three replies, so a reader must be ready for `fightValue` to come without it.
 */
const footmark = record({ footmarkId: varint, illusionId: varint, blessingValue: varint, canActivity: bool });

/**
 * 198001 and 198004 carry `objType`, 198002 doesn't, so code that handles all three can't rely on
 * that field.
 */
export const Footmark = module({
  id: 198,
  name: 'FootmarkModel',
  requests: {
    /** automatic purchase, body */
    raise: [3, varint, varint],
    /** look, body */
    choose: [5, varint, varint],
  },
  replies: {
    198001: record({ fightValue: varint, footmarkBean: optional(footmark), objType: varint }),
    198002: record({ fightValue: varint, footmarkBean: optional(footmark) }),
    198004: record({ fightValue: varint, footmarkBean: optional(footmark), from: varint, objType: varint }),
  },
});
