// Shops with a currency of their own, and what the mall sells at a discount.
import type { StoreRow } from '../../../src/tables/shops.ts';
import type { Rows } from '../../tables.ts';

type Goods = readonly [itemId: number | string, price: number, more?: Partial<StoreRow>];
const shop = (sellId: number, moneyType: number, goods: readonly Goods[]): Rows<'store'> =>
  Object.fromEntries(
    goods.map(([itemId, price, more], index) => {
      const id = 4000 + sellId * 100 + index;
      return [id, { id, index, sellId, itemId, moneyType, price, ...more }];
    }),
  );

export const rows: Rows<'store'> = {
  ...shop(1, 2, [
    [3032, 48, { originalPrice: 60, best: 1, index: -3, singleLimit: '1#2' }],
    [3031, 100, { originalPrice: 100, index: -2, singleLimit: '5#4#50#60#80#100#100' }],
    [72, 20, { index: 30 }],
    [93951, 10, { index: 31, singleLimit: '1#20' }],
    [93952, 40, { index: 32, singleLimit: '1#5' }],
    ['3005#20&3006#20', 30, { originalPrice: 100, best: 1, index: -1, singleLimit: '0#1', hide: 1 }],
  ]),
  ...shop(2, 13, [
    [3007, 20],
    [3008, 60],
    [3031, 150, { singleLimit: '1#5' }],
    [3032, 240, { singleLimit: '4#3' }],
    [3044, 180],
    [3045, 45],
    [410, 400, { allLimit: '1#500' }],
    [30004, 300, { singleLimit: '0#10' }],
  ]),
  ...shop(3, 39, [
    [3042, 6],
    [3044, 40, { singleLimit: '1#10' }],
    [3046, 60, { best: 1, singleLimit: '4#7' }],
    [3041, 2],
  ]),
  ...shop(5, 7, [
    [3015, 4],
    [3041, 3, { singleLimit: '1#50' }],
    [3042, 12, { singleLimit: '1#20' }],
    [3045, 30, { buyCondition: '10060', showText: '60级可购买' }],
    [3046, 80, { buyCondition: '10150', showText: '150级可购买', singleLimit: '4#3' }],
    [407, 5],
  ]),
  ...shop(6, 20, [
    [3041, 2],
    [3042, 8, { singleLimit: '1#10' }],
    [3044, 50, { singleLimit: '1#3', buyCondition: '20001' }],
    [3045, 20],
  ]),
  ...shop(12, 1, [
    [3001, 240],
    [3002, 240],
    [3003, 960],
    [3004, 960],
    [3021, 120],
    [3022, 120],
    ['3001#50&3002#50', 20_000],
  ]),
  ...shop(7, 3024353, [
    [3031, 20, { singleLimit: '1#3' }],
    [3032, 35],
    [3045, 6],
  ]),
  ...shop(8, 3022812, [
    [3044, 20, { singleLimit: '1#5' }],
    [3045, 5],
    [3042, 4, { singleLimit: '4#30' }],
    [93403, 8],
    [93406, 12, { singleLimit: '0#20' }],
  ]),
};
