// The day's and the week's trials with their rewards, the first look at the guide's pages, and military ranks.
import { assign } from '../engine/assign.ts';
import { cm, gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Dailyactive } from '../net/modules/dailyactive.ts';
import type { Junxian } from '../net/modules/junxian.ts';
import type { DailyRewardRow } from '../tables/shops.ts';
import { byRole } from '../utils/byRole.ts';
import { Logic } from '../utils/Logic.ts';
import { DataBase } from './DataBase.ts';

export type DailyTask = NonNullable<Payload<typeof Dailyactive, 56001>['dailyTaskInfoList'][number]>;
type Drawn = { [id: number]: number | undefined };
/** Of `cm.dailyReward`. */
export const DAILY = 1;
const drawn = (ids: readonly number[]): Drawn => Object.fromEntries(ids.map((id) => [id, 1]));
const NO_RANK = '无';

export class LiLianData extends DataBase<'lilian'> {
  /** Military ranks: rows of `cm.junxian`, for the player and for the hero. */
  junxian_lev = 0;
  junxian_power = 0;
  junxian_name = NO_RANK;
  junxian_hasDrawCount = 0;
  junxian_lastDrawTime = 0;
  herojunxian_lv = 0;
  herojunxian_power = 0;
  herojunxian_name = NO_RANK;
  herojunxian_hasDrawCount = 0;
  herojunxian_lastDrawTime = 0;
  /** Points of the trials, and the rewards that were drawn for them. */
  dailyPoint = 0;
  weekPoint = 0;
  dailyRewards: Drawn = {};
  weekRewards: Drawn = {};
  /** The day's trials. */
  dailydic: { [id: number]: DailyTask | undefined } = {};

  initOfficialData(all: Payload<typeof Dailyactive, 56001>): void {
    this.dailyPoint = all.dailyPoint;
    this.weekPoint = all.weekPoint;
    this.dailyRewards = drawn(all.dailyRewardDrawList);
    this.weekRewards = drawn(all.weekRewardList);
    this.dailydic = Object.fromEntries(all.dailyTaskInfoList.flatMap((task) => (task ? [[task.id, task]] : [])));
    this.sendNotif('dailyRewards');
  }
  rewardsDrawn({ taskType, rewardDrawList }: Payload<typeof Dailyactive, 56003>): void {
    if (!taskType) return;
    this[taskType === DAILY ? 'dailyRewards' : 'weekRewards'] = drawn(rewardDrawList);
    this.sendNotif('rankRewards');
  }
  /** Its points are reached, and it was not drawn. */
  isReady({ id, type, needPoints }: DailyRewardRow): boolean {
    const [points, rewards] = type === DAILY ? [this.dailyPoint, this.dailyRewards] : [this.weekPoint, this.weekRewards];
    return points >= needPoints && !rewards[id];
  }
  checkHint(): boolean {
    const { openDay } = gd.serv;
    return Object.values(cm.dailyReward).some((row) => !!row && row.startTime <= openDay && openDay < row.overTime && this.isReady(row));
  }
  /** A page of the guide wants a first look. */
  checkZnHint(): boolean {
    return Object.values(cm.zn).some((row) => !!row?.prompt && !gd.angler.onceRedDic[row.id - 1] && Logic.checkCondition(row.conditions));
  }
  checkZnHintByType2(type2: number): boolean {
    return Object.values(cm.zn).some(
      (row) => row?.type2 === type2 && !!row.prompt && !gd.angler.onceRedDic[row.id - 1] && Logic.checkCondition(row.conditions),
    );
  }

  setJunXianInfo(rank: Payload<typeof Junxian, 59003>): void {
    const { roleType, hasDrawCount, lastDrawTime } = rank;
    if (roleType === 1) assign(this as LiLianData, { junxian_hasDrawCount: hasDrawCount, junxian_lastDrawTime: lastDrawTime });
    else assign(this as LiLianData, { herojunxian_hasDrawCount: hasDrawCount, herojunxian_lastDrawTime: lastDrawTime });
    this.updateJueXian(rank);
  }
  updateJueXian(rank: Payload<typeof Junxian, 59002>): void {
    const { roleType, lv, fightValue } = rank;
    const isNew = lv !== byRole(roleType, this.junxian_lev, this.herojunxian_lv);
    const name = cm.junxian[lv]?.name || NO_RANK;
    if (roleType === 1) assign(this as LiLianData, { junxian_lev: lv, junxian_power: fightValue, junxian_name: name });
    else assign(this as LiLianData, { herojunxian_lv: lv, herojunxian_power: fightValue, herojunxian_name: name });
    // The server repeats itself now and then.
    if (isNew) this.sendNotif('militaryRank', rank);
  }
}
