import { war } from '../../maps/war.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'guwu'> = { [war.id]: { gold: '1#20000', diamond: '2#50' } };
