import type { Rows } from '../../tables.ts';

export const rows: Rows<'mohunSuit'> = { 1: { equipid: '2900201', show: '烈魂', name: '焚心', attribute: '4#15|5#30' } };
