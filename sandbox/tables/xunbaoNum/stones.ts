import type { Rows } from '../../tables.ts';

const STONES = 4;
/** So many cut stones bring a reward. */
export const rows: Rows<'xunbaoNum'> = Object.fromEntries(
  [
    [3, '93406#10'],
    [10, '93423#1'],
    [30, '93423#2&93406#30'],
    [80, '93423#5'],
  ].map(([num, reward], i) => [1000 + i, { id: 1000 + i, type: STONES, num: Number(num), reward: String(reward) }]),
);
