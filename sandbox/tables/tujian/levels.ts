import type { Rows } from '../../tables.ts';
import { GROUPS, levelsOf } from '../atlas.ts';

export const rows: Rows<'tujian'> = Object.fromEntries(GROUPS.flatMap(levelsOf).map((row) => [row.id, row]));
