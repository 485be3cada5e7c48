import type { Rows } from '../../tables.ts';

export const rows: Rows<'title'> = { 9301: { id: 9301, name: '摸金校尉', type: 3, model: '摸金校尉' } };
