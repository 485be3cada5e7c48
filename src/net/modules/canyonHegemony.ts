// Marks on the map of the canyon.
import { record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

export const CanyonHegemony = module({
  id: 211,
  name: 'CanyonHegemonyModel',
  requests: {
    openMap: [13],
    closeMap: [14],
  },
  replies: {
    /** Whose each stronghold is, while the map is open: a team, 0 for nobody. */
    211015: records(record({ lid: varint, belong: varint })),
  },
});
