import type { Rows } from '../../tables.ts';

export const rows: Rows<'yushoupu'> = { 1: { id: 1, cost: '93903#10', attribute: '1#800|4#30|5#45|9#20|10#30' } };
