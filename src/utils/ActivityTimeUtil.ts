// Whether an operating activity runs.
import { gd } from '../globals.ts';
import type { ActivityRow } from '../tables/activities.ts';

const DAY = 86_400_000;

export const ActivityTimeUtil = {
  checkActivityState({ startTime = 1, overTime, timeType = 1 }: ActivityRow): boolean {
    const { openDay, createDay, hefuTime, curZeroTime } = gd.serv;
    const sinceMerge = hefuTime ? Math.floor((curZeroTime - hefuTime) / DAY) + 1 : 0;
    const day = [0, openDay, sinceMerge, createDay][timeType] ?? 0;
    return day >= startTime && (!overTime || day <= overTime);
  },
};
