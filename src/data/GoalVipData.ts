// Two ladders of goals: one gives VIP levels, the other stars of divine weapons.
import { cm, gd, uim } from '../globals.ts';
import type { Read } from '../net/fields.ts';
import type { Payload } from '../net/module.ts';
import type { Fakevip } from '../net/modules/fakevip.ts';
import type { goal, Newfakevip } from '../net/modules/newfakevip.ts';
import type { GoalVipRow } from '../tables/welfare.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Logic } from '../utils/Logic.ts';
import { DataBase } from './DataBase.ts';

export type VipGoal = Read<typeof goal>;
type Step = { readonly level: number; readonly isReceivePrize: number; readonly fakeVipGoalBean: readonly (VipGoal | null | undefined)[] };
type GoalChange = { readonly level: number; readonly fakeVipGoalBean?: VipGoal | null | undefined };
/** The state of a level's reward. */
export const Prize = { open: 0, ready: 1, claimed: 2 } as const;

const byId = (goals: Step['fakeVipGoalBean']) => Object.fromEntries(goals.flatMap((one) => (one ? [[one.goalId, one]] : [])));

export class GoalVipData extends DataBase<'goalVipData'> {
  /** The level in progress. */
  lv?: number;
  /** Goals by their id, and the state of the level's reward. */
  goalData: { [level: number]: { [goalId: number]: VipGoal | undefined; rewardState?: number } | undefined } = {};
  rewardStateData: { [level: number]: number | undefined } = {};

  /** The levels of this platform. */
  get rows(): { readonly [level: number]: GoalVipRow | undefined } {
    return Logic.isShowKVP() ? cm.killVipPlatform : cm.killVip;
  }
  initData(levels: Payload<typeof Fakevip, 218002>): void {
    this.goalData = {};
    let [open, highest] = [-1, 0];
    for (const one of levels) {
      if (!one) continue;
      const { level, isReceivePrize: state, fakeVipGoalBean } = one;
      this.goalData[level] = { ...byId(fakeVipGoalBean), rewardState: state };
      this.rewardStateData[level] = state;
      if (state === Prize.open) open = level;
      highest = Math.max(highest, level);
    }
    const level = open < 0 ? highest : open;
    const rises = this.lv !== undefined && level > this.lv;
    this.lv = level;
    if (rises) uim.show(UIType.vip);
    this.sendNotif('vipGoals');
    gd.angler.sendNotif('dots');
  }
  changeRewardState({ level, isReceivePrize }: Payload<typeof Fakevip, 218004>): void {
    this.rewardStateData[level] = isReceivePrize;
    const goals = this.goalData[level];
    if (goals) goals.rewardState = isReceivePrize;
    this.sendNotif('vipGoalClaimed');
    gd.angler.sendNotif('dots');
  }
  changeGoalInfo({ level, fakeVipGoalBean: changed }: GoalChange): void {
    this.goalData[level] ??= {};
    if (changed) this.goalData[level][changed.goalId] = changed;
    this.sendNotif('vipGoal');
  }
  checkHintByLv(level: number): boolean {
    return this.rewardStateData[level] === Prize.ready;
  }
  checkHint(): boolean {
    return this.levels.some((level) => this.checkHintByLv(level) && Logic.checkCondition(this.rows[level]?.tabs));
  }
  /** The lowest level whose reward waits, 0 for none. */
  get claimable(): number {
    return this.levels.find((level) => this.checkHintByLv(level)) ?? 0;
  }
  /** The next level to be reached: above the one in progress, past all that are done already. */
  get next(): number {
    let next = this.lv ?? 0;
    for (const level of this.levels) if (level > (this.lv ?? 0) && this.goalData[level]?.rewardState) next++;
    return next;
  }
  private get levels(): number[] {
    return Object.keys(this.rewardStateData)
      .map(Number)
      .filter((level) => level !== 0);
  }
}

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
      if (one.isReceivePrize === Prize.ready || one.isReceivePrize === Prize.claimed) reached = one.level;
    }
    const rises = this.lv !== undefined && reached > this.lv;
    this.lv = reached;
    if (rises) uim.show(UIType.starGoals);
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
    this.canShow ||= id > Number(cm.global[21901]?.value ?? 0) && Logic.checkCondition(cm.global[21902]?.value);
    return this.canShow;
  }
}
