// Server time, countdowns and the daily hours of activities.
import { clock, cm, gd } from '../globals.ts';
import type { DailyActivityTimeRow } from '../tables/rules.ts';
import { splitNum } from './packed.ts';

const MINUTES = 24 * 60;
const two = (n: number) => String(n).padStart(2, '0');
const split = (seconds: number) => {
  const s = Math.max(0, Math.floor(seconds));
  return {
    days: Math.floor(s / 86400),
    hours: Math.floor(s / 3600),
    h: Math.floor((s % 86400) / 3600),
    m: Math.floor((s % 3600) / 60),
    s: s % 60,
  };
};

export const DateUtil = {
  /** Server time in milliseconds. */
  serverNow: (): number => gd.serv.servertime + clock.now,

  /** The time of day at a moment in server seconds: 08:05 */
  getHour(seconds: number): string {
    const at = new Date(seconds * 1000);
    return `${two(at.getHours())}:${two(at.getMinutes())}`;
  },
  /** 26:03:04 */
  getTimeStrHMS(seconds: number): string {
    const { hours, m, s } = split(seconds);
    return `${two(hours)}:${two(m)}:${two(s)}`;
  },
  /** 1天2小时3分4秒; with mode 1 without the seconds while there are days, and then short, 02:03:04 */
  getLeftTimeStr2(seconds: number, mode = 0): string {
    const { days, h, m, s } = split(seconds);
    if (!mode) return `${days ? `${days}天` : ''}${h}小时${m}分${s}秒`;
    return days ? `${days}天${h}小时${m}分` : `${two(h)}:${two(m)}:${two(s)}`;
  },
  /** 2小时3分4秒, and before that the days if there are any */
  getLeftTimeStr3(seconds: number): string {
    const { days, h, m, s } = split(seconds);
    if (days) return DateUtil.getLeftTimeStr2(seconds);
    return `${h ? `${h}小时` : ''}${h || m ? `${m}分` : ''}${s}秒`;
  },
  /** A length of time without its zeros: 1天2小时, 30分钟 */
  getLeftTimeStr6(seconds: number): string {
    const { days, h, m, s } = split(seconds);
    const text = (days ? `${days}天` : '') + (h ? `${h}小时` : '') + (m ? `${m}分钟` : '') + (s ? `${s}秒` : '');
    return text || '0秒';
  },
  /** 03:04, with hours only when there are some */
  getTimeLeft(seconds: number): string {
    const { hours, m, s } = split(seconds);
    return `${hours ? `${two(hours)}:` : ''}${two(m)}:${two(s)}`;
  },
  /** 03分04秒 */
  getTimeLeft1(seconds: number): string {
    const { hours, m, s } = split(seconds);
    return `${hours ? `${hours}时` : ''}${two(m)}分${two(s)}秒`;
  },

  /** Milliseconds until an activity's hours of the day begin (mode 0) or end (mode 1), negative once passed; `today` also when it does not run today. */
  getActivityForeshow(row: DailyActivityTimeRow | undefined, mode: 0 | 1 = 0, today = false): number {
    if (!row || (today && !runsToday(row))) return -1;
    return gd.serv.curZeroTime + (mode ? row.overTime : row.startTime) * 60_000 - DateUtil.serverNow();
  },
  /** Open at any hour: there is nothing to announce. */
  isAllDay: ({ startTime, overTime }: DailyActivityTimeRow): boolean => overTime - startTime >= MINUTES,
  /** 0 before today's hours or without any, 1 while they run, 2 after them. */
  checkDailyState(activityId: number): 0 | 1 | 2 {
    const row = cm.dailyActivityTime[activityId];
    if (!row || !runsToday(row) || DateUtil.getActivityForeshow(row, 0) > 0) return 0;
    return DateUtil.getActivityForeshow(row, 1) > 0 ? 1 : 2;
  },
  /** The next day since the opening on which it runs by `serviceTime`, 0 for none. */
  getOpenDayByServiceTime: (row: DailyActivityTimeRow): number =>
    splitNum(row.serviceTime, '#').find((day) => day > 0 && day >= gd.serv.openDay) ?? 0,
  /** The weekday on which it next runs. */
  getOpenDayByWeekday(row: DailyActivityTimeRow): number {
    const days = splitNum(row.weekday, '#');
    return days.find((day) => day >= gd.serv.curWeekDay) ?? days[0] ?? 0;
  },
  /** Days until it runs, 0 for today. */
  getActivityOpenDay(row: DailyActivityTimeRow): number {
    const day = DateUtil.getOpenDayByServiceTime(row);
    if (day) return day - gd.serv.openDay;
    if (!row.weekday) return 0;
    return (DateUtil.getOpenDayByWeekday(row) + 7 - gd.serv.curWeekDay) % 7;
  },
  /** False on the day of the first castle siege for what gives way to it. */
  openVoskAndOther: (row: DailyActivityTimeRow): boolean =>
    gd.serv.openDay !== cm.dailyActivityTime[1]?.serviceStart || (row.activityType !== 27 && row.activityType !== 30),
};

/** By the days since the server's opening as long as these last, then by weekday. */
function runsToday({ serviceStart = 0, serviceFinish = Number.POSITIVE_INFINITY, serviceTime, weekday }: DailyActivityTimeRow): boolean {
  const { openDay, curWeekDay } = gd.serv;
  if (openDay < serviceStart || openDay > serviceFinish) return false;
  const days = splitNum(serviceTime, '#');
  if (Math.max(0, ...days) >= openDay) return days.includes(openDay);
  return !weekday || splitNum(weekday, '#').includes(curWeekDay);
}
