// Operating activities: groups of them with their goals, tasks with a time limit, investments and the special boss.
import { assign } from '../engine/assign.ts';
import { clock, cm, gameEventCenter, gd, net, uim } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Activity } from '../net/modules/activity.ts';
import { Capability } from '../shell/Capability.ts';
import type { ActivityGoalRow, ActivityRow } from '../tables/activities.ts';
import { GlobalId } from '../tables/names/global.ts';
import { ShowType } from '../tables/names/showTypes.ts';
import { tellNews } from '../ui/news.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { ActivityTimeUtil } from '../utils/ActivityTimeUtil.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import { ActivityEvents } from './ActivityEvents.ts';
import { isForSale, isOffered } from './offered.ts';
import { SettingId } from './settings.ts';

type Message<Id extends keyof typeof Activity.replies> = Payload<typeof Activity, Id>;
export type ActivityBean = NonNullable<Message<4004>['activityList'][number]>;
export type GoalBean = NonNullable<ActivityBean['goalBean'][number]>;
/** A goal's `rewardState`. */
export const Reward = { unmet: 0, ready: 1, claimed: 2 } as const;

const TASK = 29;
const TASK_BUTTON = 20;
/** Pieces that are bought back, one by one. */
const SINGLE_PIECES = 419;
const SPECIAL_HUNT = 168;
/** Which group's dots may have changed: the hunt for dragon balls stands in another one than its goals, so then all. */
const dotsOf = (group: number, isHunt: boolean): number => (isHunt ? 0 : group);
const DRAGON_SUIT = 125;
/** The hall of fame asks for itself; the last group is that of tabs in other windows. */
const HALL_OF_FAME = 94;
export const INJECTED = 999;
/** The weekend's master counts hunts. */
const LOOK = 10_000;
/** Of a button: it glows until its window was visited. */
const FIRST_VISIT = 2;
/** Of the investments, by show type: how many goods the shop shows on phones and on desktops. */
const PAGE_SIZES: Record<number, readonly [number, number]> = { 501: [102, 62], 121201: [170, 997] };

const now = () => DateUtil.serverNow() / 1000;
const runs = (row: ActivityRow | undefined): row is ActivityRow => !!row && ActivityTimeUtil.checkActivityState(row);
const allRows = () => Object.values(cm.activitys).filter((row) => !!row);

/** So many hunts of a weekend are asked for, and the title that they bring. */
export const weekendGoal = (): number[] => splitNum(String(cm.global[GlobalId.weekendMaster]?.value ?? ''), '#');

export class ActivityData extends ActivityEvents {
  activitygroups: Record<number, Record<number, ActivityBean | undefined> | undefined> = {};
  /** States of final rewards, and other single numbers, by activity. */
  activityfinal: Record<number, number> = {};
  weeklyTotalCharges: Record<number, number> = {};
  xunbaoTimes: Record<number, number> = {};
  yuanbaoNum: Record<number, number> = {};
  loginDays: Record<number, number> = {};
  myRankdata: Record<number, number> = {};
  timelimits: Record<number, Message<4014> | undefined> = {};
  /** Opened by a condition, by the server's key, and announced to all, by activity; their ends in server seconds. */
  conditionActivity: Record<number, { activityId: number; endTime: number } | undefined> = {};
  /** Its button goes by itself. */
  private taskEnd = 0;
  activityType14: Record<number, number | undefined> = {};
  /** Pay investments, and those of them that were bought, in that order. */
  payTZData: Record<number, Message<4018> | undefined> = {};
  payTZHasBought: number[] = [];
  payTZHint = true;
  /** Completing a personal boss at once asks first. */
  PerbossTips = true;
  /** The window of the first days' rush has opened by itself in this run. */
  xsjxShow = false;
  /** By show type and activity. */
  touZiRewardFlag: Record<number, Record<number, number> | undefined> = {};
  /** How often the window behind an activity button was visited. */
  grouptimes: Record<number, number> = {};
  specialActivityBossBornTime = 0;
  specialActivityBossEndTime = 0;
  specialActivityBossTimer = 0;

  updateActivity(group: Message<4004>): void {
    const activities = group.activityList.filter((one) => !!one);
    this.activitygroups[group.groupId] = Object.fromEntries(activities.map((one) => [one.activityId, one]));
    const has = (id: number) => activities.some(({ activityId }) => activityId === id);
    // Some are on offer only once their dots are known.
    gd.angler.checkActivityAngler(true, dotsOf(group.groupId, has(SPECIAL_HUNT)));
    gd.angler.checkAllAngler();
    this.sendNotif('activityGroup', group);
    if (has(TASK)) {
      gd.angler.checkTimeLimitTask();
      this.checkLimitShowAlert(true);
      this.checkLimitShowAlert();
      gameEventCenter.dispatcher(8, TASK_BUTTON);
    }
    if (has(SPECIAL_HUNT)) this.sendNotif('specialHunts');
  }
  /** One goal can be claimed, or was. */
  changeActivity(change: Message<4002>): void {
    const { leftCount, state } = change;
    this.changeGoal(change, { leftCount, rewardState: state });
    this.sendNotif('activityGoal', change);
  }
  /** One goal came nearer. */
  changeActivity2(change: Message<4005>): void {
    const { group, now, total, state } = change;
    if (!this.activitygroups[group]) return;
    this.changeGoal(change, { now, total, rewardState: state });
    this.sendNotif('goalProgress', change);
  }
  private changeGoal(
    { group, activityId, goal, type }: { group: number; activityId: number; goal: number; type: number },
    change: Partial<GoalBean>,
  ): void {
    const bean = this.activitygroups[group]?.[activityId]?.goalBean.find((one) => one?.goal === goal && one.goalType === type);
    if (bean) assign(bean, change);
    gd.angler.checkAllAngler();
    if (activityId === SINGLE_PIECES) this.sendNotif('firstPiecesClaimable');
    if (activityId === TASK) gd.angler.checkTimeLimitTask();
    if (bean) gd.angler.checkActivityAngler(true, dotsOf(group, activityId === SPECIAL_HUNT));
  }
  getActivityBean(activityId: number, goal: number, goalType: number): GoalBean | undefined {
    const beans = this.activitygroups[cm.activitys[activityId]?.group ?? 0]?.[activityId]?.goalBean;
    return beans?.find((one) => one?.goal === goal && one.goalType === goalType);
  }
  getActivityGoal(activityId: number, goalType: number, goal: number): ActivityGoalRow | undefined {
    return cm.activitygoals[activityId]?.find((row) => row.goal === goal && row.type === goalType);
  }
  /** 1 to 7. */
  getCurDayBySevenOpenTime(row: ActivityRow): number {
    return Math.max(1, Math.min(7, ActivityTimeUtil.dayOf(row)));
  }
  checkMasterHint(): boolean {
    return this.hasReward(Logic.getMasterid() ?? 0);
  }
  /** Something waits to be claimed and not bought, unless all that there was of it is gone. */
  hasReward(activityId: number): boolean {
    const beans = this.activitygroups[cm.activitys[activityId]?.group ?? 0]?.[activityId]?.goalBean ?? [];
    return beans.some((bean) => {
      if (bean?.rewardState !== Reward.ready) return false;
      const { count, cost } = this.getActivityGoal(activityId, bean.goalType, bean.goal) ?? {};
      return (!count || bean.leftCount > 0) && !isForSale(cost);
    });
  }
  /** Whether goals are left that were not claimed; those that the server has not told of count as claimed. */
  hasOpenGoals(activityId: number): boolean {
    const states = (cm.activitygoals[activityId] ?? []).map(({ goal, type }) => this.getActivityBean(activityId, goal, type)?.rewardState);
    return states.some((state) => state !== undefined && state < Reward.claimed);
  }

  updateActivityFinalReward({ activityId, state }: Message<4006>): void {
    this.activityfinal[activityId] = state;
    this.sendNotif('finalRewards');
  }
  updateWeeklyChargeNum(charge: Message<4007>): void {
    this.weeklyTotalCharges[charge.activityId] = charge.totalNum;
    this.sendNotif('weekRecharge', charge);
  }
  updateHuntGiftNum(hunts: Message<4008>): void {
    this.xunbaoTimes[hunts.activityId] = hunts.num;
    if (cm.activitys[hunts.activityId]?.showType === ShowType.weekendMaster) this.xunbaoCount = hunts.num;
    this.sendNotif('activityHunts', hunts);
  }
  /** Of the weekend's hunts for treasure. */
  weekendState(id: number): number {
    if (this.activityfinal[id] === Reward.claimed) return Reward.claimed;
    return this.xunbaoCount >= (weekendGoal()[0] ?? 0) ? Reward.ready : Reward.unmet;
  }
  updateCostYuanbao(cost: Message<4010>): void {
    this.yuanbaoNum[cost.activityId] = cost.num;
    this.sendNotif('currencySpent', cost);
  }
  updateLogindays(days: Message<4012>): void {
    this.loginDays[days.activityId] = days.num;
    this.sendNotif('loginDays', days);
  }
  updataRankData(rank: Message<4013>): void {
    this.myRankdata[rank.activityId] = rank.rankParam;
    this.sendNotif('raceValue', rank);
  }

  updateTimeLimitTask(task: Message<4014>): void {
    this.timelimits[task.activityId] = task;
    gd.angler.checkAllAngler();
    gd.angler.checkTimeLimitTask();
    this.sendNotif('timedTask', task);
    clock.clear(this.taskEnd);
    const left = (this.timelimits[TASK]?.time ?? 0) - now();
    // Its last second still counts.
    const over = () => {
      this.checkLimitShowAlert(true);
      this.sendNotif('activityButtons');
    };
    this.taskEnd = left > 0 ? clock.after((left + 2) * 1000, over) : 0;
    this.checkLimitShowAlert(true);
    this.checkLimitShowAlert();
  }
  /** Whether there is still something to do or to claim; its own time may be over before the activity's. */
  checkTimeLimitOver(activityId: number, _flag = false): boolean {
    if (!runs(cm.activitys[activityId])) return false;
    const task = this.timelimits[activityId];
    if (task && Math.ceil((this.timelimits[TASK]?.time ?? 0) - now()) < 0) return false;
    return this.hasUnclaimed(activityId) || (!!task && task.state !== Reward.claimed);
  }
  checksingleTimeLimitOver(activityId: number): boolean {
    return runs(cm.activitys[activityId]) && (this.hasUnclaimed(activityId) || this.activityfinal[activityId] === Reward.ready);
  }
  private hasUnclaimed(activityId: number): boolean {
    const beans = this.activitygroups[cm.activitys[activityId]?.group ?? 0]?.[activityId]?.goalBean ?? [];
    return beans.some((bean) => bean && bean.rewardState !== Reward.claimed);
  }
  /** The dragon suit of that kind was claimed, or is not offered. */
  checkLongzhuangOver(activityId: number, goalType: number): boolean {
    if (activityId !== DRAGON_SUIT || !runs(cm.activitys[activityId])) return true;
    const bean = this.getActivityBean(activityId, 0, goalType);
    return !bean || bean.rewardState === Reward.claimed;
  }
  checkLongzhunagShowAlert(flag = false): void {
    if (flag && this.checkLongzhuangOver(DRAGON_SUIT, 4)) gameEventCenter.dispatcher(8);
  }
  /** Whether the button of the time-limited task still leads to something. */
  checkTimeAndLongzhuang(): boolean {
    return this.checkTimeLimitOver(TASK) || !this.checkLongzhuangOver(DRAGON_SUIT, 4);
  }
  /** The task announces itself once a stage; its windows close when all is over. */
  checkLimitShowAlert(onlyClose = false): void {
    const button = cm.activebuttons[TASK_BUTTON];
    if (!button || !Logic.checkCondition(button.showCondition)) return;
    if (onlyClose) {
      if (this.checkTimeAndLongzhuang()) return;
      uim.hide(UIType.stageAlert);
      uim.hide(UIType.timedTasks);
      gameEventCenter.dispatcher(7, TASK_BUTTON);
      return;
    }
    const task = this.timelimits[TASK];
    if (!task || !this.activitygroups[cm.activitys[TASK]?.group ?? 0] || !this.checkTimeLimitOver(TASK)) return;
    const shown = gd.player.settingDic[SettingId.announcedGoal];
    if (Number(shown?.value ?? 0) >= task.goalType || !uim.has(UIType.stageAlert) || !uim.has(UIType.timedTasks)) return;
    tellNews(() => (this.checkTimeLimitOver(TASK) ? uim.show(UIType.stageAlert, new UIData(TASK, 1)) : null));
    net.RoleModel.ins().keepSetting(SettingId.announcedGoal, false, false, task.goalType, -1);
  }

  updateConditionActivity(activities: Message<4015>): void {
    for (const [key, one] of activities.entries()) {
      if (!one) continue;
      this.conditionActivity[key] = one;
      const group = cm.activitys[one.activityId]?.group;
      if (one.activityId === 550 && group !== undefined) net.ActivityModel.ins().askGroup(group);
    }
  }
  /** Activities announced together: those that still run are asked for. */
  updateType14Info(activities: Message<4016>): void {
    const groups = new Set<number>();
    for (const one of activities) {
      const row = cm.activitys[one?.activityId ?? 0];
      if (!one || !row) continue;
      this.activityType14[row.id] = one.endTime;
      if (one.endTime > now()) groups.add(row.group);
      askStore(row, [1, 508]);
      clock.after(Math.max(0, one.endTime * 1000 - DateUtil.serverNow()) + 1, () => this.sendNotif('activityEnds'));
    }
    for (const group of groups) net.ActivityModel.ins().askGroup(group);
    if (groups.size) this.sendNotif('activityEnds');
  }
  /** Periods of the hall of fame follow each other, each as long as the one before. */
  turnHall(): void {
    const hall = allRows().find(({ showType }) => showType === ShowType.hallOfFame);
    const { fixStartTime = 0, fixOverTime = 0, param } = hall ?? {};
    if (!hall || !fixOverTime || fixOverTime > now()) return;
    const [kind = 0, more = 0, period = 0] = splitNum(param, '#');
    assign(hall, { param: `${kind}#${more}#${period + 1}`, fixStartTime: fixOverTime, fixOverTime: 2 * fixOverTime - fixStartTime });
  }
  /** Once when the main screen stands: shops and groups of whatever runs. */
  checkReqActivityData(): void {
    net.StoreModel.ins().ask(55);
    const running = allRows().filter(runs);
    for (const row of running) askStore(row, STORES);
    const groups = new Set(running.map(({ group }) => group));
    groups.delete(HALL_OF_FAME);
    groups.delete(INJECTED);
    for (const group of groups) net.ActivityModel.ins().askGroup(group);
    net.ActivityModel.ins().askGroup(INJECTED);
  }

  /** A window is open: buttons that glow until the first visit don't any more. */
  visit(uiType: number, group: number): void {
    const leads = Object.values(cm.activebuttons).filter((row) => {
      const [window, to = group] = splitNum(row?.data, '#');
      return row?.effect === FIRST_VISIT && window === uiType && to === group && !this.grouptimes[row.id];
    });
    for (const row of leads) if (row) this.grouptimes[row.id] = 1;
    if (leads.length) this.sendNotif('activityButtons');
  }
  checkActivityGroupOpen(group: number): boolean {
    return allRows().some((row) => {
      if (row.group !== group || !isOffered(row)) return false;
      if (row.showType === ShowType.longRace) return this.checkLianzhi(row);
      return row.showType !== ShowType.investment || !this.checkFinshTouzi(row.id, 23);
    });
  }
  /** Rebate and cumulative recharge of the first group: the first that has something left, else the last. */
  getfanliAct(): ActivityRow | undefined {
    return this.firstOpen(ShowType.dailyRebate);
  }
  getLeichongAct(): ActivityRow | undefined {
    return this.firstOpen(ShowType.totalRecharge);
  }
  private firstOpen(showType: number): ActivityRow | undefined {
    const rows = this.rowsOf(1).filter((row) => row.showType === showType);
    return rows.find(({ id }) => this.hasOpenGoals(id)) ?? rows.at(-1);
  }
  /** The activities of a group that the server has told of. */
  private rowsOf(group: number): ActivityRow[] {
    return Object.keys(this.activitygroups[group] ?? {}).flatMap((id) => cm.activitys[id] ?? []);
  }
  lcRechargeRewardHint(): boolean {
    if (this.dayGiftWaits()) return true;
    return this.rowsOf(1).some(
      (row) =>
        (row.showType === ShowType.dailyRebate || row.showType === ShowType.totalRecharge) &&
        isOffered(row) &&
        !!this.activitygroups[1]?.[row.id]?.goalBean.some((bean) => bean?.rewardState === Reward.ready),
    );
  }

  /** An experience refining is left for today. */
  checkLianzhi({ id }: ActivityRow): boolean {
    return (this.lianzhiDic[id]?.times ?? 1) <= this.maxLianzhiNum;
  }
  /** All of its rewards are claimed. */
  RechargeIsOver(activityId: number): boolean {
    return !this.hasOpenGoals(activityId);
  }
  checkFinshTouzi(activityId: number, _group: number): boolean {
    return !!this.touZiAlreadyBought[activityId] && !this.hasOpenGoals(activityId);
  }
  checkTouziHintByAid(activityId: number, _group: number): boolean {
    return this.hasReward(activityId);
  }
  /** The day of a pay investment, from 1: it counts with the activity. */
  getPayTZCurDayByAid(activityId: number): number {
    const row = cm.activitys[activityId];
    return row ? ActivityTimeUtil.dayOf(row) : 0;
  }
  /** A day of it was reached and not claimed; before it is bought `_flag` asks for nothing. */
  checkPayTZHintByAid(activityId: number, _flag: boolean): boolean {
    const { hasAttend = false, hasDrawList = [] } = this.payTZData[activityId] ?? {};
    const reached = hasDrawList.slice(0, this.getPayTZCurDayByAid(activityId));
    return hasAttend && reached.some((drawn) => !drawn);
  }

  checkMergeServerHint(activityId: number): boolean {
    return this.hasReward(activityId);
  }
  checkMilingHint(activityId: number): boolean {
    return this.hasReward(activityId);
  }
  /** A gift or token of the day is to be claimed; `goals` also asks for the activity's goals. */
  checkSurGIftHint(activityId: number, goals = true): boolean {
    const ready = (state: number) => state === Reward.ready;
    const gifts = Object.values(this.dailyGifts.dayGiftBean[activityId] ?? {}).map(({ state }) => state);
    return (
      [...gifts, ...Object.values(this.dailyGifts.dayTokenBean[activityId] ?? {})].some(ready) || (goals && this.hasReward(activityId))
    );
  }
  /** One is free, today's payments earn the others. */
  dayGiftWaits(): boolean {
    return Object.values(gd.recharge.dayPayRewards).some((gift) => gift?.state === Reward.ready);
  }
  /** All that was ever recharged has earned something. */
  rechargeRewardHint(): boolean {
    const row = this.getLeichongAct();
    return !!row && this.hasReward(row.id);
  }
  getMidautumnInfo(activityId: number, group: number, goal: number): GoalBean | undefined {
    return this.activitygroups[group]?.[activityId]?.goalBean.find((bean) => bean?.goal === goal);
  }

  /** The birth in server seconds, 0 when there is none. */
  updateSpecialBoss(born: number): void {
    this.specialActivityBossBornTime = born;
    this.specialActivityBossEndTime = born && born + Number(cm.global[GlobalId.specialBossStay]?.value ?? 0);
    this.specialBossCountDown();
    this.sendNotif('specialBosses');
  }
  get specialActivityBossAlive(): boolean {
    return now() < this.specialActivityBossEndTime;
  }
  /** Looks every ten seconds whether it is gone. */
  specialBossCountDown(): void {
    clock.clear(this.specialActivityBossTimer);
    this.specialActivityBossTimer = 0;
    if (!this.specialActivityBossAlive) {
      this.sendNotif('specialBosses');
      return;
    }
    const left = this.specialActivityBossEndTime * 1000 - DateUtil.serverNow();
    this.specialActivityBossTimer = clock.after(Math.min(LOOK, left), () => this.specialBossCountDown());
  }

  setPayTZData(plan: Message<4018>): void {
    const { activityId, hasAttend } = plan;
    this.payTZData[activityId] = plan;
    const bought = this.payTZHasBought.includes(activityId);
    if (hasAttend && !bought) {
      this.payTZHasBought.push(activityId);
      const group = cm.activitys[activityId]?.group ?? 0;
      gd.angler.activity_groups[group] = { ...gd.angler.activity_groups[group], [activityId]: 0 };
    }
    if (!hasAttend) this.payTZHasBought = this.payTZHasBought.filter((id) => id !== activityId);
    this.sendNotif('investments');
    gd.angler.sendNotif('dots');
  }
  checkTouZiReward({ activityId, show }: Message<4019>): void {
    const type = cm.activitys[activityId]?.showType;
    if (type === undefined) return;
    // Only what was invested earns rewards.
    if (show) this.touZiAlreadyBought[activityId] = true;
    this.touZiRewardFlag[type] = { ...this.touZiRewardFlag[type], [activityId]: show };
    const sizes = PAGE_SIZES[type];
    if (sizes) this.sendNotif('huntStorePages', sizes[Capability.mobileUI ? 0 : 1]);
  }
}

const STORES: readonly number[] = [
  ShowType.shopGifts,
  ShowType.shop,
  ShowType.privilegeGifts,
  ShowType.helpGifts,
  ShowType.limitedShop,
  ShowType.otherLimitedShop,
];
/** The goods of activities that sell something come from their shop. */
function askStore({ showType, param = '' }: ActivityRow, types: readonly number[]): void {
  if (!types.includes(showType)) return;
  const [first = 0] = splitNum(param.split('&')[0], '#');
  const shop = showType === ShowType.shopGifts || showType === ShowType.helpGifts ? cm.store[first]?.sellId : first;
  if (shop) net.StoreModel.ins().ask(shop);
}
