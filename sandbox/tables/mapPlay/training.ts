import { rooms } from '../../npcs/rooms.ts';
import type { Rows } from '../../tables.ts';

/** What comes by itself there flies to the line of experience. */
const TRAINING = 27;
export const rows: Rows<'mapPlay'> = Object.fromEntries(rooms.map(({ mapId, name }) => [mapId, { id: mapId, name, mapType: TRAINING }]));
