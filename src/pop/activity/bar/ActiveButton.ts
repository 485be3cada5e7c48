// A button of the activity bar, with its glow, and what it tells or counts down to.

import { Signal } from '../../../engine/signal.ts';
import { TP } from '../../../engine/touch.ts';
import { cm, gd } from '../../../globals.ts';
import { RoundButton, shortTime } from '../../../homeui/line/RoundButton.ts';
import { gameVars } from '../../../host/gameVars.ts';
import { ResUrl } from '../../../shell/ResUrl.ts';
import type { ActiveButtonRow } from '../../../tables/activities.ts';
import { loopEffect } from '../../../ui/loopEffect.ts';
import { normalTips } from '../../../ui/normalTips.ts';
import { ActivityTimeUtil } from '../../../utils/ActivityTimeUtil.ts';
import { Countdown } from '../../../utils/Countdown.ts';
import { DateUtil } from '../../../utils/DateUtil.ts';
import { Logic } from '../../../utils/Logic.ts';
import { splitNum } from '../../../utils/packed.ts';

export const ButtonId = { firstCharge: 17, firstPurchase: 1025, task: 20, task2: 108, war: 63, dreamland: 999, channel5: 1003 } as const;
const TASK = 29;
const FIRST: readonly number[] = [ButtonId.firstCharge, ButtonId.firstPurchase];
const GLOW = 'act_effect';

const now = () => DateUtil.serverNow() / 1000;
const taskEnds = () => (gd.activity.checkTimeLimitOver(TASK) ? (gd.activity.timelimits[TASK]?.time ?? 0) : 0);
/** The end of what a button counts down to, in server seconds; 0 for nothing. */
const ENDS: Record<number, () => number> = {
  [ButtonId.task]: taskEnds,
  [ButtonId.task2]: taskEnds,
  /** Nothing stands there during the war's first hour. */
  [ButtonId.war]: () => (gd.union.voskStartTime > now() ? gd.union.voskStartTime : 0),
  [ButtonId.dreamland]: () => now() + gd.arpgInst.dreamlandTime,
};

export class ActiveButton extends RoundButton {
  readonly btnMsg: ActiveButtonRow;
  /** What it has counted down to is there: other buttons may show now. */
  readonly over = new Signal();
  private tellsOffer = false;
  private announced = '';
  private readonly countdown = new Countdown(
    this,
    (seconds) => {
      this.told = seconds ? shortTime(seconds) : '';
    },
    () => {
      if (FIRST.includes(this.btnMsg.id)) gd.player.checkShowFirstDialog(true);
      this.after(0, () => this.over.emit());
    },
  );

  constructor(row: ActiveButtonRow) {
    super();
    this.btnMsg = row;
    this.up = ResUrl.url(row.icon, 34);
    this.text = row.name;
  }
  protected override createChildren(): void {
    super.createChildren();
    const { id, data, tips } = this.btnMsg;
    this.on(TP, () => Logic.checkLinkOpen(data));
    if (tips) normalTips(this, tips);
    this.loadComplete();
    if (FIRST.includes(id)) gd.recharge.checkShouChongDJS();
  }
  /** Glow and text, as they are now. */
  loadComplete(): void {
    const { id, effect = 0 } = this.btnMsg;
    const visited = effect === 2 && !!gd.activity.grouptimes[id];
    this.showEffect((effect > 0 && !visited) || (id === ButtonId.channel5 && Number(gameVars.channel) === 5));
    this.updateText();
  }
  /** What is over leaves no countdown. */
  updateText(): void {
    const { group, text } = this.btnMsg;
    const end = this.ends();
    this.countdown.stop();
    this.told = this.announced || (group === 0 && text ? text : '');
    if (!this.announced && end > now()) this.countdown.until(end);
  }
  /** What comes next, or runs, goes before all else; none for ''. */
  set announcement(text: string) {
    if (text === this.announced) return;
    this.announced = text;
    this.updateText();
  }
  /** The time of the first offers stands in one place only. */
  set offerTime(on: boolean) {
    if (on === this.tellsOffer) return;
    this.tellsOffer = on;
    this.updateText();
  }
  private ends(): number {
    const { id, timer, data } = this.btnMsg;
    if (FIRST.includes(id)) return this.tellsOffer && !gd.recharge.newFirstzhigou ? gd.recharge.offerEnds : 0;
    if (!timer) return ENDS[id]?.() ?? 0;
    const [, group = 0] = splitNum(data, '#');
    // The hall of fame has no goals that the server would tell.
    const [told = Object.values(cm.activitys).find((one) => one?.group === group)?.id ?? 0] = Object.keys(
      gd.angler.activity_groups[group] ?? {},
    );
    const row = cm.activitys[told];
    return (row && ActivityTimeUtil.checkActivityLastTime(row)?.endtime) ?? 0;
  }
  showEffect(on: boolean): void {
    loopEffect(this, GLOW, on, -8, -8);
  }
  showAnglerVisible(on: boolean): void {
    this.hint(on);
  }
}
