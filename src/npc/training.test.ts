// Ten minutes in a room to train in.
import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';
import { UIType } from '../ui/uiTypes.ts';

test('the keeper of the rooms lets one in for a price; experience comes by itself until the time is up', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const { cm, gd, npcDialogManager } = me.game;
  const person = () => player.game.world.person(player);
  const from = { ...person().spot };
  const row = Object.values(cm.npc).find((one) => one?.little === '练功房');
  npcDialogManager.showTips(19, row as never, undefined as never);
  me.wait(100);
  const gold = () => gd.bag.getCount(1, { merge: true });
  const had = gold();
  expect(me.texts.join()).toMatch(/每十秒可得经验：初级[1-9]\d*，中级[1-9]\d*，高级[1-9]\d*/);
  me.tap('中级练功房');
  me.wait(300);
  expect([person().scene.map.name, had - gold(), me.texts.some((text) => /^结束倒计时：\s*(10|09):/.test(text))]).toEqual([
    '中级练功房',
    20_000,
    true,
  ]);
  const { exp } = gd.player;
  const told: string[] = [];
  gd.player.addObserver({ update: (id) => void told.push(id) });
  me.wait(10_500);
  expect(Number(gd.player.exp)).toBeGreaterThan(Number(exp));
  expect(told).toContain('experienceFlies');
  me.open(UIType.mainScreen);
  me.tap('退 出');
  me.find('练功时间还没到');
  me.tap('取 消');
  // Nobody needs to watch the rest.
  for (let seconds = 0; seconds < 700; seconds++) me.server?.clock.step(1000);
  me.wait(500);
  expect(person().spot).toMatchObject(from);
  me.find('练功结束，共获得经验');
});

test('nobody trains on who has left the game', () => {
  const me = new Client();
  me.enter();
  const trainee = me.meet('路人甲');
  trainee.player.role.level = 10;
  trainee.say('DeliverModel.travel', 41);
  const learned = () => JSON.stringify(trainee.player.role.parts.growth);
  const before = learned();
  me.wait(10_100);
  const after = learned();
  expect(after).not.toBe(before);
  trainee.leave();
  me.wait(30_000);
  expect(learned()).toBe(after);
});
