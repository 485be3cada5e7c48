import { CASKET, storeys } from '../../activities/casketPrizes.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'baoxia'> = {
  [CASKET]: Object.fromEntries(
    storeys.map(({ from, to, ordinary, special }, i) => [
      i + 1,
      { id: i + 1, startStorey: from, endStorey: to, pickgroup1: ordinary.group, pickgroup2: special.group },
    ]),
  ),
};
