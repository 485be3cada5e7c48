import type { Rows } from '../../tables.ts';

/** The price of a reset. */
export const rows: Rows<'global'> = { 50104: { value: '2#50' } };
