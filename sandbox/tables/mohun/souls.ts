import type { Rows } from '../../tables.ts';

/** By the item that enchants. */
export const rows: Rows<'mohun'> = { 2900201: { id: 2900201, name: '烈魂·' } };
