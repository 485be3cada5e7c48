// How often a day bosses leave something to the player, by group.
import { record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

const drops = record({ group: varint, count: varint });

export const Bossdrop = module({
  id: 30,
  name: 'BossdropModel',
  requests: {},
  replies: {
    /** Used today. */
    30003: records(drops),
    30004: drops,
    /** Granted beyond the cap. */
    30005: records(drops),
    30006: drops,
  },
});
