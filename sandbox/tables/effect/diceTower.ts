import type { Rows } from '../../tables.ts';

export const rows: Rows<'effect'> = { 30911: { id: 30_911, model: 12_019, scale: 240 } };
