import { allDay } from '../../activities/allDay.ts';
import type { Rows } from '../../tables.ts';

const [MIDNIGHT, NEXT] = [0, 24 * 60];
export const rows: Rows<'dailyActivityTime'> = Object.fromEntries(
  allDay.map(({ id, name, icon, link, param }) => [
    id,
    { id, name, icon, link, param, activityType: 100 + id, startTime: MIDNIGHT, overTime: NEXT, reminder: 1 },
  ]),
);
