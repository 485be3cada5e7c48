// A weapon for those who finish in time: goals in stages, each closed with one button when all of it is claimed.
import { itemCell } from '../../controls/cells.ts';
import { flyItem } from '../../controls/flyItems.ts';
import { Reward } from '../../data/ActivityData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { ActivityGoalRow } from '../../tables/activities.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIEffect, updateGlow } from '../../ui/marks.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { type ActivityGoal, claimGoal, stateOf } from '../activity/GoalRow.ts';

const TASK = 29;
const FIRST_STAGE = 13;

const ROW = { width: 292, height: 96 };
const TimeLimitTaskRenderSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  cell: itemCell({ x: 12, y: 18 }),
  txt_limit: label('', { x: 84, y: 16, width: 200 }),
  txt_count: label('', { x: 84, y: 54, width: 90, size: 14 }),
  btn_get: button('', { x: 180, y: 48, width: 100, height: 34 }),
});
export class TimeLimitTaskRender extends skinned(Renderer<ActivityGoal>, TimeLimitTaskRenderSkin) {
  private shown: { goal: number; state: number } | null = null;

  protected override createChildren(): void {
    super.createChildren();
    this.btn_get.on(TP, () => {
      const { link } = this.data.config;
      const state = stateOf(this.data);
      if (state === Reward.ready) claimGoal(this.data);
      if (state !== Reward.unmet || !link) return;
      Logic.checkLinkOpen2(link);
      uim.hide(UIType.timedTasks);
    });
  }
  protected override dataChanged(): void {
    const { config, msg } = this.data;
    const { now = 0 } = gd.activity.getActivityBean(msg.id, config.goal, config.type) ?? {};
    const state = stateOf(this.data);
    const needed = cm.goals[config.goal]?.count ?? 1;
    this.cell.data = BoxUtil.getItemOrBox(config.showReward)[0];
    if (this.shown?.goal === config.goal && this.shown.state === Reward.ready && state === Reward.claimed)
      flyItem(this.cell, this.cell.data?.itemId ?? 0);
    this.shown = { goal: config.goal, state };
    this.txt_limit.markup = config.goalShow;
    this.txt_count.markup = Html.met(`(${Html.numToWan(Math.min(now, needed))}/${Html.numToWan(needed)})`, now >= needed);
    const time = state === Reward.claimed ? null : ActivityTimeUtil.checkActivityLastTime(msg);
    const closed = time && !time.open ? '未开启' : time && time.timedis <= 0 ? '已结束' : '';
    this.btn_get.label = closed || (['前 往', '领 取', '已领取'][state] ?? '');
    this.btn_get.enabled = !closed && (state === Reward.ready || (state === Reward.unmet && !!config.link));
    updateGlow(this.btn_get, state === Reward.ready && !closed ? UIEffect.BUTTON_EFF_RED : null);
  }
}
/** The same on the other side. */
export class TimeLimitTaskRender1 extends TimeLimitTaskRender {}

const side = (x: number, row: typeof TimeLimitTaskRender) => list(row, { x, gap: 8, virtual: false });
const MIDDLE = 308;
const WIDE = 232;
const BAR = WIDE - 16;
const TimeLimitTaskPopSkin = skin(
  { width: 848, height: 460 },
  {
    scro: scroller({ width: 300, height: 460 }, { list: side(0, TimeLimitTaskRender1) }),
    scro0: scroller({ x: 548, width: 300, height: 460 }, { list0: side(0, TimeLimitTaskRender) }),
    img_stage: image('cell', { x: MIDDLE, width: WIDE, height: 460, grid: 8 }),
    txt_time: label('', { x: MIDDLE, y: 20, width: WIDE, align: 'center', size: 14, lineHeight: 24 }),
    grp_eff: group({ x: MIDDLE + WIDE / 2, y: 210 }, {}),
    bar: image('bar', { x: MIDDLE + 8, y: 346, width: BAR, height: 18, grid: 6 }),
    img_progress: image('bar-fill', { x: MIDDLE + 8, y: 346, height: 18, grid: 6 }),
    txt_progress: label('', { x: MIDDLE, y: 346, width: WIDE, align: 'center', size: 14 }),
    btn_look: button('领取神兵', { x: MIDDLE + 36, y: 388, width: 160, height: 46, size: 18 }),
  },
);
/** What turns in the middle, by stage. */
const EFFECTS: Record<number, readonly (readonly [name: string, x: number, y: number])[]> = {
  13: [['mh1_eff', -90, -70]],
  14: [['mh2_eff', -60, -70]],
  15: [
    ['mh1_eff', -170, -70],
    ['mh2_eff', 0, -80],
  ],
};
export class TimeLimitTaskPop extends skinned(UIBase, TimeLimitTaskPopSkin) {
  private readonly left = new Countdown(this, (seconds) => this.checkTime(seconds));

  private get stage(): number {
    return gd.activity.timelimits[TASK]?.goalType || FIRST_STAGE;
  }
  protected override myCreated(): void {
    this.btn_look.on(TP, () => net.ActivityModel.ins().claimLimitedTask());
  }
  protected override refr(): void {
    this.bindSubject(gd.activity);
    const group = cm.activitys[TASK]?.group;
    if (group) net.ActivityModel.ins().askGroup(group);
    for (const [name, x, y] of EFFECTS[this.stage] ?? []) loopEffect(this.grp_eff, name, true, x, y);
    this.updateInfo();
  }
  override update(id: Note, payload?: unknown): void {
    const { groupId, activityId } = (payload ?? {}) as { groupId?: number; activityId?: number };
    if (id === 'activityGroup' && groupId === cm.activitys[TASK]?.group) this.updateInfo();
    if ((id === 'activityGoal' || id === 'timedTask') && activityId === TASK) this.updateInfo();
  }
  private updateInfo(): void {
    const msg = cm.activitys[TASK];
    if (!msg) return;
    const goals = (cm.activitygoals[TASK] ?? []).filter(({ type }) => type === this.stage).map((config) => ({ config, msg }));
    const isOdd = ({ config }: { config: ActivityGoalRow }) => (config.index ?? config.id) % 2 === 1;
    this.list.items = goals.filter(isOdd);
    this.list0.items = goals.filter((goal) => !isOdd(goal));
    const claimed = goals.filter((goal) => stateOf(goal) === Reward.claimed).length;
    const isDone = goals.length > 0 && claimed === goals.length;
    this.txt_progress.text = `${claimed}/${goals.length}`;
    this.img_progress.visible = claimed > 0;
    this.img_progress.width = (BAR * claimed) / Math.max(1, goals.length);
    this.btn_look.enabled = isDone;
    this.updateUIEff(this.btn_look, isDone ? UIEffect.BUTTON_EFF_RED : null);
    this.left.until(gd.activity.timelimits[TASK]?.time ?? 0);
  }
  private checkTime(seconds: number): void {
    if (!gd.activity.timelimits[TASK]) {
      this.txt_time.text = '活动尚未开始';
      return;
    }
    this.txt_time.markup = `任务剩余时间：\n${seconds > 0 ? Html.str(DateUtil.getLeftTimeStr3(seconds), 'good') : Html.str('活动已结束', 'bad')}`;
  }
}

export class TimeLimitTaskMain extends PopCommon {
  protected override tabs: Record<number, Tab> = { 0: { name: '', title: '神兵任务', page: TimeLimitTaskPop } };
}
