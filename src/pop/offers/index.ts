import type { Feature } from '../../features.ts';
import { Activity1YuanGift } from './Activity1YuanGift.ts';
import { ActivityLimitSur } from './ActivityLimitSur.ts';
import { ActivityRechargeRewardPop, ActivitySevenDayLuxury, ActivitySuperGift } from './recharges.ts';

export const feature: Feature = {
  windows: {
    558: ActivityRechargeRewardPop,
    592: ActivitySuperGift,
    614: ActivitySevenDayLuxury,
    641: ActivityLimitSur,
    654: Activity1YuanGift,
  },
};
