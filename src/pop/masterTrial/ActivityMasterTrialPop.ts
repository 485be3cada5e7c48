// The master's trial: seven days with groups of goals, two shops, and rewards for how much of it is done.
import { type Milestone, MilestoneBox, trackFill, trackPlaces } from '../../controls/Milestone.ts';
import { Reward } from '../../data/ActivityData.ts';
import type { Note } from '../../data/notifications.ts';
import { cm, gd, ncm, net, uim } from '../../globals.ts';
import { image, label, list, radio, radioGroup, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { ActivityGoalRow, ActivityRow, MasterRow, MasterShowRow } from '../../tables/activities.ts';
import { ItemCol } from '../../tables/items.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs, splitNum } from '../../utils/packed.ts';
import { untilEnd } from '../../utils/untilEnd.ts';
import { type ActivityGoal, GoalRow, stateOf } from '../activity/GoalRow.ts';
import { ActivityMasterStoreRender, ActivityMasterTrialBtn2Render, ActivityMasterTrialBtnRender } from './trialCells.ts';

/** They share their place with the groups' numbers. */
export const mastertype = { gift: 1001, limitgift: 1002 } as const;
const DAYS = 7;
const TRACK = 765;
const PLACE = 57;

/** How much of the trial is done, and what that brings. */
export class ActivityMasterTrialReward extends MilestoneBox {
  protected look({ id = 0 }: Milestone) {
    const activityId = Logic.getMasterid() ?? 0;
    const [[itemId] = [0]] = pairs(cm.mastershow[activityId]?.[id]?.showReward);
    const state = milestoneState(activityId, id);
    return {
      icon: ResUrl.url(cm.item[itemId]?.[ItemCol.icon] ?? '', 8),
      reached: state !== Reward.unmet,
      claimed: state === Reward.claimed,
    };
  }
}
/** A milestone is a goal of its own, by its value. */
const goalOf = (activityId: number, id: number): ActivityGoalRow | undefined => {
  const value = cm.mastershow[activityId]?.[id]?.value;
  return cm.activitygoals[activityId]?.find((goal) => goal.goal === value && !goal.index);
};
function milestoneOf(activityId: number, id: number) {
  const goal = goalOf(activityId, id);
  return goal && gd.activity.getActivityBean(activityId, goal.goal, goal.type);
}
const milestoneState = (activityId: number, id: number): number => milestoneOf(activityId, id)?.rewardState ?? Reward.unmet;

const RIGHT = 128;
const below = { x: RIGHT, y: 204, width: 736, height: 308 };
const ActivityMasterTrialSkin = popSkin(
  { title: '宗师试炼' },
  {
    bar: image('bar', { x: PLACE, y: 82, width: TRACK, height: 14, grid: 6 }),
    img_bar: image('bar-fill', { x: PLACE, y: 82, height: 14, grid: 6 }),
    list_reward: list<Milestone>(ActivityMasterTrialReward, { x: PLACE, y: 62 }),
    txt_time: label('', { x: 140, y: 134, width: 340, size: 14 }),
    txt_left: label('', { x: 480, y: 134, width: 380, size: 14, align: 'right', color: 'golden' }),
    list_day: list(ActivityMasterTrialBtnRender, { x: 16, y: 163, gap: 6, virtual: false }),
    list_group: list(ActivityMasterTrialBtn2Render, { x: RIGHT, y: 163, columns: 5, gap: 6, virtual: false }),
    shops: radioGroup(
      { x: 636, y: 163, columns: 2, gap: 6 },
      {
        btn_gift: radio('礼包商店', mastertype.gift, { width: 110, height: 34 }),
        btn_limit: radio('限购礼包', mastertype.limitgift, { width: 110, height: 34 }),
      },
    ),
    scro: scroller(below, { list_goal: list(GoalRow, { gap: 6 }) }),
    scro_shop: scroller({ ...below, visible: false }, { list_shop: list(ActivityMasterStoreRender, { columns: 2, gap: 8 }) }),
  },
);
export class ActivityMasterTrialPop extends skinned(PopUpBase, ActivityMasterTrialSkin) {
  private curDay = 1;
  /** A group of goals, or one of the shops. */
  private curGroup = 1;
  private readonly left = new Countdown(this, (seconds) => {
    // At its end the trial is none any more.
    const { actMsg } = this;
    if (actMsg || !seconds) this.txt_left.text = ActivityTimeUtil.leftOf(seconds, actMsg);
  });

  private get actMsg(): ActivityRow | undefined {
    return cm.activitys[Logic.getMasterid() ?? 0];
  }
  private get openDay(): number {
    return this.actMsg ? gd.activity.getCurDayBySevenOpenTime(this.actMsg) : 1;
  }
  private get rows(): MasterRow[] {
    return Object.values(cm.master[this.actMsg?.id ?? 0] ?? {}) as MasterRow[];
  }
  private get milestones(): MasterShowRow[] {
    return Object.values(cm.mastershow[this.actMsg?.id ?? 0] ?? {}) as MasterShowRow[];
  }
  protected override myCreated(): void {
    super.myCreated();
    this.list_day.itemTap.on(({ day, suo }) => this.chooseDay(day, suo));
    this.list_group.itemTap.on(({ group }) => this.chooseGroup(group));
    this.shops.change.on((shop) => this.chooseShop(shop));
    this.list_reward.itemTap.on(({ id = 0 }) => this.claim(id));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.activity, gd.bag, gd.recharge, gd.store);
    const { actMsg } = this;
    if (!actMsg) return;
    const time = untilEnd(this.left, actMsg);
    this.txt_time.markup = time && `活动时间：${Html.str(time.timelimit, Logic.getCol(50))}`;
    net.ActivityModel.ins().askGroup(actMsg.group);
    for (const shop of splitNum(actMsg.param, '#')) net.StoreModel.ins().ask(shop);
    this.showDays();
    this.showGroups();
    this.showMilestones();
  }
  override update(id: Note): void {
    if (!new Set<Note>(['activityGroup', 'activityGoal', 'goalProgress', 'newDay']).has(id)) {
      if (id === 'purchaseArrived' || id === 'purchase') this.showShop();
      return;
    }
    this.showDays();
    this.showGroups();
    this.showMilestones();
  }

  private goalsOf(rows: readonly MasterRow[]): ActivityGoal[] {
    const { actMsg } = this;
    const ids = rows.flatMap(({ goals }) => splitNum(goals, '#'));
    const goals = cm.activitygoals[actMsg?.id ?? 0] ?? [];
    return actMsg ? goals.filter(({ id }) => ids.includes(id)).map((config) => ({ config, msg: actMsg })) : [];
  }
  private readonly waits = (goal: ActivityGoal): boolean => stateOf(goal) === Reward.ready;

  private showDays(): void {
    const { openDay } = this;
    this.list_day.items = Array.from({ length: DAYS }, (_, i) => ({ day: i + 1, suo: i + 1 > openDay }));
    for (let i = 0; i < DAYS; i++) {
      const button = this.list_day.row(i) as ActivityMasterTrialBtnRender | undefined;
      const goals = this.goalsOf(this.rows.filter(({ day }) => day === i + 1));
      button?.selectday(i + 1 === this.curDay);
      button?.showhint(i < openDay && goals.some(this.waits));
    }
  }
  private showGroups(): void {
    const groups = this.rows.filter(({ day }) => day === this.curDay);
    this.list_group.items = groups.map(({ name, group }) => ({ name, group }));
    for (const [i, row] of groups.entries()) {
      const button = this.list_group.row(i) as ActivityMasterTrialBtn2Render | undefined;
      button?.selectBtn(row.group === this.curGroup);
      button?.showhint(this.goalsOf([row]).some(this.waits));
    }
    this.showGoals();
  }
  private showGoals(): void {
    const row = this.rows.find(({ day, group }) => day === this.curDay && group === this.curGroup);
    if (row) this.list_goal.items = this.goalsOf([row]);
  }
  private chooseDay(day: number, locked: boolean): void {
    this.shops.selectedValue = 0;
    if (locked) ncm.err('不满足解锁条件');
    else if (day !== this.curDay || !this.scro.visible) {
      this.curDay = day;
      this.curGroup = 1;
      this.showPage(false);
      this.showDays();
      this.showGroups();
    }
  }
  private chooseGroup(group: number): void {
    this.shops.selectedValue = 0;
    if (group === this.curGroup) return;
    this.curGroup = group;
    this.showPage(false);
    this.showGroups();
  }
  private chooseShop(shop: number): void {
    if (shop === this.curGroup) return;
    this.curGroup = shop;
    this.showPage(true);
    this.showGroups();
    this.showShop();
  }
  private showPage(shop: boolean): void {
    this.scro.visible = !shop;
    this.scro_shop.visible = shop;
  }
  private showShop(): void {
    const [gifts = 0, limited = 0] = splitNum(this.actMsg?.param, '#');
    const shop = this.curGroup === mastertype.gift ? gifts : limited;
    this.list_shop.items = gd.store.getStroeListById(shop).sort((a, b) => a.index - b.index);
  }

  private showMilestones(): void {
    const { actMsg, milestones } = this;
    const boxes = milestones.map(({ id, value }) => ({ id, needPoints: value }));
    // Each of them stops counting at its own mark.
    const done = Math.max(0, ...milestones.map(({ id }) => milestoneOf(actMsg?.id ?? 0, id)?.now ?? 0));
    this.list_reward.places = trackPlaces(boxes, TRACK);
    this.list_reward.items = boxes;
    this.img_bar.width = trackFill(done, boxes, TRACK);
    this.img_bar.visible = done > 0;
  }
  private claim(id: number): void {
    const activityId = this.actMsg?.id ?? 0;
    const goal = goalOf(activityId, id);
    if (goal && milestoneState(activityId, id) === Reward.ready) net.ActivityModel.ins().claim(activityId, goal.type, goal.goal, 1);
    else uim.show(UIType.rewardList, new UIData(undefined, cm.mastershow[activityId]?.[id]?.showReward, milestoneState(activityId, id)));
  }
}
