import type { Rows } from '../../tables.ts';

/** For the one who names the server. */
export const rows: Rows<'box'> = { 2301: { items: '3005-50;3022-20;3041-30;3044-30;3045-100;3031-20;3042-50' } };
