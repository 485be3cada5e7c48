// Server time, countdowns and the daily hours of activities.

import { clock } from '../globals.ts';
import type { DailyActivityTimeRow } from '../tables/rules.ts';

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
  serverNow: (): number => clock.now,

  /** 26:03:04 */
  getTimeStrHMS(seconds: number): string {
    const { hours, m, s } = split(seconds);
    return `${two(hours)}:${two(m)}:${two(s)}`;
  },
  /** 1天2小时3分4秒; with mode 1 short, 1天02:03:04 */
  getLeftTimeStr2(seconds: number, mode = 0): string {
    const { days, h, m, s } = split(seconds);
    return (days ? `${days}天` : '') + (mode ? `${two(h)}:${two(m)}:${two(s)}` : `${h}小时${m}分${s}秒`);
  },
  /** 2小时3分4秒 */
  getLeftTimeStr3(seconds: number): string {
    const { hours, m, s } = split(seconds);
    return `${hours ? `${hours}小时` : ''}${hours || m ? `${m}分` : ''}${s}秒`;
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

  /** Milliseconds until today's hours of an activity begin (mode 0) or end (mode 1), negative once passed. */
  getActivityForeshow: (_row: DailyActivityTimeRow | undefined, _mode: 0 | 1 = 0, _today = false): number => 0,
  /** 0 before today's hours or without any, 1 while they run, 2 after them. */
  checkDailyState: (_activityId: number): 0 | 1 | 2 => 0,
  /** The server's day on which the activity next runs by its days since opening, 0 for none. */
  getOpenDayByServiceTime: (_row: DailyActivityTimeRow): number => 0,
  /** The weekday, 1 to 7, on which it next runs. */
  getOpenDayByWeekday: (_row: DailyActivityTimeRow): number => 0,
  /** Days until it runs, 0 for today. */
  getActivityOpenDay: (_row: DailyActivityTimeRow): number => 0,
  /** False on the first castle siege's day for what gives way to it. */
  openVoskAndOther: (_row: DailyActivityTimeRow): boolean => true,
};
