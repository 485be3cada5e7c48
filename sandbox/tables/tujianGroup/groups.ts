import type { Rows } from '../../tables.ts';
import { GROUPS, levelsOf } from '../atlas.ts';

export const rows: Rows<'tujianGroup'> = Object.fromEntries(
  GROUPS.map((group) => [group, Object.fromEntries(levelsOf(group).map((row) => [row.id, row]))]),
);
