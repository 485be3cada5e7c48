import type { Rows } from '../../tables.ts';

export const rows: Rows<'box'> = { 42001: { items: '1-100000;3041-10;3042-5;3005-3;93901-2' } };
