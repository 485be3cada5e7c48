// Rules of talents, war spirits, the cutting level and the rebirth trial.

import { expect, test } from 'vitest';
import { Data } from '../../test/data.ts';
import { Long } from '../net/Long.ts';
import { Cut } from '../net/modules/cut.ts';
import { Genius } from '../net/modules/genius.ts';
import { Newtianfu } from '../net/modules/newtianfu.ts';
import { Role } from '../net/modules/role.ts';
import { Task } from '../net/modules/task.ts';
import { Zhanling } from '../net/modules/zhanling.ts';
import type { TianfuXinRow } from '../tables/cards.ts';
import type { TianfuRow } from '../tables/roles.ts';
import { checkReinHint } from './angler/rebirth.ts';

const talent = (id: number, group: number, condition?: number): TianfuRow => ({
  id,
  cls: 1,
  group,
  icon: '',
  tips: '',
  ...(condition && { condition }),
});

test('a talent rises with a point, a next level, and the talent before it high enough, each role for itself', () => {
  const data = new Data({
    tianfu: { 1: { 1: { 1: talent(11, 1), 2: talent(12, 1) }, 2: { 1: talent(21, 2, 12) }, 3: { 1: talent(31, 3, 99) } } },
  });
  const { tianfuData } = data.gd;
  const rises = (role: number) => [1, 2, 3, 4].map((group) => tianfuData.checkUpgrade(1, group, role));
  const ids = data.heard('tianfuData');
  expect(rises(1)).toEqual([false, false, false, false]);
  data.receive(Genius, 124003, { roleType: 1, cls: 1, geniusCount: 2, beanList: [{ group: 1, level: 1 }] });
  expect([rises(1), rises(2)]).toEqual([
    [true, false, false, false],
    [false, false, false, false],
  ]);
  data.receive(Genius, 124002, { roleType: 1, cls: 2, geniusCount: 1, geniusBean: { group: 1, level: 2 } });
  expect([rises(1), tianfuData.tfCls, tianfuData.getJiHuoGroup(1)]).toEqual([[false, true, false, false], 1, 1]);
  data.receive(Genius, 124003, { roleType: 1, cls: 0, geniusCount: 3, beanList: [{ group: 1, level: 2 }] });
  expect([tianfuData.tfLvArr, tianfuData.tfCls, ids]).toEqual([{}, 0, ['talents', 'talent', 'talents']]);
});

test('a war spirit waits for its talent', () => {
  const row = (xianzhi: number) => ({ attribute: '', xianzhi, cost: '5#0' });
  const data = new Data({ zhanling: { 7: { 0: row(1), 1: row(2), 2: row(3) } } });
  const { angler, serv, player, hero } = data.gd;
  serv.enterComp = true;
  const lit = () => [angler.zhanlingHint, angler.zhanlingHeroHint];
  data.receive(Zhanling, 196003, { roleType: 1 });
  expect(lit()).toEqual([false, false]);
  data.receive(Zhanling, 196005, { roleType: 1, info: { group: 7, level: 1 } });
  expect(lit()).toEqual([true, false]);
  data.receive(Zhanling, 196002, { roleType: 1, info: { group: 7, level: 1 } });
  expect([lit(), player.zhanlingDic, hero.zhanlingDic]).toEqual([[false, false], { 7: 1 }, {}]);
});

test('only the first cutting level is an activation, and the login tells nobody', () => {
  const data = new Data();
  const ids = data.heard('qiege');
  data.receive(Cut, 216001, 4);
  data.receive(Cut, 216005, 1);
  data.receive(Cut, 216005, 2);
  expect(ids).toEqual(['lineActivated', 'cuttingLevel', 'cuttingLevel']);
});

test('a star can be lit while its task runs and its price is held; a finished step lights the dot too', () => {
  const task = (id: number, type: number, star: number) => ({ id, type, star, name: '' });
  const data = new Data({
    rein: { 1: { id: 1, reinLevel: 0, pointLevel: 0 }, 12: { id: 12, reinLevel: 1, pointLevel: 0 } },
    reinLv: { 0: { 1: { cost: '5#0', cost1: '5#3' } }, 1: { 1: { cost: '5#0' } } },
    task: { 11: task(11, 201, 1), 12: task(12, 201, 1), 21: task(21, 202, 1) },
  });
  const { angler, serv, hero } = data.gd;
  serv.enterComp = true;
  hero.uid = Long.from(2);
  for (const roleType of [1, 2]) data.receive(Role, 8005, { roleType, cfgId: 1 });
  expect(checkReinHint(1)).toBe(0);
  for (const taskId of [11, 21]) data.receive(Task, 102001, { taskId, state: 2 });
  expect([checkReinHint(1), checkReinHint(2)]).toEqual([1, 0]);
  data.receive(Task, 102001, { taskId: 12, state: 2 });
  expect(checkReinHint(1)).toBe(0);
  data.receive(Task, 102001, { taskId: 21, state: 3 });
  angler.checkRoleReinLevelUp();
  expect([angler.role_rein_levelup, angler.hero_rein_levelup]).toEqual([0, 1]);
});

test('a talent that nobody can afford does not hide one of a later tier', () => {
  const node = (cls: number, group: number, cost: string, condition = ''): TianfuXinRow => {
    return { id: cls * 10 + group, cls, group, name: '', attribute: '', cost, cost1: '', condition, limit: 2 };
  };
  const data = new Data({
    tianfuXin: { 1: { 1: node(1, 1, ''), 2: node(1, 2, '5#9', '11') }, 2: { 1: node(2, 1, '5#9'), 2: node(2, 2, '5#0', '21') } },
  });
  const { angler, serv } = data.gd;
  serv.enterComp = true;
  const woken = (...tiers: number[]) => {
    data.receive(Newtianfu, 91003, { roleType: 1, beanList: tiers.map((cls) => ({ cls, group: 1 })) });
    return angler.newTianfuHint;
  };
  expect([woken(1), woken(1, 2)]).toEqual([false, true]);
});
