import type { Rows } from '../../tables.ts';

/** By the number of the blessing. */
export const rows: Rows<'buffchoose'> = { 1: { id: 1, skillId: '12031#3' }, 5: { id: 5, skillId: '13071#3' } };
