// Soul casting.
import { optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

/**
 * 181002 carries at most one of these and 181003 a list, with `objType` beside them.
 */
const soul = record({ type: varint, level: varint, exp: varint });

/**
 * Reply keys are the id times 1000 plus the message number: 181002 is message 2.
 */
export const Castsoul = module({
  id: 181,
  name: 'CastsoulModel',
  requests: {
    /** type, body */
    cast: [1, varint, varint],
    unused4: [4, varint],
  },
  replies: {
    181002: record({ soulBean: optional(soul), objType: varint }),
    181003: record({ castSoulList: records(soul), objType: varint }),
  },
});
