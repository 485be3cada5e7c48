import { expect, test } from 'vitest';
import { letters } from '../../../sandbox/mail/letters.ts';
import { Client, UIData } from '../../../test/client.ts';
import { Long } from '../../net/Long.ts';
import { Bag } from '../../net/modules/bag.ts';
import type { TabHost } from '../../ui/TabHost.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { FightNestResultPop } from '../results/results.ts';
import type { DragonVillaExpress } from './DragonVillaExpress.ts';
import type { YuShouPuPop } from './YuShouPuPop.ts';

const start = (touch = true) => {
  const me = new Client();
  me.capability.mobileUI = touch;
  const player = me.enterVeteran();
  me.wait(300);
  const page = <P>(tab: number) => {
    const { page } = me.open<TabHost>(UIType.crossHub, new UIData(undefined, tab));
    me.wait(100);
    return (page as TabHost).page as P;
  };
  return { me, player, page, ...me.game };
};

test('a leader that was won often enough today says so', () => {
  const { me, page, gd } = start();
  page(1);
  me.find('今日首领击杀剩余次数：3');
  gd.boss.setAllBossDropCount([{ group: 751, count: 9 }]);
  me.find('今日首领击杀剩余次数：0');
  me.tap('荒主·碧络');
  me.find('今日首领击杀剩余次数：3');
  const [wilds, purgatory] = [10, 14];
  for (const land of [wilds, purgatory]) {
    gd.boss.setAllBossDropCount([]);
    page(land);
    me.find('今日首领击杀剩余次数：3');
    gd.boss.setAllBossDropCount(Array.from({ length: 2000 }, (_, group) => ({ group, count: 9 })));
    me.find('今日首领击杀剩余次数：0');
  }
});

test('behind each page lies a land of its own, whose leaders suit whoever comes; out of it one is back where one was', () => {
  const { me, player, page, net, uim } = start();
  const { world } = player.game;
  const home = world.person(player).scene.map.id;
  const lands = [0, 1, 2, 5, 6, 7, 8, 10, 11, 12, 13, 14, 15].map((tab) => {
    page(tab);
    me.tap('立即前往');
    me.wait(400);
    // One of them warns first.
    if (me.texts.includes('确 定')) me.tap('确 定');
    me.wait(200);
    const { scene, attack } = world.person(player);
    const leaders = scene.monsters.filter(({ beast }) => beast.leads);
    expect(leaders.every(({ life }) => life.hp > attack[1] * 50)).toBe(true);
    expect([leaders.length > 0, uim.getUI(UIType.crossHub)]).toEqual([true, undefined]);
    net.DuplicateModel.ins().leave();
    me.wait(200);
    expect(world.person(player).scene.map.id).toBe(home);
    return scene.map.name;
  });
  // Two of them mean the same.
  expect(new Set(lands).size).toBe(lands.length - 2);
});

test('each of two lords ends with a result of his own: after the first one stays, after the last it leads out', () => {
  const { me, player, gd, net, uim } = start();
  const person = player.game.world.person(player);
  const home = person.scene.map.id;
  const enter = (land: number) => {
    net.DeliverModel.ins().travel(land);
    me.wait(300);
    gd.arpgInst.setAutoFight();
  };
  const fell = (lord: string) => {
    const one = person.scene.monsters.find(({ name }) => name === lord);
    one?.lose(1e9, person);
    person.scene.bury(one ? [one] : [], person);
  };
  /** Which of what the lords surely leave the result brings. */
  const brings = (...prizes: number[]) => {
    me.wait(11_000);
    const { items } = (uim.getUI(UIType.lairResult) as FightNestResultPop).rewards;
    return prizes.filter((itemId) => items.source.some((cell) => cell?.itemId === itemId));
  };
  enter(75);
  fell('荒主·炽牙');
  expect(brings(93413, 93422)).toEqual([93413]);
  // The next one may strike already: the world can be touched.
  expect(uim.getUI(UIType.lairResult)?.bgRect?.touchEnabled).toBe(false);
  me.tap('继 续');
  me.wait(300);
  expect([person.scene.map.id, uim.getUI(UIType.lairResult)]).toEqual([75, undefined]);
  fell('荒主·碧络');
  expect(brings(93413, 93422)).toEqual([93422]);
  me.tap('离 开');
  me.wait(300);
  expect(person.scene.map.id).toBe(home);
  // Also when the second falls before the first one's things are picked up.
  enter(76);
  fell('魔神·幽渊');
  fell('魔神·焚骨');
  expect(brings(91608, 91605)).toEqual([91605]);
});

test('an escort can be done at once from a certain day of the server on', () => {
  const { me, page, gd, uim } = start();
  const offers = (day: number) => {
    gd.serv.openDay = day;
    uim.hide(UIType.crossHub);
    return page<DragonVillaExpress>(3).btn_finish.visible;
  };
  expect([6, 7].map(offers)).toEqual([false, true]);
  // The cart and its arrival are paid in one.
  expect(me.texts).toContain('70灵符');
});

test('the manual of beasts is activated once, and makes stronger', () => {
  const { me, gd } = start();
  const { btn } = me.open<YuShouPuPop>(UIType.beastManual);
  me.wait(100);
  const power = gd.player.power;
  me.tap(btn);
  me.wait(300);
  expect([btn.label, gd.bag.getCount(93903), gd.player.power > power]).toEqual(['已激活', 0, true]);
});

test('a cart goes its way beside its guard, and brings what it promised', () => {
  const { me, player, gd, uim } = start();
  player.game.world.travel(player, { mapId: 6077, x: 22, y: 86 });
  me.wait(500);
  uim.show(UIType.crossHub, new UIData(undefined, 9));
  me.wait(200);
  const gold = gd.bag.getCount(1, { merge: true });
  me.tap('接取高级镖车');
  me.wait(100);
  if (me.texts.includes('确 定')) me.tap('确 定');
  me.wait(300);
  uim.hide(UIType.crossHub);
  expect([gd.yabiao.emsNumKf, gd.arpgInst.autoFightType]).toEqual([1, 5]);
  for (let second = 0; second < 240 && !uim.getUI(UIType.escortResult); second++) me.wait(1000);
  me.wait(100);
  me.find('押镖成功');
  expect(gd.bag.getCount(1, { merge: true }) - gold).toBeGreaterThanOrEqual(80_000);
});

test('robbers hold up a cart: nobody defends it, and half of its load is left', () => {
  const { me, player, gd, net, uim } = start();
  player.game.world.travel(player, { mapId: 5279, x: 20, y: 86 });
  me.wait(500);
  const gold = gd.bag.getCount(1, { merge: true });
  net.EscortModel.ins().chooseCart(0, 1, 0);
  net.EscortModel.ins().start();
  me.wait(300);
  const person = player.game.world.person(player);
  const [cart] = [...person.companions].filter(({ name }) => name === '镖车');
  gd.arpgInst.setAutoFight(3);
  for (let second = 0; second < 120 && !uim.getUI(UIType.escortResult); second++) {
    if (cart) Object.assign(person.spot, person.scene.freeNear(cart.spot, 2));
    me.wait(1000);
  }
  me.find('镖车被劫');
  expect(gd.bag.getCount(1, { merge: true }) - gold).toBe(10_000);
});

test('in the valley the button takes the chosen cart; who cannot pay reads what lacks', () => {
  const { me, player, page, gd } = start();
  player.game.world.travel(player, { mapId: 5279, x: 22, y: 86 });
  me.wait(500);
  player.send(Bag, 10003, { itemList: [2, 6].map((itemId) => ({ lid: Long.Zero, itemId, count: 0 })) });
  page(3);
  me.tap('接取高级镖车');
  me.wait(100);
  me.find('灵符不足');
  me.tap('低级镖车');
  me.wait(50);
  me.tap('接取低级镖车');
  me.wait(100);
  if (me.texts.includes('确 定')) me.tap('确 定');
  me.wait(300);
  expect([gd.yabiao.emsNum, gd.arpgInst.autoFightType]).toEqual([1, 5]);
  // Nobody has robbed it: its guard has left it.
  player.game.world.travel(player, { mapId: 1, x: 36, y: 30 });
  me.wait(300);
  me.find('押镖失败');
  // Whoever is away longer than her cart waits reads of it later.
  player.game.world.travel(player, { mapId: 5279, x: 22, y: 86 });
  me.game.net.EscortModel.ins().chooseCart(0, 1, 0);
  me.game.net.EscortModel.ins().start();
  me.wait(300);
  player.leave();
  expect(letters(player).list[0]).toMatchObject({ title: '押镖失败' });
});

test('whoever has chosen a cart before the journey is not asked again, unless she has left', () => {
  const { me, page, gd, emIns, uim } = start();
  const speak = () => {
    const npc = Object.values(emIns.getAllNpc()).find(({ npcObject }) => npcObject.config?.name === '镖头·岳山');
    if (npc) gd.arpgInst.openNPCDialog(npc);
    me.wait(50);
    me.tap('接取镖车');
    me.wait(300);
  };
  const travel = () => {
    page(3);
    me.tap('低级镖车');
    me.tap('立即前往');
    me.wait(500);
  };
  travel();
  gd.map.gotoStagePoint(30, 30, 1);
  me.wait(15_000);
  expect([gd.map.curMapId, gd.yabiao.chosenCar]).toEqual([1, undefined]);
  travel();
  speak();
  expect([gd.yabiao.emsNum, gd.yabiao.emsId, gd.arpgInst.autoFightType]).toEqual([1, 0, 5]);
  expect(uim.getUI(UIType.escortResult)).toBeUndefined();
});

test('at the end of the way the talk is open, at the desk, too', () => {
  const { me, page } = start(false);
  page(3);
  me.tap('立即前往');
  me.wait(1000);
  me.find('接取镖车');
});

test('others bring carts across servers: whoever strikes one down has half of what it carries', () => {
  const { me, player, gd } = start();
  player.game.world.travel(player, { mapId: 6077, x: 22, y: 80 });
  me.wait(12_000);
  const person = player.game.world.person(player);
  const carts = () => [...person.scene.people].flatMap(({ companions }) => [...companions].filter(({ name }) => name === '镖车'));
  expect(carts()).toHaveLength(1);
  const gold = gd.bag.getCount(1, { merge: true });
  const [cart] = carts();
  cart?.lose(1e9, person);
  person.scene.bury(cart ? [cart] : [], person);
  me.wait(300);
  expect([gd.bag.getCount(1, { merge: true }) - gold, gd.yabiao.kfRobCount]).toEqual([40_000, 1]);
  me.wait(3000);
  expect(carts()).toEqual([]);
});
