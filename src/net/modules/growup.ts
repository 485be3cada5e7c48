// Records of growth.
import { long, optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

const growth = record({ cfgId: varint, killCount: varint, attrList: records(record({ type: varint, value: long })) });

export const Growup = module({
  id: 45,
  name: 'GrowupModel',
  requests: {},
  replies: {
    45001: record({ list: records(growth), roleType: varint }),
    45002: record({ bean: optional(growth), roleType: varint }),
  },
});
