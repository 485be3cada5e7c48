import { expect, test } from 'vitest';
import { Data } from '../../test/data.ts';
import type { DailyActivityTimeRow } from '../tables/rules.ts';
import { DateUtil } from './DateUtil.ts';

const HOUR = 3_600_000;
const row = (more: Partial<DailyActivityTimeRow> = {}): DailyActivityTimeRow => ({
  id: 9,
  activityType: 1,
  startTime: 600,
  overTime: 660,
  ...more,
});
/** The server's tenth day, a Friday, at nine in the morning. */
const friday = (activity = row()) => {
  const data = new Data({ dailyActivityTime: { 1: row({ id: 1, serviceStart: 10 }), 9: activity } });
  Object.assign(data.gd.serv, { openDay: 10, curWeekDay: 5, curZeroTime: 1e12, servertime: 1e12 + 9 * HOUR });
  return data;
};

test('the hours of an activity count down and pass', () => {
  const data = friday();
  expect(DateUtil.getActivityForeshow(row())).toBe(HOUR);
  expect(DateUtil.getActivityForeshow(row(), 1)).toBe(2 * HOUR);
  const states = [9, 10.5, 11].map((hour) => {
    data.gd.serv.servertime = 1e12 + hour * HOUR;
    return DateUtil.checkDailyState(9);
  });
  expect(states).toEqual([0, 1, 2]);
  expect(DateUtil.getActivityForeshow(row(), 0)).toBe(-HOUR);
});

test.each([
  ['every day', {}, 0],
  ['on a weekday that has passed', { weekday: '3' }, 5],
  ['today', { weekday: '1#5' }, 0],
  ['later this week', { weekday: '1#7' }, 2],
  ['on a day of the server', { serviceTime: '3#12', weekday: '5' }, 2],
  ['by weekday, when its days of the server are over', { serviceTime: '3#4', weekday: '6' }, 1],
])('an activity that runs %s opens in so many days', (_when, more, days) => {
  friday();
  expect(DateUtil.getActivityOpenDay(row(more))).toBe(days);
});

test('what does not run today has no time left today', () => {
  friday();
  expect(DateUtil.getActivityForeshow(row({ weekday: '6' }), 1, true)).toBeLessThan(0);
  expect(DateUtil.getActivityForeshow(row({ weekday: '5' }), 1, true)).toBe(2 * HOUR);
  expect(DateUtil.getActivityForeshow(undefined, 1)).toBeLessThan(0);
});

test('some activities give way to the first castle siege', () => {
  friday();
  expect([27, 28, 30].map((activityType) => DateUtil.openVoskAndOther(row({ activityType })))).toEqual([false, true, false]);
});

test.each([
  [0, '00:00:00', '0小时0分0秒', '0秒', '0秒', '00:00'],
  [59.9, '00:00:59', '0小时0分59秒', '59秒', '59秒', '00:59'],
  [7384, '02:03:04', '2小时3分4秒', '2小时3分4秒', '2小时3分钟4秒', '02:03:04'],
  [93784, '26:03:04', '1天2小时3分4秒', '1天2小时3分4秒', '1天2小时3分钟4秒', '26:03:04'],
  [-5, '00:00:00', '0小时0分0秒', '0秒', '0秒', '00:00'],
])('%d seconds read', (seconds, ...texts) => {
  const { getTimeStrHMS, getLeftTimeStr2, getLeftTimeStr3, getLeftTimeStr6, getTimeLeft } = DateUtil;
  expect([getTimeStrHMS, getLeftTimeStr2, getLeftTimeStr3, getLeftTimeStr6, getTimeLeft].map((write) => write(seconds))).toEqual(texts);
});

test('a short countdown tells minutes while there are days, and seconds only on the last one', () => {
  expect([93784, 7384].map((seconds) => DateUtil.getLeftTimeStr2(seconds, 1))).toEqual(['1天2小时3分', '02:03:04']);
});
