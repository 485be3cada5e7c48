// Wings and wing equipment.
import { bool, long, optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

const wing = record({ wingId: varint, illusionId: varint, blessingValue: varint, danNum: varint, canActivity: bool });
const piece = record({ index: varint, itemId: varint, uniqueId: long });

export const Wing = module({
  id: 18,
  name: 'WingModel',
  requests: {
    /** automatic purchase, body */
    raise: [4, varint, varint],
    /** look, body */
    choose: [13, varint, varint],
  },
  replies: {
    18001: record({ fightValue: varint, wingBean: optional(wing), objType: varint }),
    18003: record({ fightValue: varint, wingBean: optional(wing) }),
    18005: record({ fightValue: varint, wingBean: optional(wing), from: varint, objType: varint }),
    18006: record({ fightValue: varint, type: varint, wingEquipList: records(piece) }),
    18008: record({ type: varint, equipPower: varint, wingPower: varint, wingEquipBean: optional(piece) }),
  },
});
