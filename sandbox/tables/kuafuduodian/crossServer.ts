import { SITES } from '../../crossServer/plays.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'kuafuduodian'> = Object.fromEntries(SITES.map(({ id, name, x, y }) => [id, { txt: name, x, y }]));
