import { expect, test } from 'vitest';
import { Data } from '../../test/data.ts';
import type { ActivityRow } from '../tables/activities.ts';
import { ActivityTimeUtil } from './ActivityTimeUtil.ts';

const DAY = 86_400_000;
const opened = new Date(2026, 2, 1).getTime();
const row = (more: Partial<ActivityRow>): ActivityRow => ({ id: 1, name: '', group: 1, showType: 1, ...more });
/** Noon of the server's third day, the role's second. */
const third = () => {
  const data = new Data();
  Object.assign(data.gd.serv, {
    openDay: 3,
    createDay: 2,
    openTime: opened,
    curZeroTime: opened + 2 * DAY,
    servertime: opened + 2.5 * DAY,
  });
  return data;
};

test('a window of days says its first and its last one, and ends with that', () => {
  third();
  const week = ActivityTimeUtil.getTimeByTypeDay(1, 7);
  expect(week).toEqual({
    timelimit: '2026年3月1日 —— 2026年3月7日',
    timedis: 4.5 * 86_400,
    endtime: opened / 1000 + 7 * 86_400,
    open: true,
  });
  expect(ActivityTimeUtil.getTimeByTypeDay(5, 5)).toMatchObject({ timelimit: '2026年3月5日 —— 2026年3月5日', open: false });
  // The role came on the second day.
  expect(ActivityTimeUtil.getTimeByTypeDay(1, 2, 3).timelimit).toBe('2026年3月2日 —— 2026年3月3日');
});

const now = opened / 1000 + 2.5 * 86_400;
test.each([
  ['always', {}, true],
  ['its days', { startTime: 3, overTime: 3 }, true],
  ['not yet', { startTime: 4 }, false],
  ['over', { overTime: 2 }, false],
  ['the role’s days', { timeType: 3, startTime: 3 }, false],
  ['no merge', { timeType: 2 }, false],
  ['moments', { timeType: 4, fixStartTime: now - 1, fixOverTime: now + 1 }, true],
  ['a moment too late', { timeType: 4, fixOverTime: now }, false],
  ['announced to nobody', { timeType: 5 }, false],
] as const)('it runs: %s', (_, more, runs) => {
  third();
  expect(ActivityTimeUtil.checkActivityState(row(more))).toBe(runs);
});
test('after its last day it can be seen for a while', () => {
  third();
  const ended = row({ overTime: 2, showOverTime: 3 });
  expect([ActivityTimeUtil.checkActivityState(ended), ActivityTimeUtil.checkActivityState(ended, false)]).toEqual([true, false]);
});
test('endless activities count down to the end of the day', () => {
  third();
  const endless = row({ showOverTime: 999 });
  expect(ActivityTimeUtil.checkActivityLastTime(endless)?.timelimit).toBe('每天 0:00-24:00');
  expect(ActivityTimeUtil.leftOf(2 * 86_400 + 3661, endless)).toBe('活动倒计时：1小时1分1秒');
  expect(ActivityTimeUtil.leftOf(0, row({}))).toBe('活动倒计时：活动已结束');
});
