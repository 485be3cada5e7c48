// Shops.
import { optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

const counts = record({
  storeId: varint,
  dayBuyNum: varint,
  weekBuyNum: varint,
  lifeBuyNum: varint,
  serverDayBuyNum: varint,
  serverLifeBuyNum: varint,
  buyState: varint,
  isDiscount: varint,
});
const bargain = record({ storeId: varint, price: varint });

export const Store = module({
  id: 16,
  name: 'StoreModel',
  requests: {
    /** row, count, 0 */
    buy: [1, varint, varint, varint],
    /** shop */
    ask: [2, varint],
    /** row */
    askOffer: [5, varint],
    /** 0 free or 1 paid, shop */
    refresh: [7, varint, varint],
    askRefreshes: [15],
  },
  replies: {
    16003: record({ state: varint, nextFreshTime: varint, storeClassId: varint, storeInfo: records(counts) }),
    16004: optional(counts),
    16006: record({ storeId: varint, maxCount: varint, dayCount: varint }),
    16010: optional(bargain),
    16012: records(bargain),
    16014: record({ hasRefreshTimes: varint, refreshTimesLimit: varint }),
  },
});
