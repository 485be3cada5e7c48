import type { StoreRow } from '../../../src/tables/shops.ts';
import type { Rows } from '../../tables.ts';

const shop = (sellId: number, goods: readonly (readonly [itemId: string | number, price: number, more?: Partial<StoreRow>])[]) =>
  Object.fromEntries(
    goods.map(([itemId, price, more], i) => {
      const id = sellId * 10 + i + 1;
      return [id, { id, index: i + 1, sellId, itemId, price, moneyType: 2, ...more }];
    }),
  );
/** Gifts that help the whole server, the box of the weekend, and the shop of the feast. */
export const rows: Rows<'store'> = {
  ...shop(961, [
    ['3031#1', 20, { showText: '助力小礼', singleLimit: '1#10', remind: 1 }],
    ['3042#5', 60, { showText: '助力好礼', singleLimit: '1#5', remind: 1 }],
    ['3032#2', 150, { showText: '助力大礼', singleLimit: '1#5', remind: 1 }],
    ['3044#10', 400, { showText: '助力豪礼', singleLimit: '1#2', remind: 1 }],
  ]),
  ...shop(962, [[3032, 48, { originalPrice: 128, singleLimit: '1#10' }]]),
  ...shop(964, [[39051, 88, { originalPrice: 200, singleLimit: '1#3', remind: 1 }]]),
  ...shop(965, [
    ['3031#5&3041#30', 60, { showText: '试炼小礼', originalPrice: 120, singleLimit: '1#3', remind: 1 }],
    ['3042#20&3045#10', 150, { showText: '试炼好礼', originalPrice: 300, singleLimit: '1#2', remind: 1 }],
    ['3044#5&3032#2', 400, { showText: '试炼大礼', originalPrice: 800, singleLimit: '1#1', remind: 1 }],
  ]),
  ...shop(966, [
    ['39051#1', 300, { showText: '宗师礼匣', originalPrice: 600, singleLimit: '0#1', remind: 1 }],
    ['39052#1', 600, { showText: '宗师宝匣', originalPrice: 1200, singleLimit: '0#1', remind: 1 }],
  ]),
  ...shop(963, [
    [3031, 80, { singleLimit: '1#5' }],
    [3032, 48, { singleLimit: '1#3', hide: 1 }],
    [3044, 60, { singleLimit: '1#10', showCondition: '10050' }],
    [3042, 12],
    [3041, 5],
    [3045, 20, { allLimit: '1#500' }],
  ]),
};
