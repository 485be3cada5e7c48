import type { Rows } from '../../tables.ts';

export const rows: Rows<'fangzhou'> = {
  1: { id: 1, itemid: 3041, count: 5, count1: 10, count2: 2000, reward: '1#20000&3031#1' },
  2: { id: 2, itemid: 3043, count: 10, count1: 20, count2: 5000, reward: '1#10000&3003#5' },
  3: { id: 3, itemid: 3042, count: 2, count1: 5, count2: 800, reward: '6#50&3031#2' },
  4: { id: 4, itemid: 3044, count: 1, count1: 0, count2: 300, reward: '6#30&3007#5' },
};
