// A card for a week and one for a month: bought once, then a reward each day until it ends.
import { itemCell } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { button, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIEffect } from '../../ui/marks.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { PAGE } from '../activity/activitySkin.ts';

const [WEEK, MONTH] = [1, 2];
const CARD = { width: 344, height: 440 };
const panel = (x: number) => image('cell', { x, y: 8, ...CARD, grid: 8 });
const centred = (x: number, y: number, more = {}) => ({ x, y, width: CARD.width, align: 'center' as const, ...more });
const title = (x: number) => label('', centred(x, 36, { size: 26, bold: true, color: 'heading' }));
const cell = (x: number) => itemCell({ x: x + 142, y: 96 });
const description = (x: number) => label('', centred(x + 24, 184, { width: CARD.width - 48, height: 130 }));
const time = (x: number) => label('', centred(x, 344));
const buy = (x: number) => button('', { x: x + 92, y: 380, width: 160, height: 46, size: 18 });
const [LEFT, RIGHT] = [0, 360];

const MoonCardSkin = skin(PAGE, {
  bg_week: panel(LEFT),
  bg_moon: panel(RIGHT),
  txt_week: title(LEFT),
  txt_moon: title(RIGHT),
  item_week: cell(LEFT),
  item_moon: cell(RIGHT),
  txt_weekDesc: description(LEFT),
  txt_moonDesc: description(RIGHT),
  txt_weekTime: time(LEFT),
  txt_moonTime: time(RIGHT),
  btn_week: buy(LEFT),
  btn_moon: buy(RIGHT),
});

export class ActivityMoonCard extends skinned(UIBase, MoonCardSkin) {
  static readonly traits = { sells: true } as const;
  private readonly ends: Record<number, Countdown> = {};

  /** In server seconds, 0 for a card that isn't active. */
  get weekEndTime(): number {
    return gd.activity.MonthCardDic[WEEK]?.expiredTime ?? 0;
  }
  get moonEndTime(): number {
    return gd.activity.MonthCardDic[MONTH]?.expiredTime ?? 0;
  }
  private partsOf(type: number) {
    return type === WEEK
      ? { name: this.txt_week, desc: this.txt_weekDesc, cell: this.item_week, time: this.txt_weekTime, button: this.btn_week }
      : { name: this.txt_moon, desc: this.txt_moonDesc, cell: this.item_moon, time: this.txt_moonTime, button: this.btn_moon };
  }
  protected override myCreated(): void {
    super.myCreated();
    for (const type of [WEEK, MONTH]) {
      const { time, button } = this.partsOf(type);
      button.on(TP, () => this.take(type));
      this.ends[type] = new Countdown(this, (seconds) => {
        time.markup = `${Html.str('剩余时间：', Logic.getCol(46))}${DateUtil.getLeftTimeStr3(seconds)}`;
      });
    }
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.activity);
    this.updateInfo();
    gd.activity.markOpened(this.opd.data ? (this.opd.data as { id: number }).id : 0);
  }
  override update(id: Note): void {
    if (id === 'monthCardRewards') this.updateInfo();
  }
  private updateInfo(): void {
    this.draw(WEEK, this.weekEndTime);
    this.draw(MONTH, this.moonEndTime);
  }
  private draw(type: number, end: number): void {
    const state = gd.activity.MonthCardDic[type];
    const row = cm.monthCard[state?.cardId ?? 0];
    const { name, desc, cell, time, button } = this.partsOf(type);
    const [text, itemId] = (row?.txt ?? '').split('&');
    name.text = row?.name;
    desc.markup = text;
    cell.data = { itemId: Number(itemId), count: 1 };
    const active = end > 0;
    const claimable = active && !state?.isDailyReward;
    button.label = active ? (claimable ? '领取奖励' : '已领取') : '立即购买';
    button.enabled = !active || claimable;
    this.updateUIEff(button, claimable ? UIEffect.BUTTON_EFF_RED : null);
    this.ends[type]?.stop();
    if (active) this.ends[type]?.until(end);
    else time.markup = `${Html.str(`${row?.price ?? 0}元`, 'good')}激活`;
  }
  private take(type: number): void {
    const state = gd.activity.MonthCardDic[type];
    if (!state) return;
    if (state.expiredTime > 0) net.ActivityModel.ins().claimMoonCard(state.cardId);
    else Logic.toPayByCfg(cm.recharge[cm.monthCard[state.cardId]?.rechargeId ?? 0]);
  }
}
