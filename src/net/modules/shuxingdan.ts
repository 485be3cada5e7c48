// Attribute pills.
import { optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

const pill = record({ itemId: varint, fightPower: varint, count: varint });

export const Shuxingdan = module({
  id: 117,
  name: 'ShuxingdanModel',
  requests: {
    /** pill, body */
    take: [1, varint, varint],
  },
  replies: {
    117002: record({ roleType: varint, dan: optional(pill) }),
    117003: record({ roleType: varint, danList: records(pill) }),
  },
});
