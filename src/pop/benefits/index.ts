import type { Feature } from '../../features.ts';
import { ActivityAllSerHelp } from './ActivityAllSerHelp.ts';
import { ActivityExpRefining } from './ActivityExpRefining.ts';
import { ActivityGoldEgg } from './ActivityGoldEgg.ts';
import { ActivityMidAutumn } from './ActivityMidAutumn.ts';
import { ActivityMoonCard } from './ActivityMoonCard.ts';
import { ActivityAnimalContract, ActivityCrown } from './announcements.ts';
import { ActivityADiscountGift, ActivityFreeGift, ActivityHelpGift } from './bundles.ts';
import { ActivityEveryDayGift, ActivityEveryDayGiftNew, ActivityFanli } from './daily.ts';
import { ActivityDial, ActivityLuckDial } from './dials.ts';
import { ActivityGradePunching, ActivityGradePunchingLong } from './gradeRace.ts';
import { ActivityLoginAward, ActivityLoginAwardNew } from './loginAwards.ts';
import { ActivityDirectPurchase, ActivityMiling } from './purchases.ts';
import { ActivityChargeAward, ActivityChargeDouble, Activitycharge3to4, ActivityOneChargeAward } from './recharges.ts';
import { ActivityGratitude, ActivityLuxuryExchange, ActivityMergeStore } from './trades.ts';

export const feature: Feature = {
  pages: {
    3: ActivityGradePunching,
    21: ActivityEveryDayGiftNew,
    25: ActivityExpRefining,
    27: ActivityGradePunchingLong,
    34: ActivityFanli,
    44: ActivityAllSerHelp,
    45: ActivityDial,
    46: ActivityDirectPurchase,
    88: ActivityMergeStore,
    112: ActivityGratitude,
    161: ActivityChargeAward,
    162: ActivityMiling,
    171: ActivityOneChargeAward,
    220: Activitycharge3to4,
    311: ActivityLuxuryExchange,
    422: ActivityAnimalContract,
    508: ActivityHelpGift,
    717: ActivityCrown,
    997: ActivityFreeGift,
    998: ActivityADiscountGift,
    19824: ActivityLoginAward,
    19828: ActivityLoginAwardNew,
    19834: ActivityMidAutumn,
    21000: ActivityEveryDayGift,
    100003: ActivityChargeDouble,
    100004: ActivityLuckDial,
    100005: ActivityGoldEgg,
    119001: ActivityMoonCard,
  },
};
