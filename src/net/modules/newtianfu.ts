// The new talent tree.
import { optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

const talent = record({ cls: varint, group: varint });

export const Newtianfu = module({
  id: 91,
  name: 'NewtianfuModel',
  requests: {
    /** body, talent */
    wake: [1, varint, varint],
    /** body, page */
    reset: [4, varint, varint],
    unused6: [6, varint],
  },
  replies: {
    91002: record({ roleType: varint, cls: varint, tianfuBean: optional(talent) }),
    91003: record({ roleType: varint, beanList: records(talent) }),
  },
});
