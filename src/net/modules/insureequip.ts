// Insured equipment.
import { bool, long, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Insureequip = module({
  id: 116,
  name: 'InsureequipModel',
  requests: {
    /** body, instance */
    insure: [1, varint, long],
    /** body, instance */
    release: [3, varint, long],
  },
  replies: {
    116002: record({ roleType: varint, isInsure: bool, equipBean: records(record({ count: varint, iId: long, insureType: varint })) }),
    116004: record({ roleType: varint, iId: long }),
  },
});
