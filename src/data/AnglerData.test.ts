import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';
import { Data, skillLevel, skillRow } from '../../test/data.ts';
import { Long } from '../net/Long.ts';
import { Bag } from '../net/modules/bag.ts';
import { Skill } from '../net/modules/skill.ts';
import { User } from '../net/modules/user.ts';
import { QUEUED, rules } from './angler/rules.ts';

const tables = {
  skill: { 11031: skillRow(11031) },
  skills_condition: { 11031: { 1: skillLevel(1), 2: skillLevel(2, { cost: '500#3' }) } },
  item: { 500: { 0: 500, 1: 3, 2: '秘籍' } },
} as const;
const learned = { role: { skillList: [{ skillId: 11031, level: 1 }] } };
const books = (count: number) => ({ itemList: [{ lid: Long.from(7), itemId: 500, count }] });

test('dots that come with the login are found once its data are complete, and go again with what lit them', () => {
  const { gd, clock, receive, heard } = bound(new Data(tables));
  receive(Bag, 10002, books(3));
  receive(Skill, 9002, learned);
  clock.step(500);
  expect(gd.angler.role_jn).toBe(0);
  gd.activity.help.isFirstOpenAllserhelp = false;
  receive(User, 1009);
  const ids = heard('angler');
  for (let tick = 0; tick < 50; tick++) clock.step(100);
  expect(gd.angler.role_jn).toBe(1);
  expect(ids).toEqual(['dots']);

  receive(Bag, 10003, { action: 1, removedIdList: [Long.from(7)] });
  for (let tick = 0; tick < 50; tick++) clock.step(100);
  expect(gd.angler.role_jn).toBe(0);
  expect(ids).toEqual(['dots', 'dots']);
});

test('a rule called by itself tells at once, so that windows look at their single items too', () => {
  const { gd, receive, heard } = bound(new Data(tables));
  receive(User, 1009);
  const ids = heard('angler');
  gd.angler.checkRoleSkillAngle();
  expect(ids).toEqual(['dots']);
  gd.angler.checkRoleSkillAngle(false);
  gd.angler.checkJuexueAngler();
  expect(ids).toEqual(['dots']);
});

test('full checks start a second apart, however often they are asked for', () => {
  const { gd, clock } = new Data(tables);
  const starts: number[] = [];
  const { prepareCheckAll } = gd.angler;
  gd.angler.prepareCheckAll = () => {
    starts.push(clock.now);
    prepareCheckAll.call(gd.angler);
  };
  const askAt = [0, 100, 200, 300, 400, 1500];
  for (let now = 0; now <= 3000; now += 100) {
    if (askAt.includes(now)) gd.angler.checkAllAngler();
    clock.step(100);
  }
  expect(starts).toEqual([0, 1000, 2000]);
});

test('waiting rules are worked off three a tick, none of them twice', () => {
  const { gd, clock } = new Data(tables);
  gd.angler.checkAllAngler();
  clock.step(100);
  gd.angler.prepareCheckAll();
  expect(new Set(gd.angler.checkFuncQueue).size).toBe(gd.angler.checkFuncQueue.length);
  expect(gd.angler.checkFuncQueue).toHaveLength(QUEUED.length);
  for (let tick = 0; tick < QUEUED.length / gd.angler.checkNums; tick++) clock.step(100);
  expect(gd.angler.checkFuncQueue).toEqual([]);
});

/** Rules that find something else than what they have kept. */
function stale(me: Client) {
  const { angler } = me.game.gd;
  me.wait(10_000);
  return QUEUED.flatMap((name) => {
    const { keeps } = rules[name];
    const before = keeps.map((dot) => [dot, JSON.stringify(angler[dot])]);
    return angler.run(name) === 'changed' ? [[name, before, keeps.map((dot) => JSON.stringify(angler[dot]))]] : [];
  });
}
test('whatever changes the dots asks for a check: run again, no rule finds anything else', () => {
  const me = new Client();
  const player = me.enterVeteran();
  const { gd, net } = me.game;
  expect(stale(me)).toEqual([]);
  net.DailyactiveModel.ins().claim(1);
  expect(stale(me)).toEqual([]);
  const lids = Object.values(gd.bag.bagDic).flatMap((item) => item?.lid ?? []);
  player.send(Bag, 10003, { action: 1, removedIdList: lids });
  expect(stale(me)).toEqual([]);
});
test('what begins only on the way up has its dot, too', () => {
  const me = new Client();
  me.enter();
  for (const amount of [3e6, 3e7]) {
    me.game.net.UserModel.ins().command(`exp ${amount}`);
    expect(stale(me)).toEqual([]);
  }
  expect(me.game.gd.player.level).toBeGreaterThanOrEqual(60);
});

/** The operations of the fixture without their owner. */
function bound(data: Data) {
  return { gd: data.gd, clock: data.clock, receive: data.receive.bind(data), heard: data.heard.bind(data) };
}
