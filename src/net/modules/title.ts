// Fame, titles, title slots and emblems.
import { list, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

const slot = record({ index: varint, titleId: varint, level: varint, timeout: varint });
const slots = record({ titleList: records(slot) });
const worn = record({ titleId: varint, level: varint, timeout: varint, objType: varint });
const gone = record({ titleId: varint, objType: varint });
const emblem = record({ titleId: varint, level: varint });

export const Title = module({
  id: 33,
  name: 'TitleModel',
  requests: {
    askFame: [2],
    /** look or emblem, body */
    wear: [6, varint, varint],
    /** look or title, body */
    takeOff: [8, varint, varint],
    /** look, body */
    raise: [11, varint, varint],
    /** body */
    strengthenSlot: [13, varint],
    /** old slot, new slot, body */
    moveTitle: [15, varint, varint, varint],
    /** title, body */
    putOn: [18, varint, varint],
    /** slot, title, body */
    putIntoSlot: [20, varint, varint, varint],
    /** emblem, body */
    raiseEmblem: [21, varint, varint],
  },
  replies: {
    33001: record({
      level: varint,
      firstRoleLevel: varint,
      weiWangGlobeValue: varint,
      rank: varint,
      windId: varint,
      sex: varint,
      career: varint,
      roleName: text,
      equipmentList: list(varint),
      fashionWeapon: varint,
      fashionCloth: varint,
      fashionWing: varint,
    }),
    33003: worn,
    33004: gone,
    33005: record({ titleList: records(slots), HeroTitleList: records(slots) }),
    33007: worn,
    33009: gone,
    33012: record({ titleId: varint, level: varint, objType: varint }),
    33014: record({ objType: varint, level: varint }),
    33016: record({ objType: varint, beans: records(slot) }),
    33017: record({ count: varint, objType: varint }),
    33022: record({ titleStrengthList: records(emblem), HeroTitleStrengthList: records(emblem) }),
  },
});
