import { expect, test } from 'vitest';
import { Data } from '../../test/data.ts';
import { Store } from '../net/modules/store.ts';
import type { StoreRow } from '../tables/shops.ts';
import { priceOf } from '../utils/rules/prices.ts';

const row = (more: Partial<StoreRow>): StoreRow => ({ id: 1, index: 0, sellId: 1, itemId: 3, moneyType: 2, price: 10, ...more });

test.each([
  ['one price', {}, 3, 5, 30],
  ['a list of prices; the last one stays', { price: '10#20#40' }, 2, 1, 60],
  ['beyond the list', { price: '10#20#40' }, 1, 5, 40],
  ['shares of the price by purchase', { price: 100, singleLimit: '5#5#50#60#70#80#90' }, 2, 0, 110],
  ['the last share when all are bought', { price: 100, singleLimit: '5#3#50#60#70#80#90' }, 1, 3, 90],
])('%s', (_what, more, count, bought, expected) => {
  expect(priceOf(row(more), count, bought)).toBe(expected);
});

test('limits go by their period, and a row that wants it asks before it is bought, with the bargained price', () => {
  const rows = {
    1: row({ singleLimit: '1#3', remind: 1 }),
    2: row({ id: 2, singleLimit: '4#3', price: '10#20#40' }),
    3: row({ id: 3, singleLimit: '0#3', allLimit: '1#100' }),
    4: row({ id: 4 }),
  };
  const data = new Data({ store: rows, item: {} });
  const { store } = data.gd;
  const counts = { dayBuyNum: 1, weekBuyNum: 2, lifeBuyNum: 9, serverDayBuyNum: 40 };
  data.receive(Store, 16003, { storeClassId: 1, storeInfo: [1, 2, 3].map((storeId) => ({ storeId, ...counts })) });
  expect(Object.values(rows).map((one) => store.getLimitCount(one))).toEqual([2, 1, 0, -1]);
  expect([store.getAllLimitCount(rows[3]), store.getAllLimitCount(rows[4])]).toEqual([60, -1]);
  expect([store.getStoreItemPrice(rows[2]), store.getStoreItemPrice(undefined)]).toEqual([20, 0]);

  data.receive(Store, 16010, { storeId: 1, price: 7 });
  expect([store.getStoreItemPrice(rows[1]), store.getTotal(rows[1], 3)]).toEqual([7, 21]);
  data.answer = 'CANCEL';
  store.commonBuy(rows[1], 3);
  expect([data.questions, data.sent]).toEqual([[87], []]);
  data.answer = 'AGREE_SELECT';
  store.commonBuy(rows[1], 3);
  store.commonBuy(rows[1], 2);
  expect(data.questions).toEqual([87, 87]);
  expect(data.sent).toEqual([
    ['StoreModel.buy', 1, 3, 0],
    ['StoreModel.buy', 1, 2, 0],
  ]);
});
