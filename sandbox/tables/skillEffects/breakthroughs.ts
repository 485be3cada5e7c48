// Skills that broke through look like before.
import { BREAKTHROUGHS } from '../../roles/lessons.ts';
import type { Rows } from '../../tables.ts';
import { rows as before } from './skills.ts';

export const rows: Rows<'skillEffects'> = Object.fromEntries(
  Object.entries(BREAKTHROUGHS).map(([id, skill2]) => [skill2, before[id] ?? []]),
);
