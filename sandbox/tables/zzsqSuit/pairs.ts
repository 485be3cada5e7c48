import type { Rows } from '../../tables.ts';

/** The best pieces of two sacred beasts each belong together. */
export const rows: Rows<'zzsqSuit'> = { 1: { subType: '141#142' }, 2: { subType: '143#144' } };
