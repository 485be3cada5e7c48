// War spirits.
import { optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

const spirit = record({ group: varint, level: varint });
const one = record({ roleType: varint, info: optional(spirit) });
const all = record({ roleType: varint, list: records(spirit) });

export const Zhanling = module({
  id: 196,
  name: 'ZhanlingModel',
  requests: {
    /** body, spirit */
    raise: [1, varint, varint],
    /** body, spirit */
    raiseTalent: [4, varint, varint],
  },
  replies: {
    196002: one,
    196003: all,
    196005: one,
    196006: all,
  },
});
