import type { Feature } from '../../features.ts';
import { ShowType } from '../../tables/names/showTypes.ts';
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
    [ShowType.dailyGifts]: ActivityEveryDayGiftNew,
    [ShowType.rebate]: ActivityFanli,
    [ShowType.payInvestment]: ActivityPayTouzi,
    [ShowType.rechargeGoals]: RechargeGoals,
    [ShowType.singleRecharge]: ActivityOneChargeAward,
    [ShowType.rechargeTiers]: Activitycharge3to4,
    [ShowType.investment]: ActivityTouZi,
    [ShowType.rechargeBonus]: ActivityRechargeAdd,
    [ShowType.rechargeGifts]: RechargeGoals,
    [ShowType.dailyOffers]: ActivityEveryDayGift,
    [ShowType.doubleRecharge]: ActivityChargeDouble,
  },
};
