// Where players stand together against beasts: found in the town, entered, finished, with something in the bag.
import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';

function start() {
  const me = new Client();
  const player = me.enterVeteran();
  me.open(UIType.mainScreen);
  me.wait(300);
  const { cm, npcDialogManager, gd } = me.game;
  const person = () => player.game.world.person(player);
  /** Asks whoever is called so for a place. */
  const ask = (little: string, place: string) => {
    const row = Object.values(cm.npc).find((one) => one?.little === little);
    npcDialogManager.showTips(row?.dialog ?? 0, row as never, undefined as never);
    me.wait(100);
    me.tap(place);
    me.wait(800);
  };
  /** The player strikes down whatever comes. */
  const strike = () => {
    const { scene } = person();
    const beasts = scene.monsters.filter(({ dead, sheltered }) => !dead && !sheltered);
    for (const one of beasts) one.lose(1e9, person());
    scene.bury(beasts, person());
  };
  const shows = (...texts: string[]) => texts.filter((text) => me.texts.some((one) => one.includes(text)));
  return { me, player, person, ask, strike, shows, gd, uim: me.game.uim };
}

test('the gate stands: three waves fall, and the panel says so', () => {
  const { me, ask, strike, shows, gd, person } = start();
  ask('巡猎', '镇守翠谷关');
  expect([person().scene.map.name, ...shows('城门100%')]).toEqual(['翠谷关', '城门100%']);
  person().spot.y += 3;
  const iron = gd.bag.getCount(3041, { merge: true });
  for (let i = 0; i < 40 && !gd.arpgInst.defence?.won; i++) {
    me.wait(1000);
    strike();
  }
  me.wait(1500);
  expect(shows('恭喜通关成功', '第1名')).toEqual(['恭喜通关成功', '第1名']);
  expect(gd.bag.getCount(3041, { merge: true }) - iron).toBeGreaterThanOrEqual(20);
  me.wait(16_000);
  expect(person().scene.map.id).toBe(2);
});

test('the gate falls when nobody keeps them off', () => {
  const { me, ask, shows, person } = start();
  ask('巡猎', '镇守翠谷关');
  me.wait(5000);
  const gate = person().scene.monsters.find(({ name }) => name === '城门');
  if (gate) gate.life.hp = 0;
  me.wait(2500);
  expect(shows('城门已破', '恭喜通关成功')).toEqual(['城门已破']);
});

test.each([
  ['巡猎', '灵猪送礼', '剩余怪物：'],
  ['游魂', '前往游魂原', '剩余怪物：'],
])('%s: %s is over when all have fallen, and each leaves something', (who, place, told) => {
  const { me, ask, strike, shows, person } = start();
  ask(who, place);
  expect(shows(told)).toEqual([told]);
  expect(person().scene.monsters).toHaveLength(20);
  strike();
  me.wait(500);
  expect(person().scene.drops.size).toBeGreaterThanOrEqual(20);
  me.wait(1500);
  expect(shows('积分：')).toHaveLength(1);
});

test('a night of the undead lasts four minutes, and more of them come', () => {
  const { me, ask, strike, shows, gd, person } = start();
  ask('巡猎', '行尸之夜');
  expect(shows('行尸之夜', '剩余行尸：')).toHaveLength(2);
  me.wait(1000);
  strike();
  // Others fight, too, and may be quick.
  const left = () => gd.arpgInst.zombieHunterInfo?.left ?? 0;
  for (let tenth = 0; tenth < 200 && !left(); tenth++) me.wait(100);
  expect(left()).toBeGreaterThan(0);
  strike();
  const round = person().scene.round as { since: number; until: number };
  expect(round.until - round.since).toBe(240_000);
  // The rest of the night passes.
  round.until = 0;
  me.wait(1500);
  expect(shows('积分：')).toHaveLength(1);
});

test('the guard of the hall gives way three times a day', () => {
  const { me, ask, strike, shows, person } = start();
  ask('镇魂殿', '进入镇魂殿');
  expect([person().scene.map.id, ...shows('剩余奖励次数')]).toEqual([4901, '剩余奖励次数']);
  const left = () => me.texts.map(String)[me.texts.findIndex((text) => String(text).startsWith('剩余奖励次数')) + 1];
  expect(left()).toBe('3');
  strike();
  me.wait(300);
  expect([person().scene.drops.size > 3, left()]).toEqual([true, '2']);
});
