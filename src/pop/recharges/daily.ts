// Gifts for each day's recharges, and rewards for the days on which something was recharged.
import { rewardList } from '../../controls/cells.ts';
import { Reward } from '../../data/ActivityData.ts';
import type { Note } from '../../data/notifications.ts';
import { isOffered } from '../../data/offered.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, progressBar, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { DailyPayRow, PurchaseRow } from '../../tables/activities.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { UIEffect, updateGlow } from '../../ui/marks.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, below, PAGE, PAGE_TOP } from '../activity/activitySkin.ts';
import { GoalCard } from '../activity/GoalCard.ts';
import { GoalRow, goalsOf, stateOf } from '../activity/GoalRow.ts';
import { giftsShown, SHOWN } from '../festival/rules.ts';
import { ActivityDirectPurchaseRender } from '../offers/purchases.ts';

/** The bar of the days spans a month. */
const MONTH = 30;

const CARD = { width: 174, height: 272 };
const GiftSkin = skin(CARD, {
  bg: image('cell', { ...CARD, grid: 8 }),
  txt_name: label('', { y: 12, width: CARD.width, align: 'center', color: 'heading' }),
  list_reward: rewardList({ y: 42, columns: 2 }),
  txt_paynum: label('', { y: 202, width: CARD.width, align: 'center', size: 13 }),
  btn_buy: button('', { x: 33, y: 226, width: 108, height: 34 }),
  img_hint: image('hint', { x: 130, y: 222, width: 16, height: 16 }),
  img_ysq: image('com_txt_ylq', { x: 49, y: 190 }),
});
export class ActivityEveryDayGiftNewRender extends skinned(Renderer<DailyPayRow>, GiftSkin) {
  private get state(): number {
    return gd.recharge.dayPayRewards[this.data.sequence]?.state ?? Reward.unmet;
  }
  protected override createChildren(): void {
    super.createChildren();
    this.btn_buy.on(TP, () => {
      if (this.state === Reward.ready) net.RechargeModel.ins().claimGift(this.data.id);
      else Logic.openPay();
    });
  }
  protected override dataChanged(): void {
    const { money, reward } = this.data;
    const missing = money - gd.recharge.dayTotalRecharge;
    this.txt_name.text = money ? `今日累充${money / 100}元` : '免费礼包';
    this.txt_paynum.markup = `再充值${Html.str(missing / 100, 'bad')}元可领取`;
    this.txt_paynum.visible = money > 0 && missing > 0;
    this.list_reward.items = BoxUtil.getItemOrBox(reward);
    this.list_reward.x = (CARD.width - this.list_reward.contentWidth) >> 1;
    this.btn_buy.label = this.state === Reward.ready ? '立即领取' : '前往充值';
    this.img_hint.visible = this.state === Reward.ready;
    this.btn_buy.visible = this.state !== Reward.claimed;
    this.img_ysq.visible = this.state === Reward.claimed;
  }
}
export class ActivityEveryDayGiftNewRender1 extends GoalRow {}

/** The way to the rewards for all that was ever recharged. */
function openFeedback(): void {
  const row = gd.activity.getLeichongAct();
  if (!row) return;
  const { id, conditions } = row;
  if (isOffered(row)) uim.showOrHide(UIType.rechargeRewards, new UIData(id));
  else ncm.err(Logic.getConditionListShow(conditions));
}
const hasFeedback = (): boolean => uim.has(UIType.rechargeRewards) && !!gd.activity.getLeichongAct();

const [TODAY, DAYS] = [0, 1];
const tab = (name: string, value: number) => radio(name, value, { x: value * 126, width: 120, height: 34 });
const BELOW = PAGE_TOP + 42;
const EveryDayNewSkin = activitySkin({
  occupation: radioGroup({ y: PAGE_TOP }, { btn_today: tab('今日礼包', TODAY), btn_days: tab('累计天数', DAYS) }),
  img_desc: button('规 则', { x: 620, y: PAGE_TOP + 2, width: 84, height: 30 }),
  btn_reward: button('累充回馈', { x: 500, y: PAGE_TOP + 2, width: 112, height: 30 }),
  grp_today: group(
    { y: BELOW },
    {
      txt_recharge: label('', { x: 4, y: 2, width: 200 }),
      giftList: list(ActivityEveryDayGiftNewRender, { y: 30, columns: SHOWN, gap: 8 }),
    },
  ),
  grp_days: group(
    { y: BELOW },
    {
      txt_rebate: label('累计充值天数', { x: 4, y: 3, width: 110, size: 14, color: 'quiet' }),
      img_bar: progressBar({ x: 110, y: 4, width: 500, height: 14 }),
      txt_day: label('', { x: 620, y: 3, width: 84, size: 14 }),
      scro: scroller({ y: 30, width: PAGE.width, height: 272 }, { rewardList: list(ActivityEveryDayGiftNewRender1, { gap: 8 }) }),
    },
  ),
});
export class ActivityEveryDayGiftNew extends skinned(ActivityPage, EveryDayNewSkin) {
  static readonly traits = { sells: true } as const;
  protected override readonly redraws = new Set<Note>(['activityGroup', 'activityGoal', 'goalProgress', 'rebateDays', 'dailyGifts']);

  protected override myCreated(): void {
    super.myCreated();
    this.occupation.change.on((shown) => this.turnTo(shown));
    this.btn_reward.on(TP, openFeedback);
    this.img_desc.on(TP, () => uim.showOrHide(UIType.rules, new UIData(0, this.actMsg.description ?? '')));
    this.turnTo(TODAY);
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.recharge);
    // Rebates and feedback stand in the first group.
    if (!gd.activity.activitygroups[1]) net.ActivityModel.ins().askGroup(1);
  }
  protected override conditionsChanged(): void {
    this.updateInfo();
  }
  private turnTo(shown: number): void {
    this.occupation.selectedValue = shown;
    this.grp_today.visible = shown === TODAY;
    this.grp_days.visible = shown === DAYS;
  }
  protected override updateInfo(): void {
    const { openDay } = gd.serv;
    const rows = (Object.values(cm.dailypay) as DailyPayRow[])
      .filter(({ startTime, overTime, condition }) => startTime <= openDay && openDay <= overTime && Logic.checkCondition(condition))
      .sort((a, b) => a.sequence - b.sequence);
    this.giftList.items = giftsShown(rows, (sequence) => gd.recharge.dayPayRewards[sequence]?.state);
    this.txt_recharge.text = `今日累充：${gd.recharge.dayTotalRecharge / 100}`;
    this.btn_reward.visible = hasFeedback();
    this.updateHint(this.btn_reward, gd.activity.rechargeRewardHint());
    const rebate = gd.activity.getfanliAct();
    this.btn_days.visible = !!rebate;
    this.updateHint(
      this.btn_today,
      rows.some(({ sequence }) => gd.recharge.dayPayRewards[sequence]?.state === Reward.ready),
    );
    this.updateHint(this.btn_days, !!rebate && gd.activity.hasReward(rebate.id));
    if (!rebate) return;
    const days = gd.activity.dailyRebateDays[rebate.id] ?? 0;
    assign(this.img_bar, { maximum: MONTH, value: Math.min(days, MONTH) });
    this.txt_day.text = `${days}天`;
    this.rewardList.items = goalsOf(rebate);
  }
}

/** What can be bought once a day; each purchase counts towards the tokens below. */
export class ActivityEveryDayGiftRender extends ActivityDirectPurchaseRender {}
export class ActivityEveryDayGiftRender1 extends GoalCard {}
const EveryDaySkin = activitySkin({
  scro_gifts: scroller({ y: PAGE_TOP, width: PAGE.width, height: 170 }, { giftList: list(ActivityEveryDayGiftRender, { gap: 8 }) }),
  txt_count: label('', { x: 4, y: 300, width: 300 }),
  btn_reward: button('累充回馈', { x: 592, y: 294, width: 112, height: 30 }),
  scro: scroller({ y: 332, width: PAGE.width, height: 128 }, { rewardList: list(ActivityEveryDayGiftRender1, { columns: 7, gap: 5 }) }),
});
export class ActivityEveryDayGift extends skinned(ActivityPage, EveryDaySkin) {
  static readonly traits = { sells: true } as const;
  protected override readonly redraws = new Set<Note>(['activityGroup', 'activityGoal', 'goalProgress', 'purchases']);

  protected override myCreated(): void {
    super.myCreated();
    this.btn_reward.on(TP, openFeedback);
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.recharge);
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (id !== 'dailyTokens') return;
    const actid = Number(payload);
    if (actid > this.actMsg.id) gd.activity.sendNotif('newerDailyGift', { actid });
    else this.updateInfo();
  }
  protected override updateInfo(): void {
    const { id } = this.actMsg;
    this.giftList.items = (Object.values(cm.purchase[id] ?? {}) as PurchaseRow[]).filter(({ show }) => Logic.checkCondition(show));
    this.rewardList.items = goalsOf(this.actMsg);
    this.txt_count.markup = `累计购买：${Html.str(gd.activity.dailyGifts.buyGiftDay, 'good')}份`;
    this.btn_reward.visible = hasFeedback();
    this.updateHint(this.btn_reward, gd.activity.rechargeRewardHint());
  }
}

export class ActivityFanliRender extends GoalRow {
  /** The goal that was just reached. */
  setEff(on: boolean): void {
    updateGlow(this.btn_get, on || stateOf(this.data) === Reward.ready ? UIEffect.BUTTON_EFF_RED : null);
  }
}
const FanliSkin = activitySkin({
  txt_day: label('', { x: 4, y: PAGE_TOP + 22, width: 220 }),
  txt_final: label('最终大奖', { x: 320, y: PAGE_TOP + 22, width: 90, align: 'right', color: 'heading' }),
  list_final: rewardList({ x: 424, y: PAGE_TOP }),
  s1: scroller(below(184), { list: list(ActivityFanliRender, { gap: 8 }) }),
});
export class ActivityFanli extends skinned(ActivityPage, FanliSkin) {
  static readonly traits = { sells: true } as const;
  protected override readonly redraws = new Set<Note>(['activityGroup', 'activityGoal', 'goalProgress', 'rebateDays', 'activityHunts']);

  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.player);
    net.ActivityModel.ins().askOwn(this.actMsg.id);
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (id !== 'activityGoal') return;
    const { activityId, goal } = payload as { activityId: number; goal: number };
    if (activityId === this.actMsg.id)
      for (const [at, one] of this.list.items.source.entries())
        (this.list.row(at) as ActivityFanliRender | undefined)?.setEff(one.config.goal === goal);
  }
  protected override updateInfo(): void {
    const { id, activityType = 0 } = this.actMsg;
    this.txt_day.markup = `累计天数：${Html.str(gd.activity.dailyRebateDays[id] ?? 0, 'good')}天`;
    this.list.items = goalsOf(this.actMsg);
    const own = [23, 34].includes(activityType);
    this.list_final.items = BoxUtil.getItemOrBox(own ? cm.activitygoals[id]?.[0]?.showReward2 : cm.global[GlobalId.rebateEnd]?.value);
  }
}
