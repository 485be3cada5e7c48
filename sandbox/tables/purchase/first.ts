import type { Rows } from '../../tables.ts';

/** The first purchases, each with its row of `cm.recharge`. */
export const rows: Rows<'purchase'> = {
  2120: {
    101: { id: 101, recharge: 101, rmb: 1, time: 1, reward: '6#300&3031#5&3005#50&3033#1' },
    102: { id: 102, recharge: 102, rmb: 3, time: 1, reward: '6#600&3032#2&3044#5&3041#50' },
    103: { id: 103, recharge: 103, rmb: 6, time: 1, reward: '2#100&3032#3&3044#10&3045#20', condition: '10015' },
  },
};
