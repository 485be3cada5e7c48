import type { Rows } from '../../tables.ts';

export const rows: Rows<'mapPlay'> = { 9101: { id: 9101, mapType: 15, name: '沉睡者之地', monsterId: 110, nbValue: 10 } };
