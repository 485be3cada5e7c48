// The fight for the territory of a guild.
import { long, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';
import { itemCount } from './items.ts';

export const Territory = module({
  id: 157,
  name: 'TerritoryModel',
  requests: {},
  replies: {
    /** Which guild has hurt the lord most. */
    157002: records(record({ rank: varint, unionId: long, unionName: text, totalHurt: long })),
    /** Seconds for which nobody can hurt the lord. */
    157004: varint,
    /** How it has ended: 1 the own guild owns the land now. */
    157005: record({ result: varint, rewardList: records(itemCount) }),
    /** Which player has hurt the lord most. */
    157006: records(record({ rank: varint, rId: long, roleName: text, totalHurt: long })),
    /** The lord's life, and whose land it is. */
    157008: record({ monsterId: varint, hp: long, unionName: text }),
  },
});
