// Rewards for what was recharged while an offer lasts, and for all that ever was.
import { Reward } from '../../data/ActivityData.ts';
import type { Note } from '../../data/notifications.ts';
import { cm, gd, net } from '../../globals.ts';
import { image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { ActivityRow } from '../../tables/activities.ts';
import { ShowType } from '../../tables/names/showTypes.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { untilEnd } from '../../utils/untilEnd.ts';
import { GoalRow, goalsOf, stateOf } from '../activity/GoalRow.ts';
import { goalsListed, thresholdOf } from './superGiftGoals.ts';

const beanOf = (msg: ActivityRow, { goal, type }: { goal: number; type: number }) => gd.activity.getActivityBean(msg.id, goal, type);

export class ActivitySuperGiftRender extends GoalRow {}
const ActivitySuperGiftSkin = popSkin(
  { title: '超值豪礼', width: 768, height: 480 },
  {
    txt_time: label('', { x: 32, y: 60, width: 380, size: 14, color: 'good' }),
    txt_left: label('', { x: 32, y: 82, width: 380, size: 14, color: 'golden' }),
    txt_now: label('', { x: 500, y: 68, width: 236, align: 'right', size: 17 }),
    scro: scroller({ x: 32, y: 112, width: 720, height: 340 }, { list: list(ActivitySuperGiftRender, { gap: 8 }) }),
  },
);
export class ActivitySuperGift extends skinned(PopUpBase, ActivitySuperGiftSkin) {
  static readonly traits = { sells: true } as const;
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_left.text = this.actMsg && ActivityTimeUtil.leftOf(seconds, this.actMsg);
  });

  private get actMsg(): ActivityRow | undefined {
    return cm.activitys[this.opd.num(0)];
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.activity, gd.recharge);
    const time = untilEnd(this.left, this.actMsg);
    this.txt_time.text = time && `活动剩余时间：${time.timelimit}`;
    this.showInfor();
  }
  override update(id: Note, payload?: unknown): void {
    const { activityId, groupId } = (payload ?? {}) as { activityId?: number; groupId?: number };
    if ((id === 'activityGoal' || id === 'goalProgress') && activityId === this.actMsg?.id) this.showInfor();
    if (id === 'activityGroup' && groupId === this.actMsg?.group) this.showInfor();
  }
  private showInfor(): void {
    const msg = this.actMsg;
    if (!msg || !ActivityTimeUtil.checkActivityState(msg)) {
      this.closeUI();
      return;
    }
    const goals = goalsOf(msg).map((goal) => ({ ...goal, state: beanOf(msg, goal.config)?.rewardState }));
    this.list.items = goalsListed(goals, thresholdOf(msg.id));
    const most = Math.max(0, ...goals.map(({ config }) => beanOf(msg, config)?.now ?? 0));
    this.txt_now.markup = `活动内已充值：${Html.str(most / 100, Logic.getCol(50))}元`;
  }
}

export class RechargeRewardRender extends GoalRow {
  protected override dataChanged(): void {
    super.dataChanged();
    loopEffect(this, 'grid_gold_eff', stateOf(this.data) === Reward.ready, 272, 0);
  }
}
const ActivityRechargeRewardSkin = skin(
  { width: 848, height: 460 },
  {
    img_ground: image('', { width: 848, height: 92, alpha: 0.8 }),
    txt_name: label('累充回馈', { x: 24, y: 18, size: 24, bold: true, color: 'heading' }),
    txt_now: label('', { x: 24, y: 56, width: 500 }),
    scro: scroller({ y: 104, width: 848, height: 356 }, { list: list(RechargeRewardRender, { gap: 8 }) }),
  },
);
/** With an activity as its data it shows that one, else the one that runs. */
export class ActivityRechargeReward extends skinned(UIBase, ActivityRechargeRewardSkin) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.activity, gd.recharge);
    if (!gd.activity.activitygroups[1]) net.ActivityModel.ins().askGroup(1);
    this.img_ground.source = `resource/jpg/buyRewardBg${this.opd.data ? '1' : ''}.jpg`;
    this.showList();
  }
  override update(id: Note): void {
    if (new Set<Note>(['activityGroup', 'activityGoal', 'goalProgress', 'dailyGifts']).has(id)) this.showList();
  }
  private showList(): void {
    const msg = this.opd.data ? cm.activitys[Number(this.opd.data)] : gd.activity.getLeichongAct();
    const goals = msg ? goalsOf(msg) : [];
    this.txt_now.markup = `累计充值：${Html.str(gd.recharge.allChargeState, Logic.getCol(50))}元`;
    this.list.items = goals;
  }
}
export class ActivityRechargeRewardPop extends PopCommon {
  static override readonly traits = { sells: true } as const;
  protected override tabs: Record<number, Tab> = { 0: { name: '', title: '累充回馈', page: ActivityRechargeReward } };
}

/** A week of rewards: for each day with a recharge, and for the total. */
export class ActivitySevenDayLuxuryDayRender extends GoalRow {}
export class ActivitySevenDayLuxuryTotalRender extends GoalRow {}
const ActivitySevenDayLuxurySkin = popSkin(
  { title: '七日豪礼' },
  {
    txt_day: label('每日充值', { x: 20, y: 52, size: 18, color: 'heading' }),
    txt_total: label('累计充值', { x: 20, y: 324, size: 18, color: 'heading' }),
    scro_day: scroller({ x: 16, y: 76, width: 848, height: 244 }, { list_day: list(ActivitySevenDayLuxuryDayRender, { gap: 8 }) }),
    scro_total: scroller({ x: 16, y: 348, width: 848, height: 160 }, { list_total: list(ActivitySevenDayLuxuryTotalRender, { gap: 8 }) }),
  },
);
export class ActivitySevenDayLuxury extends skinned(PopUpBase, ActivitySevenDayLuxurySkin) {
  static readonly traits = { sells: true } as const;
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.activity);
    this.showLists();
  }
  override update(id: Note): void {
    if (new Set<Note>(['activityGroup', 'activityGoal', 'goalProgress']).has(id)) this.showLists();
  }
  private showLists(): void {
    const msg = Object.values(cm.activitys).find(
      (row) => row?.showType === ShowType.sevenDayGifts && ActivityTimeUtil.checkActivityState(row),
    );
    const goals = msg ? goalsOf(msg) : [];
    const perDay = cm.activitygoals[msg?.id ?? 0]?.[0]?.type;
    this.list_day.items = goals.filter(({ config }) => config.type === perDay);
    this.list_total.items = goals.filter(({ config }) => config.type !== perDay);
  }
}
