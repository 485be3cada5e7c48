// Operating activities.
import type { ActivityData } from '../data/ActivityData.ts';
import { GridFactory } from '../data/items/GridFactory.ts';
import { gd } from '../globals.ts';
import { Activity } from '../net/modules/activity.ts';
import { control } from './control.ts';

type Records = { [K in keyof ActivityData]: ActivityData[K] extends Record<number, unknown> ? K : never }[keyof ActivityData];
/** Files a record under its activity, and tells its dot and its page. */
function file(name: Records, record: { activityId: number }, tells: Parameters<ActivityData['sendNotif']>[0] = 'activityGroup'): void {
  (gd.activity[name] as Record<number, unknown>)[record.activityId] = record;
  gd.angler.checkActivityAngler(false);
  gd.activity.sendNotif(tells, record as never);
  gd.angler.sendNotif('dots');
}

export const activityControl = control(Activity, {
  4002: (change) => gd.activity.changeActivity(change),
  4004: (group) => gd.activity.updateActivity(group),
  4005: (change) => gd.activity.changeActivity2(change),
  4006: (reward) => gd.activity.updateActivityFinalReward(reward),
  4007: (charge) => gd.activity.updateWeeklyChargeNum(charge),
  4008: (hunts) => gd.activity.updateHuntGiftNum(hunts),
  4010: (cost) => gd.activity.updateCostYuanbao(cost),
  4012: (days) => gd.activity.updateLogindays(days),
  4013: (rank) => gd.activity.updataRankData(rank),
  4014: (task) => gd.activity.updateTimeLimitTask(task),
  4015: (activities) => gd.activity.updateConditionActivity(activities),
  4016: (activities) => gd.activity.updateType14Info(activities),
  4017: (born) => gd.activity.updateSpecialBoss(born),
  4018: (plan) => gd.activity.setPayTZData(plan),
  4019: (reward) => gd.activity.checkTouZiReward(reward),
  4020(visits) {
    for (const one of visits) if (one) gd.activity.grouptimes[one.id] = one.count;
    gd.activity.sendNotif('activityButtons');
  },
  4021: (boxes) => gd.activity.setQilinBoxState(boxes),
  4023: (gifts) => gd.activity.updateEveryDayGift(gifts),
  4024: (first) => gd.activity.changeSingleLimitInfo(first),
  4026: (reward) => gd.activity.setXyDialRewardInfo(reward),
  4028({ activityId, days }) {
    gd.activity.dailyRebateDays[activityId] = days;
    gd.activity.sendNotif('rebateDays');
  },
  4029({ activityId, suitPowers, shenBingPowers, yupeiLv }) {
    gd.activity.races.suitPowers[activityId] = suitPowers;
    gd.activity.races.ShenBingPowers[activityId] = shenBingPowers;
    gd.activity.races.yupeiLv = yupeiLv;
    gd.activity.sendNotif('raceValue');
  },
  4033: (dial) => file('dialData', dial),
  4034: (wheel) => file('fuliWheelInfo', wheel),
  4036: (refining) => file('lianzhiDic', refining, 'experienceRefinings'),
  4037({ level }) {
    gd.activity.ContractLevel = level;
    gd.angler.sendNotif('dots');
  },
  4039(kills) {
    gd.activity.KillBossInfo = kills;
    gd.activity.sendNotif('activityGroup');
  },
  4040: (discount) => file('aDiscountInfo', discount),
  4041: (recharges) => file('RechargeDoubleInfo', recharges),
  4043({ activityId, taken }) {
    gd.activity.burdenTaken[activityId] = taken;
    gd.activity.sendNotif('burdenTaken');
  },
  4045(won) {
    const reward = won.flatMap((one) => (one ? [GridFactory.createItemGridVo(one.itemId, undefined, one.itemCount)] : []));
    gd.activity.sendNotif('burdenReward', { reward });
  },
  4101: (period) => gd.activity.sendNotif('hallOfFame', period),
  4125: (recharges) => gd.activity.updateOneRecharge(recharges),
  4128: (exchange) => gd.activity.updateLuxuryExcharge(exchange),
  4130: (ark) => gd.activity.setFangzhouInfo(ark),
  4131: (change) => gd.activity.updateFangzhouInfo(change),
  4133: (egg) => gd.activity.updateGoldEgg(egg),
  4134: (eggs) => gd.activity.setGoldEgg(eggs),
  4137: (cart) => gd.activity.updatetrolleyarr(cart),
  4139: (cards) => gd.activity.setMonthCardInfo(cards),
  4143(board) {
    gd.activity.adventure.adventureInfor = board;
    gd.activity.sendNotif('adventureBoard');
    gd.angler.sendNotif('dots');
  },
  4145: (move) => gd.activity.updateAdventure(move),
  4149: (chests) => gd.activity.setMysticalReward(chests),
  4151: (specials) => gd.activity.setSelectSpecialBaoXia(specials),
  4155(naming) {
    gd.activity.naming.qufuGuanmingInfo = naming;
    gd.activity.sendNotif('naming');
    gd.angler.sendNotif('dots');
  },
  4158(ranking) {
    gd.activity.naming.qufuGuanmingMoneyInfoArr = ranking;
    gd.activity.sendNotif('namingRanking');
  },
  4172(recharges) {
    gd.activity.naming.qufuGuanmingMoneyInfo = recharges;
    gd.activity.sendNotif('namingRecharges');
  },
  4179: (result) => gd.activity.sendNotif('huntResult', result),
});
