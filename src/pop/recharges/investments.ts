// Investments: paid once, with money or diamonds, and paid back in steps.
import type { Cell } from '../../controls/BagEquipRender.ts';
import { TouziitemRender } from '../../controls/cells.ts';
import { Reward } from '../../data/ActivityData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { button, label, list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { PayPlanRow } from '../../tables/activities.ts';
import { TextId } from '../../tables/names/texts.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { UIEffect, updateHint } from '../../ui/marks.ts';
import { showRules } from '../../ui/showRules.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, below, PAGE_TOP } from '../activity/activitySkin.ts';
import { claimOwn } from '../activity/claimOwn.ts';
import { GoalRow, goalsOf } from '../activity/GoalRow.ts';
import { type Offer, OfferRow } from '../activity/OfferRow.ts';

const DIAMOND = 2;
const timeLeft = (caption: string, seconds: number): string =>
  Html.str(caption, Logic.getCol(46)) + Html.str(DateUtil.getLeftTimeStr3(seconds), Logic.getCol(50));

const isClaimed = ({ activityId, day }: PayPlanRow): boolean => gd.activity.payTZData[activityId]?.hasDrawList[day - 1] === 1;

/** A day that was reached can be claimed on all later days too. */
export class PayTZItem extends OfferRow<PayPlanRow> {
  protected override dataChanged(): void {
    super.dataChanged();
    updateHint(this.btn_get, this.offer(this.data).state === Reward.ready);
  }
  protected offer(row: PayPlanRow): Offer {
    const { activityId, day, txt, reward } = row;
    const bought = gd.activity.payTZHasBought.includes(activityId);
    const reached = gd.activity.getPayTZCurDayByAid(activityId) >= day;
    return {
      text: txt,
      rewards: reward,
      state: !bought ? Reward.unmet : isClaimed(row) ? Reward.claimed : reached ? Reward.ready : Reward.unmet,
      claim: () => net.ActivityModel.ins().claimInvestment(activityId, day),
      unmet: { label: '领 取' },
      ready: '领 奖',
      done: '已领奖',
    };
  }
}
/** Its window has no menu. */
const width = 848;
const PayTouziSkin = activitySkin(
  {
    txt_des1: label('', { x: 20, y: 50, width: 520, size: 14, color: 'heading' }),
    btn_0: button('规 则', { x: width - 264, y: PAGE_TOP + 10, width: 80, height: 40 }),
    list_0: list<Cell>(TouziitemRender, { x: 4, y: PAGE_TOP, columns: Number.POSITIVE_INFINITY, gap: 8 }),
    btn_1: button('', { main: true, x: width - 176, y: PAGE_TOP + 10, width: 160, height: 40 }),
    scro: scroller(below(PAGE_TOP + 70, width), { list_1: list(PayTZItem, { gap: 8 }) }),
  },
  { width },
);
export class ActivityPayTouzi extends skinned(ActivityPage, PayTouziSkin) {
  static readonly traits = { sells: true } as const;
  protected override readonly redraws = new Set<Note>(['investments']);

  protected override get timed(): boolean {
    return !gd.activity.payTZHasBought.includes(this.actMsg.id);
  }
  protected override leftOf(seconds: number): string {
    return seconds > 0 ? timeLeft('倒计时：', ActivityTimeUtil.toldOf(seconds, this.actMsg)) : '';
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_0.on(TP, () => showRules(TextId.investments));
    this.btn_1.on(TP, () => Logic.toPayByCfg(cm.recharge[this.rechargeId]));
  }
  private get rechargeId(): number {
    return splitNum(this.actMsg.param?.split('&')[0], '#')[0] ?? 0;
  }
  protected override refr(): void {
    gd.activity.payTZHint = false;
    super.refr();
    const [main, second] = (this.actMsg.description ?? '').split('&');
    this.txt_desc.markup = main;
    this.txt_des1.text = second;
    this.list_0.items = (this.actMsg.param ?? '').split('&').slice(1).flatMap(BoxUtil.getItemOrBox);
  }
  protected override updateInfo(): void {
    const { id } = this.actMsg;
    const bought = !this.timed;
    const row = cm.recharge[this.rechargeId];
    if (bought) this.showTime();
    this.btn_1.enabled = !bought;
    if (bought) this.btn_1.label = '已激活';
    else if (row) this.btn_1.label = `￥${row.money}元激活`;
    const days = Object.values(cm.payTZ[id] ?? {}).filter((day) => !!day);
    this.list_1.items = [...days.filter((day) => !isClaimed(day)), ...days.filter(isClaimed)];
  }
}

export class TouziItem extends GoalRow {}
const TouZiSkin = activitySkin({
  txt_need: label('投资金额：', { x: 4, y: PAGE_TOP + 12, width: 90 }),
  txt_cost: label('', { x: 94, y: PAGE_TOP + 9, width: 90, size: 20, bold: true, color: 'golden' }),
  txt_money: label('灵符', { x: 160, y: PAGE_TOP + 12, width: 60 }),
  btn_buy: button('', { main: true, x: 544, y: PAGE_TOP + 2, width: 160, height: 40 }),
  scro: scroller(below(PAGE_TOP + 54), { list: list(TouziItem, { gap: 8 }) }),
});
export class ActivityTouZi extends skinned(ActivityPage, TouZiSkin) {
  static readonly traits = { sells: true } as const;
  protected override readonly redraws = new Set<Note>(['activityGroup', 'activityGoal', 'goalProgress', 'huntStorePages']);

  private get cost(): number {
    return splitNum(this.actMsg.param, '#')[1] ?? 0;
  }
  protected override get timed(): boolean {
    return !gd.activity.touZiAlreadyBought[this.actMsg.id];
  }
  protected override leftOf(seconds: number): string {
    return seconds > 0 ? timeLeft('活动倒计时：', ActivityTimeUtil.toldOf(seconds, this.actMsg)) : '';
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_buy.on(TP, () => askOnce('是否花费{0}灵符投资？', () => claimOwn(this.actMsg.id), this.cost));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.bag);
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (id === 'currencies') this.updateBuy();
  }
  protected override updateInfo(): void {
    this.txt_cost.text = this.cost;
    this.list.items = goalsOf(this.actMsg);
    this.updateBuy();
    this.showTime();
  }
  private updateBuy(): void {
    const open = this.timed;
    this.btn_buy.label = open ? '投资' : '已投资';
    this.btn_buy.enabled = open;
    this.updateUIEff(this.btn_buy, open && gd.bag.getCount(DIAMOND, { merge: true }) >= this.cost ? UIEffect.BUTTON_EFF_RED : null);
  }
}
