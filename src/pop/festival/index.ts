import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ActivityPersonalTailor } from './ActivityPersonalTailor.ts';
import { ActivityReduceBurden } from './ActivityReduceBurden.ts';
import { ActivitySMStore } from './ActivitySMStore.ts';
import { ActivityTrolley } from './ActivityTrolley.ts';
import { ActivityVOSK } from './ActivityVOSK.ts';
import { ActivityWeekenMaster } from './ActivityWeekenMaster.ts';
import { ActivityPreferenceGifts, ActivityTQGift } from './gifts.ts';
import { ActivityPayTouzi, ActivityTouZi } from './investments.ts';
import { ActivityQufuGuanming, ActivityQufuGuanmingAlert, ActivityQufuGuanmingDialog, ActivityQufuGuanmingOld } from './naming.ts';
import { ActivityRechargeAdd, ActivitySubsidyGift } from './recharges.ts';
import { ActivityFirstKill3, ActivityRecycle, ActivityRecycleArm } from './trophies.ts';

export const feature: Feature = {
  windows: { [UIType.sponsorship]: ActivityQufuGuanmingDialog, [UIType.sponsorRanking]: ActivityQufuGuanmingAlert },
  pages: {
    1: ActivityPreferenceGifts,
    18: ActivityQufuGuanmingOld,
    19: ActivityQufuGuanming,
    23: ActivityVOSK,
    136: ActivityPersonalTailor,
    137: ActivityPayTouzi,
    142: ActivityFirstKill3,
    144: ActivityTrolley,
    410: ActivityTQGift,
    418: ActivityRecycleArm,
    419: ActivityRecycle,
    420: ActivityRecycleArm,
    501: ActivityTouZi,
    996: ActivitySubsidyGift,
    1701: ActivityRechargeAdd,
    9999: ActivityWeekenMaster,
    19995: ActivitySMStore,
    101001: ActivityReduceBurden,
  },
};
