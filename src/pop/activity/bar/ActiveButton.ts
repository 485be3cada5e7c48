// A button of the activity bar: icon, red dot, glow, and a short text or countdown below it. Its own middle is the icon's.
import { Box } from '../../../engine/box.ts';
import { TP } from '../../../engine/touch.ts';
import { cm, gd } from '../../../globals.ts';
import { Image } from '../../../kit/image.ts';
import { Label } from '../../../kit/label.ts';
import { ResUrl } from '../../../shell/ResUrl.ts';
import { Vars } from '../../../shell/Vars.ts';
import type { ActiveButtonRow } from '../../../tables/activities.ts';
import { loopEffect } from '../../../ui/loopEffect.ts';
import { updateHint } from '../../../ui/marks.ts';
import { normalTips } from '../../../ui/normalTips.ts';
import { ActivityTimeUtil } from '../../../utils/ActivityTimeUtil.ts';
import { Countdown } from '../../../utils/Countdown.ts';
import { DateUtil } from '../../../utils/DateUtil.ts';
import { Html } from '../../../utils/Html.ts';
import { Logic } from '../../../utils/Logic.ts';
import { splitNum } from '../../../utils/packed.ts';

export const ButtonId = { firstCharge: 17, firstPurchase: 1025, task: 20, task2: 108, war: 63, dreamland: 999, channel5: 1003 } as const;
const TASK = 29;
const ICON = 44;
const FIRST: readonly number[] = [ButtonId.firstCharge, ButtonId.firstPurchase];
/** Texts of these hang lower. */
const LOW: readonly number[] = [...FIRST, ButtonId.task];
const GLOW = 'act_effect';

const now = () => DateUtil.serverNow() / 1000;
/** The end of what a button counts down to, in server seconds; 0 for nothing. */
const ENDS: Record<number, () => number> = {
  [ButtonId.task]: () => (gd.activity.checkTimeLimitOver(TASK) ? (gd.activity.timelimits[TASK]?.time ?? 0) : 0),
  [ButtonId.task2]: () => (gd.activity.checkTimeLimitOver(TASK) ? (gd.activity.timelimits[TASK]?.time ?? 0) : 0),
  /** Nothing stands there during the war's first hour. */
  [ButtonId.war]: () => (gd.union.voskStartTime > now() ? gd.union.voskStartTime : 0),
  [ButtonId.firstCharge]: () => gd.recharge.offerEnds,
  [ButtonId.firstPurchase]: () => gd.recharge.offerEnds,
  [ButtonId.dreamland]: () => now() + gd.arpgInst.dreamlandTime,
};

export class ActiveButton extends Box {
  readonly btnMsg: ActiveButtonRow;
  private readonly _imag = new Image();
  private _txt_desc: Label | null = null;
  private _spimg: Image | null = null;
  private tellsTime = true;
  private readonly countdown = new Countdown(
    this,
    (seconds) => {
      if (seconds) this.addDescTxt(Html.str(DateUtil.getTimeStrHMS(seconds), Html.New101));
      else this.removeDescTxt();
    },
    () => FIRST.includes(this.btnMsg.id) && gd.player.checkShowFirstDialog(true),
  );

  constructor(row: ActiveButtonRow) {
    super();
    this.btnMsg = row;
  }
  protected override createChildren(): void {
    const { icon, data, tips } = this.btnMsg;
    Object.assign(this._imag, { source: ResUrl.url(icon, 34), width: ICON, height: ICON, touchEnabled: true, cursor: 'pointer' });
    this._imag.pivot.set(ICON / 2);
    this.addChild(this._imag);
    const press = (scale: number) => () => this._imag.scale.set(scale);
    this._imag.on('pointerdown', press(0.9)).on('pointerup', press(1)).on('pointerupoutside', press(1));
    this._imag.on(TP, () => Logic.checkLinkOpen(data));
    if (tips) normalTips(this._imag, tips);
    this.loadComplete();
    if (FIRST.includes(this.btnMsg.id)) gd.recharge.checkShouChongDJS();
  }
  /** Glow and text, as they are now. */
  loadComplete(): void {
    const { id, effect = 0, group, text } = this.btnMsg;
    const visited = effect === 2 && !!gd.activity.grouptimes[id];
    this.showEffect((effect > 0 && !visited) || (id === ButtonId.channel5 && Number(Vars.$channel) === 5));
    if (group === 0 && text) this.addDescTxt(text);
    else this.removeDescTxt();
    this.checkTime(this.ends());
  }
  updateText(): void {
    this.checkTime(this.ends());
  }
  private ends(): number {
    const { id, timer, data } = this.btnMsg;
    if (!timer) return ENDS[id]?.() ?? 0;
    const [, group = 0] = splitNum(data, '#');
    const [first] = Object.keys(gd.angler.activity_groups[group] ?? {});
    const row = cm.activitys[first ?? 0];
    return (row && ActivityTimeUtil.checkActivityLastTime(row)?.endtime) ?? 0;
  }
  /** Counts down to an end in server seconds; what is over leaves no text. */
  checkTime(end: number): void {
    if (end > now()) this.countdown.until(end);
    else {
      this.countdown.stop();
      if (!this.btnMsg.text || this.btnMsg.group !== 0) this.removeDescTxt();
    }
  }

  addDescTxt(text: string, x = -43, y = LOW.includes(this.btnMsg.id) ? 35 : 27): void {
    this._txt_desc ??= this.addChild(
      Object.assign(new Label(), { width: 86, size: 13, align: 'center', color: Html.New160, measurable: false }),
    );
    this._txt_desc.markup = text;
    this._txt_desc.position.set(x, y);
    this._txt_desc.visible = this.tellsTime;
  }
  removeDescTxt(): void {
    this._txt_desc?.dispose();
    this._txt_desc = null;
  }
  /** What stands beside it tells the time in its place. */
  set descVisible(on: boolean) {
    this.tellsTime = on;
    if (this._txt_desc) this._txt_desc.visible = on;
  }
  /** An advertisement beside it. */
  addDescImg(): void {
    this._spimg ??= this.addChild(Object.assign(new Image(), { source: 'bg_zhigouad', x: -260, y: -20, measurable: false }));
  }
  removeDescImg(): void {
    this._spimg?.dispose();
    this._spimg = null;
  }
  showEffect(on: boolean): void {
    loopEffect(this, GLOW, on, -30, -30);
  }
  /** Something waits behind it. */
  hinted = false;
  showAnglerVisible(on: boolean): void {
    this.hinted = on;
    updateHint(this._imag, on, -2, 4);
  }
}
