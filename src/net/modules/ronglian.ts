// Smelting of wing equipment.
import { optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

const smelted = record({ subType: varint, point: varint, level: varint });

export const Ronglian = module({
  id: 147,
  name: 'RonglianModel',
  requests: {
    /** body, sub-type */
    raise: [4, varint, varint],
  },
  replies: {
    147001: record({ roleType: varint, smeltList: records(smelted) }),
    147003: record({ roleType: varint, smeltBean: optional(smelted) }),
  },
});
