import type { Rows } from '../../tables.ts';

const gifts: readonly (readonly [yuan: number, reward: string])[] = [
  [0, '1#20000&3031#1'],
  [6, '6#60&3041#10'],
  [30, '6#300&3032#1&3041#10'],
  [68, '2#60&3042#10&3031#2&3005#30'],
  [128, '2#128&3044#5'],
  [328, '2#328&3045#50'],
];
export const rows: Rows<'dailypay'> = Object.fromEntries(
  gifts.map(([yuan, reward], i) => [i + 1, { id: i + 1, sequence: i + 1, money: yuan * 100, reward, startTime: 1, overTime: 9999 }]),
);
