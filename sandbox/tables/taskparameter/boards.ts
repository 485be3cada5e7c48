import type { Rows } from '../../tables.ts';

export const rows: Rows<'taskparameter'> = { 3: { num: 10, parameter: '1&2#20' } };
