// What the mall sells for lines of growth whose materials nobody drops.
import { StoreData } from '../../../src/data/StoreData.ts';
import type { Rows } from '../../tables.ts';

const DIAMOND = 2;
/** Swords, titles, spirits, talents, pills, cards and divine things. */
const GOODS: readonly (readonly [itemId: number, price: number])[] = [
  [91701, 15],
  [91702, 10],
  [91703, 20],
  [91711, 15],
  [91721, 15],
  [91731, 30],
  [4766, 10],
  [5099, 20],
  [93415, 10],
  ...[93601, 93602, 93603, 93604, 93605, 93606].map((id) => [id, 20] as const),
];
export const rows: Rows<'store'> = Object.fromEntries(
  GOODS.map(([itemId, price], i) => [
    181 + i,
    { id: 181 + i, index: 130 + i, sellId: StoreData.Store_Materials, itemId, moneyType: DIAMOND, price },
  ]),
);
