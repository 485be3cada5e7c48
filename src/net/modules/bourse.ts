// Auctions, cloud trader, black market.
import { bool, list, long, optional, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';
import { item, itemCount } from './items.ts';

/** What is on offer. Prices are whole; times are server seconds. */
export const product = record({
  productId: long,
  itemBean: optional(item),
  /** Which of the item's parameters hold for it. */
  joinType: varint,
  putOnSecStamp: varint,
  /** The highest bid; before the first one what the seller asks at least. */
  curBiddingPrice: varint,
  maxBidder: long,
  maxBidderName: text,
  maxBidderSid: varint,
  bidderList: list(long),
  banPrice: varint,
  buyCostItemId: varint,
  /** Its row of `cm.kfpaima` when all servers share it. */
  bourseSystemCfgId: varint,
  followed: bool,
});
/** `logType` 1: came back unsold. `subType` 1: nothing more to tell, 2 by bids, 3 bought out. */
const deal = record({
  logId: long,
  logType: varint,
  subType: varint,
  itemId: varint,
  count: varint,
  price: varint,
  coin: varint,
  time: varint,
  seller: text,
  buyer: text,
});
const change = record({ type: varint, productInfo: optional(product) });

export const Bourse = module({
  id: 131,
  name: 'BourseModel',
  requests: {
    /** list, career, tier (0 for all) */
    askList: [1, varint, varint, varint],
    /** instance, count, start price, buy-out price, currency, only for the guild */
    sell: [4, long, varint, varint, varint, varint, bool],
    /** product to take back */
    takeDown: [6, long],
    /** product, follow it */
    follow: [10, long, bool],
    /** across servers, product, price */
    bid: [12, bool, long, varint],
    /** product, 1 */
    buyOut: [13, long, varint],
    /** instances */
    sellToTrader: [21, list(long)],
    /** equipment type, page, two filters */
    askBlackMarket: [22, varint, varint, varint, varint],
    /** equipment type, row */
    buyFromBlackMarket: [24, varint, varint],
    closeList: [26],
  },
  replies: {
    131002: record({ type: varint, productList: records(product) }),
    /** `type` 1: it is gone. */
    131003: change,
    131008: record({ records: records(deal), myDealRecordIdList: list(long) }),
    /** The same of an own listing. */
    131015: change,
    /** A bid was topped, and its price came back. */
    131019: record({ itemId: varint, coin: varint, count: varint }),
    /** 1 the guild has something on offer, 2 no longer. */
    131020: varint,
    131023: record({ itemList: records(record({ id: varint, itemId: varint, count: varint, price: varint, left: varint })) }),
    131025: records(itemCount),
  },
});
