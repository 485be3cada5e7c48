import { expect, test } from 'vitest';
import { Data } from '../../test/data.ts';
import { Long } from '../net/Long.ts';
import { Escort } from '../net/modules/escort.ts';
import { Tianti } from '../net/modules/tianti.ts';
import { Weektask } from '../net/modules/weektask.ts';

const ladder = { rankStage: 1, star: 0, sucCount: 0, attendCount: 0, leftCount: 2, hasBuyCount: 0, recoverCountDown: 0 };

test('the ladder is asked again once a fight has come back', () => {
  const { gd, clock, sent, receive } = start();
  receive(Tianti, 77002, { ...ladder, recoverCountDown: 100 });
  clock.step(60_000);
  // A fight that is bought meanwhile changes nothing about that.
  receive(Tianti, 77006, undefined);
  expect([gd.tianti.tiantiInfo, gd.tianti.untilNext]).toMatchObject([{ hasBuyCount: 1, leftCount: 3 }, 40]);
  clock.step(60_000);
  expect([gd.tianti.time, sent]).toEqual([-20, []]);
  clock.step(60_000);
  expect(sent).toEqual([['TiantiModel.ask']]);
  for (const minute of [60_000, 60_000]) clock.step(minute);
  expect(sent.length).toBe(1);
});

test('who leads the team of the hunt is its captain; without a step left the hunt is done', () => {
  const { gd, receive, heard } = start();
  gd.player.uid = Long.from(7);
  const told = heard('weeklyBoss');
  const team = { duplicateId: 1, teamId: Long.from(5), num: 1, membersInfo: [] };
  receive(Weektask, 190006, { ...team, leaderId: Long.from(7) });
  expect(gd.weeklyBoss.imCaptain).toBe(true);
  receive(Weektask, 190006, { ...team, leaderId: Long.from(8) });
  expect(gd.weeklyBoss.imCaptain).toBe(false);
  receive(Weektask, 190015, undefined);
  receive(Weektask, 190002, { cfgId: 0, state: 0 });
  expect([gd.weeklyBoss.myTeam, gd.weeklyBoss.taskData, told]).toEqual([
    undefined,
    { cfgId: 0, state: 1 },
    ['huntTeam', 'huntTeam', 'huntTeamGone'],
  ]);
});

test('an escort ends with the cart that was on its way', () => {
  const { gd, receive, openData } = start();
  const escort = { count: 1, maxCount: 3, lid: Long.from(9), x: 3, y: 4 };
  receive(Escort, 105002, { ...escort, type: 1, carId: 1 });
  receive(Escort, 105002, { ...escort, type: 2, carId: 3 });
  expect([gd.yabiao.emsNum, gd.yabiao.emsNumKf, gd.yabiao.emsType]).toEqual([1, 1, 2]);
  receive(Escort, 105003, { result: 1, isDouble: 0, type: 2 });
  expect([openData[0]?.[0], gd.yabiao.lid]).toEqual([{ result: 1, isDouble: 0, type: 2, emsId: 3 }, undefined]);
});

function start() {
  const data = new Data();
  return {
    ...data,
    receive: data.receive.bind(data) as Data['receive'],
    heard: data.heard.bind(data) as Data['heard'],
  };
}
