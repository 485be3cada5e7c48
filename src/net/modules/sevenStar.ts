// The seven-star sword array.
import { long, optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

export const sword = record({ index: varint, level: varint, strength: varint, awakeLevel: varint });

export const SevenStar = module({
  id: 142,
  name: 'SevenStarModel',
  requests: {
    /** body, part */
    raise: [1, varint, varint],
    /** body, part */
    strengthen: [5, varint, varint],
    /** body, part */
    awaken: [7, varint, varint],
  },
  replies: {
    142002: record({ roleType: varint, bean: optional(sword) }),
    142003: record({ roleType: varint, beans: records(sword) }),
    142004: record({ roleType: varint, fightValue: long }),
    142006: record({ roleType: varint, beans: records(record({ index: varint, fightValue: varint })) }),
  },
});
