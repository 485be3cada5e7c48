// When operating activities run.
import { gd } from '../globals.ts';
import { type ActivityRow, ActivityTime } from '../tables/activities.ts';
import { DateUtil } from './DateUtil.ts';
import { activityRuns, type Calendar, dayOfActivity } from './rules/activityDays.ts';

const DAY = 86_400_000;
/** That many days mean that there is no end: each day counts down for itself. */
const isEndless = ({ showOverTime = 0 }: ActivityRow): boolean => showOverTime >= 999;

export type ActivityWindow = {
  /** 2026年3月1日 —— 2026年3月7日; 每天 0:00-24:00 */
  timelimit: string;
  /** Seconds until the end, 0 or less once it is over. */
  timedis: number;
  /** Server seconds. */
  endtime: number;
  open: boolean;
};
const dateOf = (ms: number): string => {
  const date = new Date(ms);
  return `${date.getFullYear()}年${date.getMonth() + 1}月${date.getDate()}日`;
};
const windowOf = (first: number, end: number): ActivityWindow => {
  const now = DateUtil.serverNow();
  const timedis = Math.ceil((end - now) / 1000);
  // It ends as its last day does.
  return { timelimit: `${dateOf(first)} —— ${dateOf(end - DAY)}`, timedis, endtime: end / 1000, open: timedis > 0 && first < now };
};
const announcedEnd = ({ id }: ActivityRow): number =>
  gd.activity.activityType14[id] ?? Object.values(gd.activity.conditionActivity).find((one) => one?.activityId === id)?.endTime ?? 0;

const calendar = (): Calendar => {
  const { openDay, createDay, hefuTime, curZeroTime } = gd.serv;
  const mergeDay = hefuTime ? Math.round((curZeroTime - hefuTime) / DAY) + 1 : 0;
  return { openDay, createDay, mergeDay, now: DateUtil.serverNow() / 1000 };
};

export const ActivityTimeUtil = {
  /** The day of the activity, 1 on its first. */
  dayOf: (row: ActivityRow): number => dayOfActivity(row, calendar()),
  /** Whether it runs; by `shown` also while its page can still be seen afterwards. */
  checkActivityState: (row: ActivityRow, shown = true): boolean =>
    row.timeType === ActivityTime.announced ? DateUtil.serverNow() / 1000 < announcedEnd(row) : activityRuns(row, calendar(), shown),
  /** From its first day to its last one; null for what has no end at all. */
  checkActivityLastTime(row: ActivityRow): ActivityWindow | null {
    const { timeType = ActivityTime.opened, startTime = 1, overTime, showOverTime, fixStartTime = 0, fixOverTime } = row;
    if (timeType === ActivityTime.announced) {
      const end = announcedEnd(row);
      return end ? ActivityTimeUtil.getTimeByTimestamp(DateUtil.serverNow() / 1000, end) : null;
    }
    if (timeType === ActivityTime.fixed) return fixOverTime ? ActivityTimeUtil.getTimeByTimestamp(fixStartTime, fixOverTime) : null;
    const last = overTime ?? showOverTime;
    const window = last ? ActivityTimeUtil.getTimeByTypeDay(startTime, last, timeType) : null;
    return window && isEndless(row) ? { ...window, timelimit: '每天 0:00-24:00' } : window;
  },
  getActivtyDesc: ({ description = '' }: ActivityRow): string => description,

  /** From day `startDay` to day `days`, counted from the server's opening, 1, the merge of servers, 2, or the role's creation, 3. */
  getTimeByTypeDay(startDay: number, days: number, kind: 1 | 2 | 3 = 1): ActivityWindow {
    const { openTime, hefuTime, openDay, createDay } = gd.serv;
    const since = [0, openTime, hefuTime, openTime + (openDay - createDay) * DAY][kind] ?? 0;
    return windowOf(since + (startDay - 1) * DAY, since + days * DAY);
  },
  /** Server seconds. */
  getTimeByTimestamp(start: number, end: number): ActivityWindow {
    const { timedis, endtime } = windowOf(start * 1000, end * 1000);
    // The last day is the one in which it ends, also when that is not at midnight.
    return {
      timelimit: `${dateOf(start * 1000)} —— ${dateOf(end * 1000 - 1)}`,
      timedis,
      endtime,
      open: timedis > 0 && start * 1000 <= DateUtil.serverNow(),
    };
  },
  /** So many of the seconds left are told: of endless activities those of the day. */
  toldOf: (seconds: number, row: ActivityRow): number => (seconds > 86_400 && isEndless(row) ? seconds % 86_400 : seconds),
  /** What pages write below their description. */
  leftOf(seconds: number, row: ActivityRow | undefined): string {
    if (seconds <= 0 || !row) return '活动倒计时：活动已结束';
    const told = ActivityTimeUtil.toldOf(seconds, row);
    return `活动倒计时：${told < seconds ? DateUtil.getLeftTimeStr2(told) : DateUtil.getLeftTimeStr3(told)}`;
  },
};
