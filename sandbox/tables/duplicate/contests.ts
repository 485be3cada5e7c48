import { ring } from '../../maps/halls.ts';
import type { Rows } from '../../tables.ts';

/** The duels of the ladder. */
export const rows: Rows<'duplicate'> = {
  17701: { id: 17701, mapId: ring.id, name: '王者争霸', duplicateType: 36, totalTime: 180, limitTimes: '0#5', buyTimes: '5#20' },
};
