import type { ActivityRow } from '../tables/activities.ts';
import { ActivityTimeUtil, type ActivityWindow } from './ActivityTimeUtil.ts';
import type { Countdown } from './Countdown.ts';

/** Counts down to the end of an activity; the answer is its time window, for those that have one. */
export function untilEnd(left: Countdown, row: ActivityRow | undefined): ActivityWindow | null {
  const time = row ? ActivityTimeUtil.checkActivityLastTime(row) : null;
  if (time) left.until(time.endtime);
  else left.stop();
  return time;
}
