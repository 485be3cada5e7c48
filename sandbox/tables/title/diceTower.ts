import type { Rows } from '../../tables.ts';

export const rows: Rows<'title'> = { 11136: { id: 11136, name: '登峰造极', type: 3, model: '', specially: 30_911 } };
