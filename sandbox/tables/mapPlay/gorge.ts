import { gorge } from '../../maps/halls.ts';
import type { Rows } from '../../tables.ts';

/** Bosses of all servers. */
export const rows: Rows<'mapPlay'> = {
  [gorge.id]: { id: gorge.id, name: gorge.name, mapType: 18, monsterId: 245, nbValue: 40, condition: '10040' },
};
