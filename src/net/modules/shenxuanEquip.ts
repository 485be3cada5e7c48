// Sacred-beast equipment.
import { optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

const soul = record({ level: varint, fightPower: varint });

export const ShenxuanEquip = module({
  id: 169,
  name: 'ShenxuanEquipModel',
  requests: {
    unused8: [8],
    /** body, soul */
    raiseSoul: [10, varint, varint],
    /** body, beast, slot */
    strengthen: [13, varint, varint, varint],
  },
  replies: {
    169007: soul,
    169009: soul,
    169011: record({ type: varint, increaseBeans: records(record({ group: varint, level: varint })) }),
    169012: record({
      roleType: varint,
      HolyBeastStrengthenBean: records(record({ type: varint, list: records(record({ subType: varint, level: varint })) })),
    }),
    169014: record({ roleType: varint, group: varint, holyBeastBean: optional(record({ subType: varint, level: varint })) }),
  },
});
