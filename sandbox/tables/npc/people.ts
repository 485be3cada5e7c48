import { people } from '../../npcs/people.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'npc'> = Object.fromEntries(people.map(({ at, mapId, x, y, dir, ...row }) => [row.id, row]));
