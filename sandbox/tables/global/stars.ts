import type { Rows } from '../../tables.ts';

/** The stars come to the main screen from level 20 on. */
export const rows: Rows<'global'> = { 21901: { value: '0' }, 21902: { value: '10020' } };
