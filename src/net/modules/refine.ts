// Tempering of worn pieces.
import { long, optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

const refined = record({ equipSlot: varint, refileLevel: varint });

export const Refine = module({
  id: 55,
  name: 'RefineModel',
  requests: {
    /** body, slot, protected */
    refine: [2, varint, varint, varint],
  },
  replies: {
    55001: record({ refineInfoList: records(refined), fightValue: varint, roleType: varint }),
    55003: record({ roleType: varint, refineInfo: optional(refined), fightValue: varint, type: varint, heroId: long }),
  },
});
