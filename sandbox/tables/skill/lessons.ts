import { lessons } from '../../roles/lessons.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'skill'> = Object.fromEntries(lessons.map(({ from, mp, cd, hurt, about, beyond, does, ...row }) => [row.id, row]));
