// Rewards for payments.
import { record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Recharge = module({
  id: 39,
  name: 'RechargeModel',
  requests: {
    /** day */
    claimFirstCharge: [2, varint],
    /** row */
    claimGift: [5, varint],
    /** purchase */
    claimPurchase: [10, varint],
    /** pack */
    claimVipPack: [12, varint],
    /** pack, slot, choice */
    choosePack: [16, varint, varint, varint],
    /** pack */
    claimTailoredPack: [18, varint],
    /** row */
    payByVoucher: [24, varint],
  },
  replies: {
    /** The first charge: 1 once something was paid, its day, and a bit for each day that was claimed. */
    39003: record({ firstChargeState: varint, day: varint, firstTotalGetBol: varint }),
    /** Gifts for today's recharges, by their sequence: `state` 1 to be claimed, 2 claimed. */
    39006: records(record({ sequence: varint, state: varint })),
    /** What the account has paid: in all, and today in hundredths; `offerEnds` is the end of the first purchase's offer in server seconds. */
    39001: record({ allChargeState: varint, RechargeCnt: varint, dayTotalRecharge: varint, offerEnds: varint }),
    /** Packs of the VIP welfare by their recharge: `state` 1 while one is to be claimed. */
    39013: records(record({ cfgId: varint, state: varint, hasBuyTimes: varint })),
    /** Packs that the player puts together: the choice for each slot, 0 for none; `state` 1 while one was paid and not claimed. */
    39017: records(record({ packId: varint, itemIndex1: varint, itemIndex2: varint, itemIndex3: varint, state: varint, count: varint })),
    /** Offers that were bought: `state` 1 while something of them is to be drawn. */
    39011: records(record({ cfgId: varint, count: varint, state: varint, hasDrawCount: varint })),
  },
});
