// Announces the next activity of the day on a button of the bar: how long until it begins, and that it runs.
import { assign } from '../../../engine/assign.ts';
import { clock } from '../../../globals.ts';
import { shortTime } from '../../../homeui/line/RoundButton.ts';
import { Image } from '../../../kit/image.ts';
import type { DailyActivityTimeRow } from '../../../tables/rules.ts';
import { DateUtil } from '../../../utils/DateUtil.ts';
import type { ActiveButton } from './ActiveButton.ts';

const SECOND = 1000;

export class ActiveAlertUtil {
  /** Milliseconds until it ends and until it begins, negative once passed. */
  overtime = 0;
  opentime = 0;
  private readonly _btn: ActiveButton | undefined;
  private readonly cfg: DailyActivityTimeRow | undefined;
  private readonly checkNext: (ms: number) => void;
  private _imag: Image | null = null;
  private timekey1 = 0;

  /** `checkNext` looks for the one after it. */
  constructor(btn: ActiveButton | undefined, cfg: DailyActivityTimeRow | undefined, checkNext: (ms: number) => void) {
    this._btn = btn;
    this.cfg = cfg;
    this.checkNext = checkNext;
    btn?.owns(() => this.clearTime1());
  }
  showInfo(): void {
    const { _btn, cfg } = this;
    if (!_btn || !cfg) {
      console.log(_btn ? '活动预告cfg==null' : '活动预告_btn==null');
      return;
    }
    this.clearTime1();
    // At the upper left of the button's picture; on the right is the dot.
    this._imag ??= _btn.addChild(assign(new Image(), { width: 36, height: 15, x: -12, y: -8, measurable: false }));
    this._imag.source = `actbtn_yg${cfg.icon ?? ''}`;
    this.tick();
  }
  private tick(): void {
    this.overtime = DateUtil.getActivityForeshow(this.cfg, 1);
    this.opentime = DateUtil.getActivityForeshow(this.cfg, 0);
    if (this.overtime <= 0) {
      this.stops();
      this.checkNext(this.opentime > 0 ? this.opentime : this.overtime);
      return;
    }
    const left = Math.ceil(this.opentime / SECOND);
    if (this._btn) this._btn.announcement = left > 0 ? shortTime(left) : '进行中';
    this.timekey1 = clock.after(left > 0 ? SECOND : this.overtime, () => this.tick());
  }
  clearTime1(): void {
    clock.clear(this.timekey1);
    this.timekey1 = 0;
  }
  /** Takes it off the button. */
  stops(): void {
    this.clearTime1();
    this._imag?.dispose();
    this._imag = null;
    if (this._btn && !this._btn.destroyed) this._btn.announcement = '';
  }
}
