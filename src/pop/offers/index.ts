import type { Feature } from '../../features.ts';
import { ShowType } from '../../tables/names/showTypes.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Activity1YuanGift } from './Activity1YuanGift.ts';
import { ActivityMoonCard } from './ActivityMoonCard.ts';
import { ActivityPersonalTailor } from './ActivityPersonalTailor.ts';
import { ActivitySMStore } from './ActivitySMStore.ts';
import { ActivityTrolley } from './ActivityTrolley.ts';
import { ActivityADiscountGift, ActivityFreeGift, ActivityHelpGift, ActivitySubsidyGift } from './bundles.ts';
import { ActivityPreferenceGifts, ActivityTQGift } from './gifts.ts';
import { ActivityDirectPurchase, ActivityMiling } from './purchases.ts';
import { ActivityGratitude, ActivityLuxuryExchange, ActivityMergeStore } from './trades.ts';

/** Gifts and shops. */
export const feature: Feature = {
  windows: { [UIType.oneYuanGift]: Activity1YuanGift },
  pages: {
    [ShowType.shopGifts]: ActivityPreferenceGifts,
    [ShowType.purchases]: ActivityDirectPurchase,
    [ShowType.festivalShop]: ActivityMergeStore,
    [ShowType.gratitude]: ActivityGratitude,
    [ShowType.tailoredGifts]: ActivityPersonalTailor,
    [ShowType.trolley]: ActivityTrolley,
    [ShowType.secretOrder]: ActivityMiling,
    [ShowType.luxuryExchange]: ActivityLuxuryExchange,
    [ShowType.privilegeGifts]: ActivityTQGift,
    [ShowType.helpGifts]: ActivityHelpGift,
    [ShowType.subsidyGift]: ActivitySubsidyGift,
    [ShowType.freeGift]: ActivityFreeGift,
    [ShowType.discountGift]: ActivityADiscountGift,
    [ShowType.mysteryShop]: ActivitySMStore,
    [ShowType.cards]: ActivityMoonCard,
  },
};
