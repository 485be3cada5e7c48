import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { war } from '../../sandbox/maps/war.ts';
import { Client, UIData } from '../../test/client.ts';
import { UIType } from '../ui/uiTypes.ts';

const MINUTE = 60_000;
// Between two wars on the battlefield, which come every quarter of an hour.
beforeEach(() => void vi.useFakeTimers({ now: 200_000 * 15 * MINUTE - 5.5 * MINUTE, toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

function start() {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  return { me, player, ...me.game };
}

test('a card leads to another career, with its skills and its equipment', () => {
  const { me, gd, uim } = start();
  const weapon = gd.player.equipInfo[1]?.itemId ?? 0;
  gd.bag.sendReqUseItem(1, 4611);
  me.wait(100);
  me.tap('成为道士');
  me.find('是否从战士转职为道士');
  me.tap('取 消');
  expect(uim.getUI(UIType.careerCard)).toBeDefined();
  me.tap('成为道士');
  me.tap('确 定');
  me.wait(500);
  expect([gd.player.career, uim.getUI(UIType.careerCard), gd.bag.getCount(4611)]).toEqual([3, undefined, 1]);
  expect(gd.player.equipInfo[1]?.itemId).toBe(weapon + 20_000);
  expect(Object.keys(gd.skill.roleSkillObject.skillDic).length).toBeGreaterThan(5);

  me.open(UIType.careerCard, new UIData({ type: 2 }));
  me.find('英雄转职');
  me.tap('成为战士');
  me.tap('确 定');
  me.wait(500);
  expect([gd.hero.career, gd.player.career]).toEqual([1, 3]);
});

test('encouragement is bought on maps that offer it', () => {
  const { me, player, gd } = start();
  player.game.world.travel(player, { mapId: war.id, ...war.born });
  me.wait(300);
  gd.map.curMapId = war.id;
  me.open(UIType.encouragement);
  const money = gd.bag.allmoney;
  const person = player.game.world.person(player);
  const { deals } = person;
  me.tap('灵符鼓舞');
  me.tap('金币鼓舞');
  me.wait(100);
  me.find('当前伤害+20%');
  expect(gd.bag.allmoney).toBe(money - 50);
  expect(person.deals / deals).toBeCloseTo(1.2);
});
