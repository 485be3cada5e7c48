import type { Rows } from '../../tables.ts';

/** By the number of the blessing. */
export const rows: Rows<'buffchoose'> = {
  1: { id: 1, skillId: '12031#3', lasts: 30 },
  5: { id: 5, skillId: '13071#3' },
  6: { id: 6 },
};
