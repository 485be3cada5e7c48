// Tells of the day's events a few minutes before they begin.
import { clock, cm, gd, platformManager, uim } from '../globals.ts';
import type { DailyActivityTimeRow } from '../tables/rules.ts';
import { tellNews } from '../ui/news.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Logic } from '../utils/Logic.ts';

const AHEAD = 5 * 60_000;

export class ActivityRemindManager {
  /** The sign-up for the nation war is offered. */
  showGZ = false;
  private timer = 0;

  /** Waits for the next event; call it whenever the day or the player's place has changed. */
  settime(): void {
    clock.clear(this.timer);
    this.timer = 0;
    const ahead = (row: DailyActivityTimeRow) => DateUtil.getActivityForeshow(row, 0, true) - AHEAD;
    const next = Object.values(cm.dailyActivityTime)
      .filter(
        (row): row is DailyActivityTimeRow =>
          row?.reminder === 1 && !DateUtil.isAllDay(row) && !platformManager.isCurPlatform(row.platform),
      )
      .filter((row) => ahead(row) > -AHEAD)
      .sort((a, b) => ahead(a) - ahead(b))[0];
    if (next) this.timer = clock.after(Math.max(0, ahead(next)), () => this.remind(next));
  }
  /** An event is over: so many seconds until it opens again, or since it ended. */
  checkNext(_seconds: number): void {
    this.settime();
  }
  private remind(row: DailyActivityTimeRow): void {
    const isKnown = () => gd.union.closeActivityAvce || !!Logic.lackForEvent(row.id);
    tellNews(() => (isKnown() ? null : uim.show(UIType.eventNotice, new UIData(row))));
    // The next one is looked for when this one has begun, also by whoever has put this one's notice away.
    this.timer = clock.after(Math.max(0, DateUtil.getActivityForeshow(row, 0)) + 1000, () => {
      gd.union.closeActivityAvce = false;
      this.settime();
    });
  }
}
