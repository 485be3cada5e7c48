import type { StoreRow } from '../../../src/tables/shops.ts';
import type { Rows } from '../../tables.ts';

type Goods = readonly [itemId: string, price: number, more?: Partial<StoreRow>];
export const shop = (sellId: number, first: number, goods: readonly Goods[]): Rows<'store'> =>
  Object.fromEntries(
    goods.map(([itemId, price, more], i) => [first + i, { id: first + i, index: i + 1, sellId, itemId, price, moneyType: 2, ...more }]),
  );
/** Chains of gifts, a gift for each level of nobility, and the stock of the mystery shop, of which each thing is sold once. */
export const rows: Rows<'store'> = {
  ...shop(971, 9711, [
    ['3031#2&3041#20', 30, { showText: '行路小礼', singleLimit: '0#1', remind: 1 }],
    ['3031#5&3041#50&3042#10', 88, { showText: '行路中礼', singleLimit: '0#1', remind: 1 }],
    ['3031#10&3041#99&3042#30&3044#5', 188, { showText: '行路大礼', singleLimit: '0#2', remind: 1 }],
    ['3044#5&3045#10', 128, { showText: '破关小礼', singleLimit: '0#1', remind: 1 }],
    ['3044#20&3045#30&3032#2', 328, { showText: '破关大礼', singleLimit: '0#2', remind: 1 }],
    ['3032#3&3022#10', 98, { showText: '远行小礼', singleLimit: '0#1', remind: 1 }],
    ['3032#10&3022#50&3046#5', 298, { showText: '远行大礼', singleLimit: '0#1', hide: 1, remind: 1 }],
    ['3046#5', 168, { showText: '悟道香礼', singleLimit: '1#1', remind: 1 }],
  ]),
  ...shop(
    972,
    9721,
    [60, 120, 200, 320, 500, 800, 1200, 1800].map((price, i): Goods => {
      const reward = `3031#${i + 1}&3041#${20 * (i + 1)}&3044#${2 * (i + 1)}&3032#${i + 1}`;
      return [reward, price, { originalPrice: price * 3, singleLimit: '0#1', buyCondition: `${10_000 + 10 * (i + 1)}`, remind: 1 }];
    }),
  ),
  ...shop(
    9,
    9801,
    (
      [
        ['3031#2', 160, 200],
        ['3032#1', 45, 60],
        ['3044#5', 180, 300],
        ['3042#10', 80, 120],
        ['3041#50', 90, 100],
        ['3045#20', 300, 400],
        ['3046#2', 75, 100],
        ['3022#20', 40, 80],
        ['3044#10', 300, 600],
        ['3032#5', 210, 300],
        ['3031#10', 700, 1000],
        ['3008#5', 200, 300],
        ['3007#10', 120, 200],
        ['3045#50', 700, 1000],
      ] as const
    ).map(([itemId, price, originalPrice]): Goods => [itemId, price, { originalPrice, singleLimit: '0#1' }]),
  ),
};
