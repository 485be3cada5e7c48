import { expect, test } from 'vitest';
import { war } from '../../sandbox/maps/war.ts';
import { Client, SAMPLES, UIData } from '../../test/client.ts';
import type { SamplesPop } from '../../test/samples.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { ExpBankPop } from './ExpBankPop.ts';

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

test('the chosen hero is called once, after its awakening', () => {
  const me = new Client();
  me.enter();
  me.wait(300);
  me.open(UIType.heroAwakening, new UIData({ sex: 2, career: 3 }));
  me.wait(2800);
  expect(me.game.gd.hero.career).toBe(0);
  me.wait(400);
  expect([me.game.gd.hero.career, me.game.gd.hero.sex, me.game.uim.getUI(UIType.heroAwakening)]).toEqual([3, 2, undefined]);
});

test('the experience bank gives back what was stored, at the rate of the scrolls', () => {
  const { me, gd } = start();
  const page = me.open<SamplesPop>(SAMPLES, new UIData(null, 9)).page as ExpBankPop;
  me.tap('提取经验');
  me.find('请选择提取倍数');
  me.tap(page.btn_1);
  me.tap('提取经验');
  me.wait(100);
  expect([gd.bag.getCount(3052), gd.player.expPopAll.toNumber()]).toEqual([14, 70_000_000]);
  me.tap('提取10次');
  me.wait(100);
  expect([gd.bag.getCount(3052), gd.player.expPopAll.toNumber()]).toEqual([12, 0]);
  me.wait(3000);
  me.tap('提取经验');
  me.find('存储经验不足');
});

test('encouragement is bought on maps that offer it', () => {
  const { me, player, gd } = start();
  player.game.world.travel(player, { mapId: war.id, ...war.born });
  me.wait(300);
  gd.map.curMapId = war.id;
  me.open(UIType.encouragement);
  const money = gd.bag.allmoney;
  me.tap('灵符鼓舞');
  me.tap('金币鼓舞');
  me.wait(100);
  me.find('当前伤害+20%');
  expect(gd.bag.allmoney).toBe(money - 50);
  expect(player.game.world.person(player).deals).toBeCloseTo(1.2);
});
