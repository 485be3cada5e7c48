import { expect, test } from 'vitest';
import { weekOf } from '../../../sandbox/game/days.ts';
import { leaders } from '../../../sandbox/ladder/season.ts';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';

test('a fight is drawn, fought and counted; the ladder opens only when the roll is over', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const { gd, uim } = me.game;
  me.open(UIType.mainScreen);
  me.open(UIType.ladder);
  me.wait(200);
  me.find('胜率：100%');
  me.find('剩余次数：5 / 5');
  me.tap('开始匹配');
  me.wait(600);
  expect([gd.tianti.tweening, uim.show(UIType.ladderLeaders)]).toEqual([true, null]);
  me.wait(4000);
  const { scene } = player.game.world.person(player);
  expect([uim.getUI(UIType.ladder), gd.tianti.tweening, gd.arpgInst.cfgId, scene.people.size]).toEqual([undefined, false, 17701, 2]);
  // Whoever fights by herself wins or loses in time, and the result is counted.
  let seconds = 0;
  for (; !gd.tianti.tiantiInfo?.attendCount && seconds < 200; seconds++) me.wait(1000);
  expect(seconds).toBeGreaterThan(10);
  expect(gd.tianti.tiantiInfo).toMatchObject({ attendCount: 1, leftCount: 4 });
  me.wait(20_000);
  expect(gd.arpgInst.cfgId).toBeFalsy();
  // She was led out meanwhile, and reads the result when she likes.
  expect(uim.getUI(UIType.ladder)).toBeUndefined();
  me.tap('确 定');
  me.wait(200);
  me.find('剩余次数：4 / 5');
});

test.each([
  [1, 20],
  [2, 50],
  [3, 80],
])('a duel of equals lasts half a minute and more, also for career %d at level %d', (career, level) => {
  const me = new Client();
  const player = me.enter('测试员', career);
  me.wait(300);
  const person = player.game.world.person(player);
  player.role.level = level;
  person.changed(true);
  me.open(UIType.mainScreen);
  const { net, gd } = me.game;
  net.TiantiModel.ins().match();
  me.wait(100);
  const match = gd.tianti.matchInfo;
  if (!match) throw new Error('nobody was found');
  net.DuplicateModel.ins().fight(match.uniqueDuplicateId, match.duplicateId);
  me.wait(3000);
  let seconds = 0;
  for (; person.scene.round?.runs; seconds++) me.wait(1000);
  expect(seconds).toBeGreaterThan(25);
  expect(seconds).toBeLessThan(100);
});

test('leaders and places without any, and what each tier brings', () => {
  const me = new Client();
  const { game } = me.enterVeteran();
  const [first] = leaders(game, weekOf(game.now));
  me.wait(300);
  me.open(UIType.ladderLeaders);
  me.wait(200);
  expect(me.texts).toEqual(expect.arrayContaining([first?.player.role.name, '排名：未上榜']));
  me.tap('段位奖励');
  me.wait(100);
  expect(me.texts).toEqual(expect.arrayContaining(['最强王者', '星耀三阶']));
});
