// With what the gallery opens the dialogs of the auction house.
import { Long } from '../../src/net/Long.ts';
import { UIType } from '../../src/ui/uiTypes.ts';

const item = (itemId: number, count = 1) => ({ lid: Long.from(9), itemId, count, business: 1, extraType: [], extraValue: [] });
const product = (itemId: number, count = 1) => ({
  productId: Long.from(5),
  itemBean: item(itemId, count),
  joinType: 0,
  putOnSecStamp: Math.floor(Date.now() / 1000),
  curBiddingPrice: 260,
  maxBidder: Long.Zero,
  maxBidderName: '',
  maxBidderSid: 0,
  bidderList: [],
  banPrice: 800,
  buyCostItemId: 2,
  bourseSystemCfgId: 0,
  followed: false,
});
export const opened = {
  [UIType.putOnSale]: [item(3041, 200)],
  [UIType.takeOffSale]: [{ type: 2, info: product(2010401) }],
  [UIType.bid]: [product(2010401), 1],
};
