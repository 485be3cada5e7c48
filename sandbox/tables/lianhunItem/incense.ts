import type { Rows } from '../../tables.ts';

export const rows: Rows<'lianhunItem'> = { 92012: { id: 92012, chance: 500 }, 92013: { id: 92013, chance: 1500 } };
