// What the calendar lists for a day.
import { cm, gd, platformManager } from '../../globals.ts';
import type { CalendarRow } from '../../tables/welfare.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { splitNum } from '../../utils/packed.ts';

const DAY = 1440;
/** What runs now, what is still to come, what can wait because it runs all day, and what is over. */
const [NOW, LATER, ALWAYS, OVER] = [0, 1, 2, 3];
function turnOf(activityId: number): number {
  const { startTime = 0, overTime = 0 } = cm.dailyActivityTime[activityId] ?? {};
  const state = DateUtil.checkDailyState(activityId);
  if (state !== 1) return state ? OVER : LATER;
  return overTime - startTime < DAY ? NOW : ALWAYS;
}

export type Event = { cfg: CalendarRow; day: number };
/** Monday is 1, Sunday 7. */
export const weekday = (): number => new Date(DateUtil.serverNow()).getDay() || 7;

/** What happens on a weekday of this week, as the server's days count. */
export function eventsOn(day: number): Event[] {
  const ahead = day - weekday();
  const openDay = gd.serv.openDay + ahead;
  const counted = Math.max(openDay, 1);
  const runs = ({ activityid }: CalendarRow): boolean => {
    const row = cm.dailyActivityTime[activityid];
    if (!row || platformManager.isCurPlatform(row.platform) || row.reminder !== 1) return false;
    if (openDay < (row.serviceStart ?? Number.NEGATIVE_INFINITY) || openDay > (row.serviceFinish ?? Number.POSITIVE_INFINITY)) return false;
    const days = splitNum(row.serviceTime, '#');
    if (Math.max(0, ...days) >= counted) return days.includes(counted);
    return !row.weekday || splitNum(row.weekday, '#').includes(day);
  };
  const turn = ({ activityid }: CalendarRow) => (ahead ? 0 : turnOf(activityid));
  return Object.values(cm.gameactive)
    .filter((row): row is CalendarRow => !!row && runs(row))
    .sort((a, b) => turn(a) - turn(b) || a.sort - b.sort)
    .map((cfg) => ({ cfg, day }));
}
