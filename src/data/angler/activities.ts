// Dots of operating activities and of what is bought with money.

import { cm, gd } from '../../globals.ts';
import { ClientKind, gameVars } from '../../host/gameVars.ts';
import type { ActivityRow } from '../../tables/activities.ts';
import { ShowType } from '../../tables/names/showTypes.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { isForSale } from '../offered.ts';
import type { Rule } from './Rule.ts';

const INVESTMENTS = 23;
const HUNT_TOKEN = 1240113;
const TASK = 29;

/** What makes the flag of an activity, by show type, when it is not a goal that can be claimed. */
const FLAGS: Record<number, (row: ActivityRow) => boolean> = {
  [ShowType.dial]: ({ id }) => (gd.activity.dialData[id]?.wheelNum ?? 0) > 0,
  [ShowType.purchases]: () => Object.values(gd.recharge.PurchaseInfo).some((bought) => bought?.state === 1),
  [ShowType.payInvestment]: ({ id }) => gd.activity.checkPayTZHintByAid(id, true),
  /** The dragon-ball hunt has its goals in another activity. */
  [ShowType.ballHunt]: ({ param }) => gd.activity.hasReward(Number(param?.split('|')[0])),
  [ShowType.tokenHunt]: () => gd.bag.getCount(HUNT_TOKEN) > 0,
  [ShowType.ownRecycling]: ({ id }) => id === 418 && gd.activity.hasReward(id),
  [ShowType.suitRecycling]: ({ id }) => id === 421 && gd.activity.hasReward(id),
  [ShowType.limitedShop]: (row) => gd.activity.checkStoreAngler(row),
  [ShowType.luckyDial]: ({ id }) => (gd.activity.fuliWheelInfo[id]?.canDrawCount ?? 0) > 0,
};
function flagOf(row: ActivityRow): number {
  if (!ActivityTimeUtil.checkActivityState(row, false)) return 0;
  const own = FLAGS[row.showType];
  if (row.group === INVESTMENTS && (!own || row.showType === ShowType.payInvestment))
    return Number(gd.activity.checkTouziHintByAid(row.id, INVESTMENTS));
  return Number(own ? own(row) : gd.activity.hasReward(row.id));
}
/** The flags of each activity that the server has told of, and for each group 1 when one of them is lit, else 2. */
export const checkActivityAngler: Rule = {
  keeps: ['activity_groups', 'activity_groups_hint'],
  onlyChanges: true,
  find(filter) {
    const activity_groups = { ...gd.angler.activity_groups };
    const activity_groups_hint = { ...gd.angler.activity_groups_hint };
    for (const [key, activities] of Object.entries(gd.activity.activitygroups)) {
      const group = Number(key);
      if (filter && filter !== group) continue;
      // What has left the group has no dot any more.
      const flags: Record<number, number> = {};
      for (const id of Object.keys(activities ?? {}).map(Number)) {
        const row = cm.activitys[id];
        if (row) flags[id] = flagOf(row);
        else console.warn(`活动id为${id}有问题`);
      }
      activity_groups[group] = flags;
      activity_groups_hint[group] = Object.values(flags).includes(1) ? 1 : 2;
    }
    return { activity_groups, activity_groups_hint };
  },
};
export const checkTimeLimitTask: Rule = {
  keeps: ['timelimit_task'],
  find() {
    const [row, task] = [cm.activitys[TASK], gd.activity.timelimits[TASK]];
    if (!row || !task) return {};
    // Goals of later stages aren't offered yet.
    const goals = gd.activity.activitygroups[row.group]?.[TASK]?.goalBean ?? [];
    const waits = task.state === 1 || goals.some((goal) => goal?.goalType === task.goalType && goal.rewardState === 1);
    const lit = waits && ActivityTimeUtil.checkActivityState(row, false);
    return { timelimit_task: { [TASK]: Number(lit) } };
  },
};
export const checkFirstCharge: Rule = {
  keeps: ['first_charge'],
  find: () => ({ first_charge: Number([1, 2, 3].some((day) => gd.recharge.firstGift(day) === 1)) }),
};
export const checkFirstzhigou: Rule = {
  keeps: ['first_zhigou'],
  find() {
    const offers = Object.values(cm.purchase[gd.recharge.firstPurchases().id] ?? {});
    const waits = offers.some((offer) => offer && gd.recharge.PurchaseInfo[offer.id]?.hasDrawCount === 0);
    return { first_zhigou: Number(waits) };
  },
};
export const checkMonthCardHint: Rule = {
  keeps: ['MonthCardHint'],
  find: () => ({
    MonthCardHint: Object.values(gd.activity.MonthCardDic).some((card) => !!card && card.expiredTime > 0 && !card.isDailyReward),
  }),
};
export const checkmysticalHint: Rule = {
  keeps: ['mysticalcheck'],
  find() {
    const row = Object.values(cm.activitys).find((one) => one?.showType === ShowType.casket && ActivityTimeUtil.checkActivityState(one));
    return { mysticalcheck: !!row?.param && !isForSale(row.param) && Logic.checkCostItems(row.param) };
  },
};
export const checkAllSerHelpHint: Rule = {
  keeps: ['allSerHelpHint'],
  gate: [UIType.militaryRank, 5],
  find: () => ({
    allSerHelpHint:
      gd.activity.help.isFirstOpenAllserhelp || !!gd.activity.help.allSerHelpInfo?.rewards.some((reward) => reward?.rewardState === 1),
  }),
};
export const checkDailyCharge: Rule = { keeps: ['day_pay'], find: () => ({ day_pay: Number(gd.activity.dayGiftWaits()) }) };
/** Signing in and its rewards are for the desktop's own client. */
export const checkFuliQDAngler: Rule = {
  keeps: ['fuli_qiandao'],
  onlyChanges: true,
  find() {
    const waits = gd.fuli.signable > 0 || gd.fuli.checkLeiji();
    return { fuli_qiandao: Number(gameVars.client === ClientKind.desktopShell && waits) };
  },
};
/** Rewards for pieces that were recycled or got first: one for all, arms, suits, the player's own. */
const hasReward = (id: number): number => Number(gd.activity.hasReward(id));
export const checkActivitySingle: Rule = { keeps: ['activitySingleArmHint'], find: () => ({ activitySingleArmHint: hasReward(419) }) };
export const checkActivityRecycle: Rule = {
  keeps: ['activityArmRecycleHint', 'activitySuitRecycleHint', 'activityGeRenArmRecycleHint'],
  find: () => ({
    activityArmRecycleHint: hasReward(420),
    activitySuitRecycleHint: hasReward(421),
    activityGeRenArmRecycleHint: hasReward(418),
  }),
};
const LUXURY_WEEK = 21;
export const checkSevenDayLuxury: Rule = {
  keeps: ['sevenDayLuxury'],
  find: () => ({
    sevenDayLuxury: Number(Object.values(cm.activitys).some((row) => row?.showType === ShowType.sevenDayGifts && hasReward(row.id))),
  }),
};
export const checkSevenAngler: Rule = {
  keeps: ['sevenAngler'],
  find() {
    const waits = Object.keys(gd.activity.activitygroups[LUXURY_WEEK] ?? {}).some((id) => hasReward(Number(id)));
    return { sevenAngler: Number(waits) };
  },
};
