// What the renown of the weekly hunt buys.
import type { Rows } from '../../tables.ts';

const [SHOP, RENOWN] = [34, 3024353];
const goods = [
  [3042, 8],
  [3041, 3],
  [3044, 40],
  [3008, 20],
  [93901, 15],
  [3000845, 25],
] as const;
export const rows: Rows<'store'> = Object.fromEntries(
  goods.map(([itemId, price], i) => [
    SHOP * 10 + i + 1,
    { id: SHOP * 10 + i + 1, index: i + 1, sellId: SHOP, itemId, price, moneyType: RENOWN, singleLimit: '1#20' },
  ]),
);
