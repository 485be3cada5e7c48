import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Activity1YuanGift } from './Activity1YuanGift.ts';
import { ActivityLimitSur } from './ActivityLimitSur.ts';
import { ActivityRechargeRewardPop, ActivitySevenDayLuxury, ActivitySuperGift } from './recharges.ts';

export const feature: Feature = {
  windows: {
    [UIType.rechargeRewards]: ActivityRechargeRewardPop,
    [UIType.superGifts]: ActivitySuperGift,
    [UIType.sevenDayGifts]: ActivitySevenDayLuxury,
    [UIType.limitedGifts]: ActivityLimitSur,
    [UIType.oneYuanGift]: Activity1YuanGift,
  },
};
