import { expect, test } from 'vitest';
import { Data } from '../../test/data.ts';
import { Dailyactive } from '../net/modules/dailyactive.ts';

test.each([
  { day: 3, weekPoint: 0, hint: true },
  { day: 5, weekPoint: 0, hint: false },
  { day: 5, weekPoint: 50, hint: true },
])('a reward of trials waits on day $day of the server with $weekPoint points of the week: $hint', ({ day, weekPoint, hint }) => {
  const row = (id: number, type: number, overTime: number) => ({ id, type, needPoints: 50, reward: '', startTime: 1, overTime });
  const run = new Data({ dailyReward: { 1: row(1, 1, 5), 2: row(2, 2, 9) } });
  run.gd.serv.openDay = day;
  run.receive(Dailyactive, 56001, { dailyPoint: 60, weekPoint, dailyRewardDrawList: [2] });
  expect(run.gd.lilian.checkHint()).toBe(hint);
});
