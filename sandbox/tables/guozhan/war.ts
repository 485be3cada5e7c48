import { CAMPS } from '../../nationWar/errands.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'guozhan'> = Object.fromEntries(CAMPS.map((name, i) => [i + 1, { id: i + 1, name }]));
