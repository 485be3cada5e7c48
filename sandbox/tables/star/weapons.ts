import type { Rows } from '../../tables.ts';

export const rows: Rows<'star'> = { 1: { id: 1, name: '·天狼', itemid: 2900101, attribute1: '4#60|5#130' } };
