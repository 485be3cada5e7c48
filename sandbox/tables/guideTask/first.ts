import type { Rows } from '../../tables.ts';

const ACCEPTED = 2;
export const rows: Rows<'guideTask'> = { 14: { [ACCEPTED]: { id: 301, num: 1 } } };
