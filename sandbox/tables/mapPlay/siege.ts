import type { Rows } from '../../tables.ts';

/** The siege across servers. */
export const rows: Rows<'mapPlay'> = { 1027: { id: 1027, mapType: 34, name: '跨服主城', monsterId: 184 } };
