// Divine casting.
import { optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

/**
 * 185002 holds at most one of these and 185003 a list. Unlike the entries of soul casting, they
 * have no `exp`.
 */
const cast = record({ type: varint, level: varint });

export const Godcast = module({
  id: 185,
  name: 'GodcastModel',
  requests: {
    /** sub-type, body */
    cast: [1, varint, varint],
    unused4: [4, varint],
  },
  replies: {
    185002: record({ godCastBean: optional(cast), objType: varint }),
    185003: record({ godCastList: records(cast), objType: varint }),
  },
});
