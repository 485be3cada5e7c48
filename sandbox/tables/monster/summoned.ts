import type { Rows } from '../../tables.ts';
import { summoned } from '../../world/summoned.ts';

export const rows: Rows<'monster'> = Object.fromEntries(Object.values(summoned).map((row) => [row.id, row]));
