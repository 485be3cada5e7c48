// Alchemy.
import { record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Alchemy = module({
  id: 203,
  name: 'AlchemyModel',
  requests: {
    /** body */
    ask: [1, varint],
    /** body, pill type */
    condense: [3, varint, varint],
    /** body, pill type */
    fuse: [5, varint, varint],
  },
  replies: {
    203002: record({ roleType: varint, alchemyBeanList: records(record({ type: varint, level: varint, goldUsedNum: varint })) }),
    203004: record({ roleType: varint, type: varint, level: varint }),
    203006: record({ roleType: varint, type: varint, goldUsedNum: varint }),
  },
});
