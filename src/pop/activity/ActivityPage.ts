// The page of one activity: its host shows it with the activity's row. It tells description and time and draws itself anew when something changes.
import type { Note } from '../../data/notifications.ts';
import { gd } from '../../globals.ts';
import type { Image } from '../../kit/image.ts';
import type { Label } from '../../kit/label.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { ActivityRow } from '../../tables/activities.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { Countdown } from '../../utils/Countdown.ts';

/** Of activities without a picture of their own. */
const BANNER = 'party-flags';

export abstract class ActivityPage extends UIBase {
  declare readonly img_banner: Image;
  declare readonly txt_desc: Label;
  declare readonly txt_time: Label;
  declare readonly txt_left: Label;
  /** Notifications after which it is drawn anew: a group, a goal's state, a goal's progress. */
  protected readonly redraws: ReadonlySet<Note> = new Set<Note>(['activityGroup', 'activityGoal', 'goalProgress']);
  private countdown: Countdown | null = null;

  get actMsg(): ActivityRow {
    return this.opd.data as ActivityRow;
  }
  /** Whether the time is told. */
  protected get timed(): boolean {
    return true;
  }
  /** With so many seconds left or more there is no end to tell of. */
  protected get endless(): number {
    return Number.POSITIVE_INFINITY;
  }
  /** How the time left is told. */
  protected leftOf(seconds: number): string {
    return ActivityTimeUtil.leftOf(seconds, this.actMsg);
  }
  protected abstract updateInfo(): void;

  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.activity);
    this.txt_desc.markup = ActivityTimeUtil.getActivtyDesc(this.actMsg);
    this.img_banner.source = ResUrl.url(this.actMsg.picture || BANNER, 36);
    this.showTime();
    this.updateInfo();
    gd.activity.markOpened(this.actMsg.id);
  }
  override update(id: Note, _payload?: unknown): void {
    if (id === 'newDay') this.refr();
    else if (this.redraws.has(id)) this.updateInfo();
  }
  protected showTime(): void {
    this.countdown ??= new Countdown(this, (seconds) => {
      this.txt_left.markup = this.leftOf(seconds);
    });
    const window = this.timed ? ActivityTimeUtil.checkActivityLastTime(this.actMsg) : null;
    const time = window && window.timedis < this.endless ? window : null;
    this.txt_time.text = time && `活动时间：${time.timelimit}`;
    this.txt_left.visible = !!time;
    if (time) this.countdown.until(time.endtime);
    else this.countdown.stop();
  }
}
