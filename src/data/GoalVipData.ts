// The goals that lead to VIP levels.
import { cm, gd } from '../globals.ts';
import type { Read } from '../net/fields.ts';
import type { Payload } from '../net/module.ts';
import type { Fakevip } from '../net/modules/fakevip.ts';
import type { goal } from '../net/modules/newfakevip.ts';
import type { GoalVipRow } from '../tables/welfare.ts';
import { tellNews } from '../ui/news.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Logic } from '../utils/Logic.ts';
import { DataBase } from './DataBase.ts';

export type VipGoal = Read<typeof goal>;
type Step = { readonly level: number; readonly isReceivePrize: number; readonly fakeVipGoalBean: readonly (VipGoal | null | undefined)[] };
export type GoalChange = { readonly level: number; readonly fakeVipGoalBean?: VipGoal | null | undefined };
/** The state of a level's reward. */
export const Prize = { open: 0, ready: 1, claimed: 2 } as const;

/**
 * Keys goals by goalId so that a single changed goal can later replace its old record; absent
 * entries are skipped.
 */
export const byId = (goals: Step['fakeVipGoalBean']) => Object.fromEntries(goals.flatMap((one) => (one ? [[one.goalId, one]] : [])));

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
    // -1 stands for no open level found yet, which keeps level 0 usable as an open one.
    let [open, highest] = [-1, 0];
    for (const one of levels) {
      if (!one) continue;
      const { level, isReceivePrize: state, fakeVipGoalBean } = one;
      // The reward state sits in the same object as the goals, beside their numeric ids, so code
      // that walks the entries must expect it.
      this.goalData[level] = { ...byId(fakeVipGoalBean), rewardState: state };
      this.rewardStateData[level] = state;
      // Each open level overwrites the one before, so the last in the list's order wins: states 0,
      // 0, 2 for levels 1 to 3 leave 2.
      if (state === Prize.open) open = level;
      highest = Math.max(highest, level);
    }
    // With nothing open, the highest level received stands in: states 1, 1 give 2. An empty list
    // gives 0.
    const level = open < 0 ? highest : open;
    // Compared before lv is overwritten. On the first list lv is still undefined, so logging in
    // with a high level announces nothing.
    const rises = this.lv !== undefined && level > this.lv;
    this.lv = level;
    if (rises) tellNews({ picture: 'btn_vip', title: '贵族等级提升', text: '新的特权已开启，点击查看', opens: UIType.vip });
    this.sendNotif('vipGoals');
    gd.angler.sendNotif('dots');
  }
  changeRewardState({ level, isReceivePrize }: Payload<typeof Fakevip, 218004>): void {
    // The state is held twice and both copies must change together: the hints and claimable read
    // this one, next reads the one in goalData.
    this.rewardStateData[level] = isReceivePrize;
    const goals = this.goalData[level];
    if (goals) goals.rewardState = isReceivePrize;
    this.sendNotif('vipGoalClaimed');
    gd.angler.sendNotif('dots');
  }
  changeGoalInfo({ level, fakeVipGoalBean: changed }: GoalChange): void {
    // A change may come for a level that has no entry yet; the new entry has no rewardState, so
    // next does not count it as done.
    this.goalData[level] ??= {};
    if (changed) this.goalData[level][changed.goalId] = changed;
    this.sendNotif('vipGoal');
  }
  checkHintByLv(level: number): boolean {
    return this.rewardStateData[level] === Prize.ready;
  }
  checkHint(): boolean {
    // A waiting reward only counts here if the tabs condition of its row holds as well; claimable
    // does not ask for that.
    return this.levels.some((level) => this.checkHintByLv(level) && Logic.checkCondition(this.rows[level]?.tabs));
  }
  /** The lowest level whose reward waits, 0 for none. */
  get claimable(): number {
    return this.levels.find((level) => this.checkHintByLv(level)) ?? 0;
  }
  /** The next level to be reached: the one in progress, or past it when it and others are done already. */
  get next(): number {
    const from = this.lv ?? 0;
    // Ready and claimed are both nonzero and count as done. With lv 4 and level 4 open this gives
    // 4; once level 4 is ready it gives 5.
    return from + this.levels.filter((level) => level >= from && this.goalData[level]?.rewardState).length;
  }
  private get levels(): number[] {
    // Integer keys are enumerated in ascending order, which is why the first match in claimable is
    // the lowest level. Level 0 is left out of hints and counts.
    return Object.keys(this.rewardStateData)
      .map(Number)
      .filter((level) => level !== 0);
  }
}
