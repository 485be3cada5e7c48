import type { Rows } from '../../tables.ts';

/** One for every day. */
export const rows: Rows<'task'> = {
  101001: { id: 101001, name: '每日巡猎', type: 101, goals: '11', rewards: '1#2000&3001#5' },
};
