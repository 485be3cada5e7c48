import { expect, test } from 'vitest';
import { Client, UIData } from '../../test/client.ts';
import type { NpcRow } from '../tables/tasks.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { NpcNewFunction } from './NpcNewFunction.ts';

/** Talks to somebody with that row, in a dialog of that kind. */
function talk(me: Client, dialog: number, row: Partial<NpcRow>): void {
  me.game.npcDialogManager.showTips(dialog, { id: 1, name: '路人', model: 6001, ...row });
  me.wait(50);
}
const said = (me: Client, ...words: string[]) => words.filter((word) => me.texts.some((text) => text.includes(word)));

test('sent to an NPC, the player walks there, talks, and is taken to another map', () => {
  const me = new Client();
  me.enter();
  const { gd, emIns, uim } = me.game;
  const [hunter] = Object.values(emIns.getAllNpc()).filter((npc) => npc.npcObject.config?.little === '猎户');
  if (!hunter) throw new Error('nobody is there');
  gd.arpgInst.findNPCid = hunter.npcObject.mapnpcid;
  gd.map.gotoStagePoint(hunter.gameObject.gridX, hunter.gameObject.gridY);
  me.wait(3000);
  me.tap('东边和北边');
  me.wait(50);
  me.tap('东边石林');
  me.wait(500);
  expect(said(me, '等级需达到25级')).toHaveLength(1);
  me.tap('返回');
  me.wait(50);
  me.tap('回镇上歇脚');
  me.wait(1000);
  expect([gd.map.curMapId, said(me, '猎户头子'), uim.getUI(UIType.sidePanel)?.visible ?? true]).toEqual([1, [], true]);
});

test('whoever is taken to somebody before whom others stand talks to him from where she has come', () => {
  const me = new Client();
  me.enter();
  const { cm, gd } = me.game;
  const { player } = me.meet('路人');
  const TRADER = 59;
  const { toMapId: mapId = 0, toX: x = 0, toY: y = 0 } = cm.deliver[TRADER] ?? {};
  player.game.world.travel(player, { mapId, x, y });
  Object.assign(cm.goals, { 1: { id: 1, count: 1, link: `2#${TRADER}` } });
  gd.task.follow({ id: 1, type: 1, state: 2, goalDataList: [{ goalId: 1, curCount: 0 }] });
  me.wait(3000);
  expect([gd.map.curMapId, said(me, '看看货物')]).toEqual([mapId, ['看看货物']]);
});

test('whoever has opened a window on the way to somebody is spoken to when she leaves it', () => {
  const me = new Client();
  me.enter();
  const { gd, emIns, uim } = me.game;
  const [hunter] = Object.values(emIns.getAllNpc()).filter((npc) => npc.npcObject.config?.little === '猎户');
  gd.arpgInst.findNPCid = hunter?.npcObject.mapnpcid ?? 0;
  gd.map.gotoStagePoint(hunter?.gameObject.gridX ?? 0, hunter?.gameObject.gridY ?? 0);
  me.open(UIType.bag);
  me.wait(3000);
  expect(gd.arpgInst.talks).toBe(false);
  uim.hide(UIType.bag);
  me.wait(500);
  expect(gd.arpgInst.talks).toBe(true);
});

test('a way that leads to who lets people in ends with the talk, what one came for on top', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { cm, gd } = me.game;
  const TERRITORY = 6901;
  Object.assign(cm.goals, { 1: { id: 1, count: 1, link: `2#51#0#${TERRITORY}` } });
  gd.task.follow({ id: 1, type: 1, state: 2, goalDataList: [{ goalId: 1, curCount: 0 }] });
  me.wait(3000);
  const places = me.texts.filter((text) => [TERRITORY, 25001, 8601].some((id) => cm.duplicate[id]?.name === text));
  expect([said(me, '战场校尉').length > 0, places[0]]).toEqual([true, cm.duplicate[TERRITORY]?.name]);
});

test('an NPC answers what its row holds texts for', () => {
  const me = new Client();
  talk(me, 4, { depiction: '甲&乙&丙', button: '&问乙&问丙', deliver: '2#99999' });
  expect(said(me, '退出', '甲', '问乙', '问丙', '荒原猎场', '返回')).toEqual(['退出', '甲', '问乙', '问丙', '荒原猎场']);
  me.tap('问丙');
  me.wait(50);
  expect(said(me, '甲', '丙', '问乙', '返回')).toEqual(['丙', '返回']);
  me.tap('返回');
  me.wait(50);
  me.tap('退出');
  expect([said(me, '路人', '甲'), me.game.clock.pending]).toEqual([[], 0]);
});

test('teleports show and rooms open by their conditions', () => {
  const me = new Client();
  const { cm, gd } = me.game;
  Object.assign(cm.deliver, { 3: { ...cm.deliver[3], showCondition: '10010' } });
  gd.player.level = 9;
  talk(me, 18, { deliver: '2#3' });
  expect(said(me, '荒原猎场', '林边兽径')).toEqual(['荒原猎场']);
  gd.player.level = 10;
  gd.player.sendNotif('level');
  expect(said(me, '荒原猎场', '林边兽径')).toEqual(['荒原猎场', '林边兽径']);
});

test('the weekly hunt tells its step, or that it is over', () => {
  const me = new Client();
  const { cm, gd } = me.game;
  Object.assign(cm, { yishoutiaozhan: { 7: { id: 7, ring: 2, rank: 3 } } });
  gd.weeklyBoss.taskData = { cfgId: 6, state: 1 };
  const row = { little: '异兽', depiction: '{0}。', button: '接受#商店' };
  talk(me, 25, row);
  expect(said(me, '当前第2环第3个任务', '接受', '商店')).toEqual(['当前第2环第3个任务', '接受', '商店']);
  gd.weeklyBoss.taskData = { cfgId: 7, state: 1 };
  talk(me, 25, row);
  expect(said(me, '本周任务已完成', '接受')).toEqual(['本周任务已完成']);
});

test('a talk ends when one walks away, fights by oneself, falls or leaves the map, and so does every service', () => {
  const me = new Client();
  const player = me.enter();
  const { gd, emIns, uim } = me.game;
  const healer = () => Object.values(emIns.getAllNpc()).find((npc) => npc.npcObject.config?.little === '治疗');
  const walk = (away: number) => {
    const { gridX, gridY } = healer()?.gameObject ?? { gridX: 0, gridY: 0 };
    gd.map.gotoStagePoint(gridX + away, gridY + away);
    me.wait(6000);
  };
  const talks = () => !!uim.getUI(UIType.npcFunction);
  const talk = () => {
    gd.arpgInst.openNPCDialog(healer() as never);
    me.wait(50);
  };
  player.game.world.travel(player, { mapId: 1, x: 30, y: 36 });
  me.wait(1000);
  talk();
  walk(3);
  expect(talks()).toBe(true);
  walk(7);
  expect(talks()).toBe(false);
  walk(1);
  talk();
  gd.arpgInst.setAutoFight(1);
  expect(talks()).toBe(false);
  gd.arpgInst.setAutoFight();
  talk();
  const person = player.game.world.person(player);
  person.lose(1e9, person);
  person.scene.bury([person], person);
  me.wait(500);
  expect([emIns.firstPlayer?.fighterObject.isDead, talks()]).toEqual([true, false]);
});

test('the healer heals for nothing once a minute, and at once for a price that rises', () => {
  const me = new Client();
  const player = me.enter();
  const { cm, gd, emIns } = me.game;
  const person = player.game.world.person(player);
  const hurt = () => {
    person.life.hp = 1;
  };
  const healer = Object.values(cm.npc).find((row) => row?.little === '治疗');
  const window = me.open<NpcNewFunction>(UIType.npcFunction, new UIData(healer));
  hurt();
  me.tap(window.btn_cure0);
  me.wait(100);
  expect([person.life.hp, window.time > 58]).toEqual([person.most.hp, true]);
  hurt();
  me.tap(window.btn_cure0);
  me.wait(100);
  expect([person.life.hp, said(me, '60秒内只能治疗一次')]).toEqual([1, ['60秒内只能治疗一次']]);
  const gold = gd.bag.getCount(1);
  me.tap(window.btn_cure1);
  me.wait(100);
  me.tap('付 钱');
  me.wait(100);
  expect([person.life.hp, gold - gd.bag.getCount(1), gd.cure.curetimes]).toEqual([person.most.hp, 200, 1]);
  expect(emIns.firstPlayer?.fighterObject.truehp).toBe(person.most.hp);
});

test('what a minute of training brings follows the level, and the rules can be read', () => {
  const me = new Client();
  const { cm, gd } = me.game;
  me.constants.TrainRooms = [1];
  Object.assign(cm, { liangongfang: { 1: { id: 1, pointXp: '10#0#100|50#0#200|80#0#300' } } });
  const brings = (level: number) => {
    gd.player.level = level;
    talk(me, 19, { depiction: '经验{0}。&规则。', button: '初级#入门', deliver: '2' });
    return me.texts.find((text) => text.startsWith('经验'));
  };
  expect([9, 10, 49, 50, 79, 80].map(brings)).toEqual(['经验0。', '经验100。', '经验100。', '经验200。', '经验200。', '经验300。']);
  me.tap('查看练功房规则');
  me.wait(50);
  expect(said(me, '规则。', '初级', '返回')).toEqual(['规则。', '返回']);
});

test('a window beside the list of instances takes its place, and closes when the list comes back', () => {
  const me = new Client();
  const { cm, uim } = me.game;
  Object.assign(cm, { duplicate: { 5: { id: 5, mapId: 1, name: '石塔' } } });
  uim.bindingrelation[706] = uim.bindingrelation[749] as never;
  talk(me, 26, { duplicateId: '5#6' });
  expect(said(me, '石塔', '退出')).toEqual(['石塔', '退出']);
  me.tap('强身术');
  me.wait(50);
  expect([said(me, '石塔', '返回'), uim.topmost?.uiType]).toEqual([['返回'], UIType.cuttingPage]);
  me.tap('返回');
  me.wait(50);
  expect([said(me, '石塔', '退出'), !!uim.getUI(UIType.cuttingPage)]).toEqual([['石塔', '退出'], false]);
});

test('a beast comes when it is called, once, only to who stands by, and goes when she has fallen', () => {
  const me = new Client();
  const player = me.enter();
  const person = player.game.world.person(player);
  const { monsters } = person.scene;
  const before = monsters.length;
  const call = () => {
    talk(me, 20, { button: '引来岩石巨像#引来风沙毒蛛', param: '104' });
    expect(said(me, '引来岩石巨像', '引来风沙毒蛛', '25级')).toEqual(['引来岩石巨像', '25级']);
    me.tap('引来岩石巨像');
    me.wait(100);
    expect(said(me, '岩石巨像有25级，远比你强。仍要引来？')).toHaveLength(1);
    me.tap('确 定');
    me.wait(100);
    return monsters.length - before;
  };
  expect(call()).toBe(0);
  Object.assign(person.spot, { x: 47, y: 52 });
  expect([call(), call()]).toEqual([1, 1]);
  const beast = monsters.at(-1);
  me.wait(5000);
  expect([monsters.length - before, person.dead]).toEqual([1, false]);
  beast?.lose(1, person);
  for (let i = 0; i < 60 && !person.dead; i++) me.wait(500);
  me.wait(3000);
  expect([person.dead, monsters.length - before]).toEqual([true, 0]);
});

test('who knows a craft opens its windows; one that is not there has no button', () => {
  const me = new Client();
  talk(me, 17, { depiction: '要哪样？', button: '规则&没有的', param: '749#1009&999' });
  expect(said(me, '规则', '没有的')).toEqual(['规则']);
  me.tap('规则');
  me.wait(50);
  expect([me.game.uim.getUI(UIType.rules) !== undefined, said(me, '要哪样？')]).toEqual([true, []]);
});

test('members take their wage once a day; the ways to harden a body open the window of that body', () => {
  const me = new Client();
  me.enterVeteran();
  const { cm, gd, uim } = me.game;
  const row = (dialog: number) => Object.values(cm.npc).find((one) => one?.dialog === dialog) ?? {};
  gd.angler.checkcardreward();
  expect(gd.angler.cardreward).toBe(0);
  const gold = gd.bag.getCount(1, { merge: true });
  talk(me, 16, row(16));
  me.tap('领取工资');
  me.wait(200);
  expect([gd.bag.getCount(1, { merge: true }) - gold, gd.angler.cardreward]).toEqual([8000, 1]);
  me.tap('领取工资');
  me.wait(200);
  expect(said(me, '已经领过')).toHaveLength(1);
  talk(me, 1, row(1));
  me.tap('金刚神体');
  me.wait(50);
  expect([uim.getUI(UIType.temperedBody)?.opd.num(0), said(me, '返回')]).toEqual([2, ['返回']]);
  uim.hide(UIType.temperedBody);
  expect(said(me, '血魔圣体')).toHaveLength(1);
});

test('the dragon blesses once a day; whoever has a guild is led to its yard; the smith knows where things are found', () => {
  const me = new Client();
  const player = me.enterVeteran();
  const { cm, gd } = me.game;
  const serve = (little: string) => {
    const window = me.open<NpcNewFunction>(UIType.npcFunction, new UIData(Object.values(cm.npc).find((row) => row?.little === little)));
    me.tap(window.btn_g);
    me.wait(300);
  };
  const attack = () => player.game.world.person(player).attack[1];
  const before = attack();
  serve('神龙');
  expect([gd.player.slBuff?.shenlong, attack() > before]).toEqual([1, true]);
  me.wait(1000);
  serve('神龙');
  expect(me.texts).toContain('今日已受过神龙庇佑，明日再来');
  player.game.clock.step(1_801_000);
  me.wait(100);
  expect([gd.player.slBuff?.shenlong, attack()]).toEqual([0, before]);
  talk(me, 4, Object.values(cm.npc).find((row) => row?.little === '铁匠') as object);
  me.tap('哪里有');
  me.wait(100);
  expect(me.game.uim.getUI(UIType.itemSources)).toBeDefined();
  serve('行会');
  expect(gd.map.curMapId).toBe(116);
});
