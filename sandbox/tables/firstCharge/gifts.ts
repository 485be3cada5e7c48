import type { Rows } from '../../tables.ts';

export const rows: Rows<'firstCharge'> = {
  1: { reward: '2#200&3031#3&3041#50&3032#2&407#10' },
  2: { reward: '2#100&3031#5&3042#30&3032#3&410#1' },
  3: { reward: '2#100&3044#5&3045#50&3032#5&410#2' },
};
