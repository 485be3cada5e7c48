import { expect, test } from 'vitest';
import { Data } from '../../../test/data.ts';
import type { DailyActivityTimeRow } from '../../tables/rules.ts';
import type { CalendarRow } from '../../tables/welfare.ts';
import { eventsOn } from './events.ts';

const HOUR = 3_600_000;
/** Wednesday the 7th of January 2026, local time. */
const WEDNESDAY = new Date(2026, 0, 7).getTime();

const hours = (id: number, more: Partial<DailyActivityTimeRow> = {}) => ({
  id,
  activityType: 9,
  startTime: 0,
  overTime: 60,
  reminder: 1,
  ...more,
});
function week(rows: readonly DailyActivityTimeRow[], openDay: number, hour = 12) {
  const { gd } = new Data({
    dailyActivityTime: Object.fromEntries(rows.map((row) => [row.id, row])),
    gameactive: Object.fromEntries(rows.map(({ id }) => [id, { activityid: id, sort: id } as CalendarRow])),
  });
  Object.assign(gd.serv, { openDay, curWeekDay: 3, curZeroTime: WEDNESDAY, servertime: WEDNESDAY + hour * HOUR });
  return (day: number) => eventsOn(day).map(({ cfg }) => cfg.activityid);
}

test('days since the opening decide as long as any are listed, then weekdays do', () => {
  const on = week([hours(1, { serviceTime: '1#2#3', weekday: '5' }), hours(2, { weekday: '4' }), hours(3, { reminder: 2 })], 3);
  expect([on(3), on(4), on(5), on(1)]).toEqual([[1], [2], [1], [1]]);
});
test('before the opening there is nothing that begins with it', () => {
  const on = week([hours(1, { serviceStart: 1, serviceFinish: 9 }), hours(2)], 2);
  expect([on(1), on(3)]).toEqual([[2], [1, 2]]);
});
test('today what runs for an hour stands first, then what is to come, and what is over last; on other days they do not', () => {
  const rows = [
    hours(1),
    hours(2, { overTime: 1440 }),
    hours(3, { startTime: 1300, overTime: 1400 }),
    hours(4, { startTime: 600, overTime: 800 }),
  ];
  const on = week(rows, 9);
  expect([on(3), on(4)]).toEqual([
    [4, 3, 2, 1],
    [1, 2, 3, 4],
  ]);
});
