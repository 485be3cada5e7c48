// Dials: draws that recharging earns, on a wheel of prizes.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { button, image, label, type SkinParts } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { WheelRow } from '../../tables/activities.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { UIEffect } from '../../ui/marks.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, PAGE_TOP } from '../activity/activitySkin.ts';
import { prizeWheel } from './PrizeWheel.ts';

const green = (value: number) => Html.str(value, 'good');

const dialSkin = <P extends SkinParts>(parts: P) =>
  activitySkin({
    panel: image('cell', { x: 372, y: PAGE_TOP + 8, width: 332, height: 326, grid: 8 }),
    wheel: prizeWheel({ x: 16, y: PAGE_TOP + 6 }),
    btn_goTo: button('抽 奖', { main: true, x: 458, y: 374, width: 160, height: 46, size: 18 }),
    ...parts,
  });
const centred = { x: 388, width: 300, align: 'center' } as const;

abstract class DialPage extends skinned(ActivityPage, dialSkin({})) {
  protected abstract draws: number;
  protected abstract showCounters(): void;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_goTo.on(TP, () => {
      if (!this.wheel.turning) this.onGoto();
    });
  }
  protected onGoto(): void {
    net.ActivityModel.ins().spinDial(this.actMsg.id);
  }
  protected override refr(): void {
    super.refr();
    this.wheel.show((Object.values(cm.fuliwheel[this.actMsg.id] ?? {}) as WheelRow[]).sort((a, b) => a.index - b.index));
  }
  /** What the draw has changed is told when the arrow has stopped. */
  protected override updateInfo(): void {
    if (this.wheel.turning) return;
    this.showCounters();
    this.updateUIEff(this.btn_goTo, this.draws > 0 ? UIEffect.BUTTON_EFF_RED : null);
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (id !== 'luckyDial') return;
    const { activityId, rewardIndex, itemId, count } = payload as NonNullable<(typeof gd.activity.xydialReward)[number]>;
    if (activityId !== this.actMsg.id) return;
    this.wheel.spin(rewardIndex, () => {
      this.updateInfo();
      uim.show(UIType.rewards, new UIData([{ itemId, count }]));
    });
  }
}

const LuckyWheelSkin = dialSkin({
  btn_go: button('前往充值', { x: 590, y: PAGE_TOP + 18, width: 100, height: 32, size: 14 }),
  txt_leftTime: label('', { ...centred, y: 186, height: 52 }),
  img_1: label('再充灵符可再抽一次：', { x: 388, y: 262, width: 180, align: 'right' }),
  txt_need: label('', { x: 572, y: 262, width: 100, color: 'good' }),
  txt_max: label('抽奖次数已全部获取', { ...centred, y: 262 }),
  img_2: label('累计获得灵符：', { x: 388, y: 306, width: 180, align: 'right' }),
  txt_hasget: label('', { x: 572, y: 306, width: 100, color: 'golden' }),
});
export class ActivityDial extends skinned(DialPage, LuckyWheelSkin) {
  private get dial() {
    return gd.activity.dialData[this.actMsg.id];
  }
  protected get draws(): number {
    return this.dial?.wheelNum ?? 0;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_go.visible = Logic.mayBuy();
    this.btn_go.on(TP, () => Logic.checkLinkOpen(this.actMsg.link));
  }
  protected override onGoto(): void {
    if (this.dial?.cost) askOnce(QuestionId.turnDial, () => super.onGoto(), this.dial.cost);
    else if (this.dial) super.onGoto();
  }
  protected showCounters(): void {
    this.updataHasGet();
  }
  updataHasGet(): void {
    if (!this.dial) return;
    const { cost, wheelNum, extraRechargeCount, income } = this.dial;
    this.txt_leftTime.markup = `${cost ? `消耗：${green(cost)}灵符\n` : ''}剩余抽奖次数：${green(wheelNum)}`;
    this.img_1.visible = this.txt_need.visible = extraRechargeCount > 0;
    this.txt_max.visible = !extraRechargeCount;
    this.txt_need.text = extraRechargeCount;
    this.txt_hasget.text = income;
  }
}

const LuckWheelSkin = dialSkin({
  txt_num: label('', { ...centred, y: 190, size: 18 }),
  txt_recharge: label('', { ...centred, y: 250, height: 60 }),
});
export class ActivityLuckDial extends skinned(DialPage, LuckWheelSkin) {
  private get info() {
    return gd.activity.fuliWheelInfo[this.actMsg.id];
  }
  protected get draws(): number {
    return this.info?.canDrawCount ?? 0;
  }
  protected showCounters(): void {
    this.updataLabel();
  }
  updataLabel(): void {
    if (!this.info) return;
    const { canDrawCount, extraRechargeCount } = this.info;
    this.txt_num.markup = `可抽奖次数：${green(canDrawCount)}次`;
    this.txt_recharge.markup = extraRechargeCount ? `再充${green(extraRechargeCount)}灵符\n即可获得得一次抽奖次数` : '转盘次数已全部获取';
  }
}
