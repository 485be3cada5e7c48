// A hunt that is paid with precious currency: buttons for one or many, their prices, and the question before.
import { itemText } from '../../controls/itemName.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import type { Button } from '../../kit/button.ts';
import type { Label } from '../../kit/label.ts';
import type { CheckBox } from '../../kit/toggle.ts';
import type { ActivityRow } from '../../tables/activities.ts';
import type { GlobalId } from '../../tables/names/global.ts';
import type { TextId } from '../../tables/names/texts.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { Html } from '../../utils/Html.ts';
import { Lang } from '../../utils/Lang.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { untilEnd } from '../../utils/untilEnd.ts';

const PRICED = 2;
const [PAID, SHORT] = [149, 148];

export abstract class HuntAct extends UIBase {
  /** Where the page around it has none. */
  declare readonly img_desc?: Button;
  declare readonly btn_check: CheckBox;
  declare readonly txt_time: Label;
  declare readonly txt_left: Label;
  /** The global value of the prices, the question and the rules. */
  protected abstract readonly prices: GlobalId;
  protected abstract readonly question: TextId;
  protected abstract readonly rules: TextId;
  /** Each button with its price, and for how many hunts it is when the price does not say. */
  protected abstract ways: readonly (readonly [button: Button, price: Label, count?: number])[];
  private readonly left = new Countdown(this, (seconds) => {
    if (this.row) this.txt_left.text = ActivityTimeUtil.leftOf(seconds, this.row);
  });

  protected get activityId(): number {
    return Number(this.opd.data);
  }
  protected get row(): ActivityRow | undefined {
    return cm.activitys[this.activityId];
  }
  protected override myCreated(): void {
    super.myCreated();
    for (const [at, [button]] of this.ways.entries()) button.on(TP, () => this.ask(at));
    this.img_desc?.on(TP, () => showRules(this.rules));
    this.btn_check.change.on((skip) => {
      gd.xunbao.showRewardDialog = !skip;
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.xunbao);
    const { activityId, row } = this;
    const time = untilEnd(this.left, row);
    net.HuntModel.ins().askFinds(activityId);
    net.HuntModel.ins().askMilestones(activityId);
    this.btn_check.selected = !gd.xunbao.showRewardDialog;
    this.txt_time.markup = time && Html.str(time.timelimit, 'good');
    this.showPrices();
  }
  private way(at: number): { count: number; price: number } {
    const [count = 1, price = 0] = pairs(String(cm.global[this.prices]?.value ?? ''))[at] ?? [];
    return { count: this.ways[at]?.[2] ?? count, price };
  }
  private ask(at: number): void {
    const { count, price } = this.way(at);
    const hunt = () => net.HuntModel.ins().hunt(this.activityId, count);
    askOnce({ ask: Lang.getId(this.question), flag: [gd.xunbao, 'ask_xunbao'] }, hunt, price, count);
  }
  protected showPrices(): void {
    const owned = gd.bag.getCount(PRICED, { merge: true });
    for (const [at, [, label]] of this.ways.entries()) {
      const { price } = this.way(at);
      label.markup = `消耗${itemText(PRICED)}：${Html.str(price, Logic.getCol(owned >= price ? PAID : SHORT))}`;
    }
  }
  /** What was found is told, unless the player wants to go on at once. */
  protected found(result: unknown): void {
    CommonUtils.showonceEffect('openBoxEff1', this, this.width / 2, 120);
    if (gd.xunbao.showRewardDialog) uim.show(UIType.ballHuntResult, new UIData(result, this.prices, this.question));
  }
}
