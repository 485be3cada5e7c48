import type { Rows } from '../../tables.ts';

export const rows: Rows<'qiandaoLeiji'> = {
  1: { id: 1, day: 3, reward: '1#50000&3031#2' },
  2: { id: 2, day: 7, reward: '6#200&3032#1&3005#30' },
  3: { id: 3, day: 14, reward: '6#400&3044#3&3061#1' },
  4: { id: 4, day: 21, reward: '6#600&3044#6&3032#2' },
  5: { id: 5, day: 28, reward: '2#200&3044#10&3062#1' },
};
