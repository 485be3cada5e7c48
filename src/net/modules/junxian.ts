// Military rank.
import { record, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Junxian = module({
  id: 59,
  name: 'JunxianModel',
  requests: {
    /** body */
    promote: [1, varint],
    /** body */
    unused4: [4, varint],
  },
  replies: {
    59002: record({ roleType: varint, lv: varint, fightValue: varint }),
    59003: record({ roleType: varint, lv: varint, fightValue: varint, hasDrawCount: varint, lastDrawTime: varint }),
    59005: record({ roleType: varint, hasDrawCount: varint, lastDrawTime: varint }),
  },
});
