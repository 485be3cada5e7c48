import type { Rows } from '../../tables.ts';
import { beasts } from '../../world/beasts.ts';

export const rows: Rows<'monster'> = Object.fromEntries(beasts.map(({ look }) => [look.id, look]));
