import type { Feature } from '../../features.ts';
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
    1: ActivityPreferenceGifts,
    46: ActivityDirectPurchase,
    88: ActivityMergeStore,
    112: ActivityGratitude,
    136: ActivityPersonalTailor,
    144: ActivityTrolley,
    162: ActivityMiling,
    311: ActivityLuxuryExchange,
    410: ActivityTQGift,
    508: ActivityHelpGift,
    996: ActivitySubsidyGift,
    997: ActivityFreeGift,
    998: ActivityADiscountGift,
    19995: ActivitySMStore,
    119001: ActivityMoonCard,
  },
};
