// Talents.
import { optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

/**
 * 124002 carries at most one of these, 124003 a list, both beside the body's `geniusCount`.
 */
const talent = record({ group: varint, level: varint });

/**
 * 124005 gives a body and its count but no talents, so it says nothing of single levels.
 */
export const Genius = module({
  id: 124,
  name: 'GeniusModel',
  requests: {
    /** body, talent */
    raise: [1, varint, varint],
    /** body */
    reset: [4, varint],
    unused6: [6, varint],
  },
  replies: {
    124002: record({ roleType: varint, geniusCount: varint, cls: varint, geniusBean: optional(talent) }),
    124003: record({ roleType: varint, beanList: records(talent), cls: varint, geniusCount: varint }),
    124005: record({ roleType: varint, geniusCount: varint }),
  },
});
