// The goals that lead to the stars of divine weapons, and the seal on some of them.
import { cm, gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Newfakevip } from '../net/modules/newfakevip.ts';
import { GlobalId } from '../tables/names/global.ts';
import { tellNews } from '../ui/news.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Logic } from '../utils/Logic.ts';
import { DataBase } from './DataBase.ts';
import { byId, type GoalChange, Prize, type VipGoal } from './GoalVipData.ts';

export class NewFakeVipData extends DataBase<'newFakeVipData'> {
  /** The level that was reached; absent until the server has told. */
  lv?: number;
  goalData: { [level: number]: { [goalId: number]: VipGoal | undefined } | undefined } = {};
  readonly rewardStateData: { [level: number]: number | undefined } = {};
  /** Items used on the way. */
  useCount = 0;
  /** The seal on the gifts of divine weapons. */
  LockStateData?: Payload<typeof Newfakevip, 92006>;
  canShow = false;

  initData({ fakeVipList, hasUseItemCount }: Payload<typeof Newfakevip, 92002>): void {
    this.useCount = hasUseItemCount;
    this.goalData = {};
    let reached = 0;
    for (const one of fakeVipList) {
      if (!one) continue;
      this.goalData[one.level] = byId(one.fakeVipGoalBean);
      this.rewardStateData[one.level] = one.isReceivePrize;
      if (one.isReceivePrize === Prize.ready || one.isReceivePrize === Prize.claimed) reached = Math.max(reached, one.level);
    }
    const rises = this.lv !== undefined && reached > this.lv;
    this.lv = reached;
    if (rises) tellNews({ picture: 'btn_stars', title: '神兵升星', text: '又一颗星亮了，点击查看', opens: UIType.starGoals });
    this.sendNotif('starGoals');
  }
  /** The reached level is sealed for the whole server. */
  get isSealed(): boolean {
    return this.checkSealed(this.lv ?? 0);
  }
  checkSealed(level: number): boolean {
    return !!cm.killSB[level]?.needNum && this.LockStateData?.lockLevel === level;
  }
  changeRewardState({ level, isReceivePrize }: Payload<typeof Newfakevip, 92004>): void {
    this.rewardStateData[level] = isReceivePrize;
    this.sendNotif('starGoalClaimed');
    gd.angler.checkNewFakeVipHint();
  }
  changeGoalInfo({ level, fakeVipGoalBean: changed }: GoalChange): void {
    this.goalData[level] ??= {};
    if (changed) this.goalData[level][changed.goalId] = changed;
    this.sendNotif('starGoal');
  }
  updateShenBingLockInfo(seal: Payload<typeof Newfakevip, 92006>): void {
    this.LockStateData = seal;
    gd.angler.checkshenbinCountHint();
    this.sendNotif('weaponSeals');
  }
  checkHintByLv(level: number): boolean {
    return this.rewardStateData[level] === Prize.ready;
  }
  checkHint(): boolean {
    return Object.entries(this.rewardStateData).some(([level, state]) => level !== '0' && state === Prize.ready);
  }
  /** The goals come after the first tasks, and stay. */
  checkShowHomeNewFakeVip(): boolean {
    const { id = Number.POSITIVE_INFINITY } = gd.task.currentMainTask ?? {};
    this.canShow ||=
      id > Number(cm.global[GlobalId.firstDaysTask]?.value ?? 0) && Logic.checkCondition(cm.global[GlobalId.rankGoalsOpen]?.value);
    return this.canShow;
  }
}
