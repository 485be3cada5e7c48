// Announces the next event of the day, and counts down to it.
import { TP } from '../engine/touch.ts';
import { gd, uim } from '../globals.ts';
import { button, image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { ResUrl } from '../shell/ResUrl.ts';
import type { DailyActivityTimeRow } from '../tables/rules.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Countdown } from '../utils/Countdown.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Logic } from '../utils/Logic.ts';
import { closeNews, NEWS, NewsBase } from './NewsCard.ts';

const CHALLENGES = { window: UIType.bosses, daily: 9 } as const;
const ICONS = 34;
/** Activities of this type run on a day of their own in the server's first week. */
const FIRST_WEEK = { type: 2, days: 7 };
const MINUTE = 60_000;

const ActivityAdvanceSkin = skin(NEWS, {
  bg: image('card', { ...NEWS, grid: 16, touchEnabled: true }),
  img_icon: image('', { x: 14, y: 20, width: 52, height: 52 }),
  txt_name: label('', { x: 76, y: 12, size: 16, bold: true, color: 'heading' }),
  txt_time: label('', { x: 76, y: 34, size: 13, color: 'good' }),
  btn_go: button('前 往', { x: 172, y: 56, width: 76, height: 28, size: 14 }),
  closeBtn: closeNews(),
});

/** When it begins and ends, in server seconds. */
export function timesOf(row: DailyActivityTimeRow): [start: number, end: number] {
  const { openDay, curZeroTime } = gd.serv;
  const now = DateUtil.serverNow();
  const firstWeek = row.activityType === FIRST_WEEK.type && openDay <= FIRST_WEEK.days && openDay === Number(row.serviceTime);
  const end = firstWeek ? curZeroTime + row.overTime * MINUTE : now + DateUtil.getActivityForeshow(row, 1);
  return [(now + DateUtil.getActivityForeshow(row, 0)) / 1000, end / 1000];
}

export class ActivityAdvanceCtrl extends skinned(NewsBase, ActivityAdvanceSkin) {
  private runs = false;
  private readonly countdown = new Countdown(
    this,
    (left) => {
      this.txt_time.text = `${this.runs ? '进行中，剩余' : '距离开始'} ${DateUtil.getTimeStrHMS(left)}`;
    },
    () => this.showInfo(),
  );

  get cfg(): DailyActivityTimeRow {
    return this.opd.data as DailyActivityTimeRow;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.bg.on(TP, () => uim.has(CHALLENGES.window) && uim.show(CHALLENGES.window, new UIData(undefined, CHALLENGES.daily)));
    this.btn_go.on(TP, () => {
      const { link } = this.cfg;
      this.known();
      Logic.checkLinkOpen2(link);
    });
    this.closeBtn.on(TP, () => this.known());
  }
  /** The player knows: there is no need to remind her again. */
  private known(): void {
    gd.union.closeActivityAvce = true;
    this.closeUI();
  }
  protected override refr(): void {
    this.txt_name.text = this.cfg.name ?? '';
    this.img_icon.source = ResUrl.url(this.cfg.icon ?? 'alarm-clock', ICONS);
    this.btn_go.visible = !!this.cfg.link;
    this.showInfo();
  }
  private showInfo(): void {
    const [start, end] = timesOf(this.cfg);
    const now = DateUtil.serverNow() / 1000;
    this.runs = start <= now;
    if (end <= now) this.closeUI();
    else this.countdown.until(this.runs ? end : start);
  }
}
