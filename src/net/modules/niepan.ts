// Soul refining of equipment slots.
import { optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

const soul = record({ subType: varint, level: varint, fightPower: varint });
const gain = record({ subType: varint, level: varint });

export const Niepan = module({
  id: 95,
  name: 'NiepanModel',
  requests: {
    /** body, slot */
    refine: [1, varint, varint],
    /** body, slot */
    raiseLegend: [5, varint, varint],
  },
  replies: {
    95002: record({ roleType: varint, niePanInfoList: records(soul) }),
    95003: record({ roleType: varint, niePanBean: optional(soul) }),
    95004: record({ roleType: varint, NiePanZengFuList: records(gain) }),
    95006: record({ roleType: varint, NiePanZengFuBean: optional(gain) }),
  },
});
