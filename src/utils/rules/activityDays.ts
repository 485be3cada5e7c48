// The days of activities, as client and server count them.
import { type ActivityRow, ActivityTime } from '../../tables/activities.ts';

/** Days since the opening, the merge (0 without one) and the role's creation, the first is 1; and now in server seconds. */
export type Calendar = { openDay: number; mergeDay: number; createDay: number; now: number };

const today = (timeType: number, { openDay, mergeDay, createDay }: Calendar) => [0, openDay, mergeDay, createDay][timeType] ?? 0;

export function dayOfActivity(
  { timeType = ActivityTime.opened, startTime = 1, fixStartTime = 0 }: ActivityRow,
  calendar: Calendar,
): number {
  if (timeType === ActivityTime.fixed) return Math.floor((calendar.now - fixStartTime) / 86_400) + 1;
  return today(timeType, calendar) - startTime + 1;
}
export function activityRuns(row: ActivityRow, calendar: Calendar, shown = true): boolean {
  const { timeType = ActivityTime.opened, startTime = 1, overTime, showOverTime, fixStartTime = 0, fixOverTime } = row;
  if (timeType === ActivityTime.fixed) return calendar.now >= fixStartTime && (!fixOverTime || calendar.now < fixOverTime);
  const day = today(timeType, calendar);
  const last = shown ? Math.max(overTime ?? 0, showOverTime ?? 0) : (overTime ?? showOverTime);
  return day >= startTime && (!last || day <= last);
}
