import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ActivityGoals } from '../activity/ActivityGoals.ts';
import { ActivityLimitSur } from './ActivityLimitSur.ts';
import { ActivityEveryDayGift, ActivityEveryDayGiftNew, ActivityFanli } from './daily.ts';
import { ActivityPayTouzi, ActivityTouZi } from './investments.ts';
import { ActivityRechargeRewardPop, ActivitySevenDayLuxury, ActivitySuperGift } from './lasting.ts';
import { ActivityChargeDouble, Activitycharge3to4, ActivityOneChargeAward, ActivityRechargeAdd } from './rewards.ts';

/** Goals that one reaches by recharging. */
class RechargeGoals extends ActivityGoals {
  static readonly traits = { sells: true } as const;
}

/** What recharging earns. */
export const feature: Feature = {
  windows: {
    [UIType.rechargeRewards]: ActivityRechargeRewardPop,
    [UIType.superGifts]: ActivitySuperGift,
    [UIType.sevenDayGifts]: ActivitySevenDayLuxury,
    [UIType.limitedGifts]: ActivityLimitSur,
  },
  pages: {
    21: ActivityEveryDayGiftNew,
    34: ActivityFanli,
    137: ActivityPayTouzi,
    161: RechargeGoals,
    171: ActivityOneChargeAward,
    220: Activitycharge3to4,
    501: ActivityTouZi,
    1701: ActivityRechargeAdd,
    1702: RechargeGoals,
    21000: ActivityEveryDayGift,
    100003: ActivityChargeDouble,
  },
};
