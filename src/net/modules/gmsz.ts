// The paid divine outfit.
import { record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

/**
 * 184001 holds two lists of these, with the hero's kept apart.
 */
const part = record({ type: varint, level: varint });

/**
 * 184003 brings one part flat, with `objType` where 184001 has separate lists.
 */
export const Gmsz = module({
  id: 184,
  name: 'GmszModel',
  requests: {
    /** part, body */
    raise: [2, varint, varint],
  },
  replies: {
    184001: record({ valueList: records(part), heroValueList: records(part) }),
    184003: record({ type: varint, level: varint, objType: varint }),
  },
});
