// Alchemy.
import { record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Alchemy = module({
  id: 203,
  name: 'AlchemyModel',
  requests: {
    /** body */
    send1: [varint],
    /** body, pill type */
    send3: [varint, varint],
    /** body, pill type */
    send5: [varint, varint],
  },
  replies: {
    203002: record({ roleType: varint, alchemyBeanList: records(record({ type: varint, level: varint, goldUsedNum: varint })) }),
    203004: record({ roleType: varint, type: varint, level: varint }),
    203006: record({ roleType: varint, type: varint, goldUsedNum: varint }),
  },
});
