import { people } from '../../npcs/people.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'mapnpc'> = Object.fromEntries(people.map(({ at, id, mapId, x, y }) => [at, { id: at, nid: id, mapId, x, y }]));
