// What the behaviours choose: targets, drops and skills.
import { expect, test } from 'vitest';
import { Buffs } from '../../../sandbox/world/buffs.ts';
import { Client } from '../../../test/client.ts';
import { SettingId } from '../../data/settings.ts';
import { Long } from '../../net/Long.ts';
import type { Entity } from '../Entity.ts';
import type { MonsterObject } from '../GameObject.ts';
import type { GuajiAINew } from './GuajiAINew.ts';

const [BY_HAND, FIGHTING] = [0, 5];
function stage(career = 1) {
  const me = new Client();
  const player = me.enter('测试员', career);
  me.wait(500);
  const { aiManager, emIns, gd } = me.game;
  const [byHand, hunting] = [BY_HAND, FIGHTING].map((index) => aiManager.getAI(index) as GuajiAINew) as [GuajiAINew, GuajiAINew];
  return { me, player, gd, emIns, own: emIns.firstPlayer as Entity, byHand, hunting };
}

test('swipes go through all players in turn, but only when players may be attacked', () => {
  const { gd, emIns, byHand } = stage();
  const people = Object.values(emIns.getAllPlayer());
  for (const one of people) {
    one.fighterObject.level = 30;
    one.inView = true;
  }
  expect(byHand.tabSelectPlayer()).toBeUndefined();
  gd.arpgInst.fightModel = 4;
  expect(byHand.tabSelectPlayer(), 'a newcomer').toBeUndefined();
  gd.player.level = 30;
  const order = [1, 2, 3].map(() => byHand.tabSelectPlayer()?.uid);
  expect(new Set(order).size).toBe(2);
  expect(order[2]).toBe(order[0]);
  expect(emIns.lastSelect).toBe(order[0]);
  // As good as dead, though nobody has said so.
  const [a, b] = order.map((uid) => emIns.getEntity(uid ?? '')) as [Entity, Entity];
  a.fighterObject.truehp = 0;
  expect([byHand.tabSelectPlayer(), byHand.tabSelectPlayer()]).toEqual([b, b]);
});

test('the next target is the nearest in view, then one farther away, and never one beyond the screen', () => {
  const { me, player, emIns, byHand } = stage();
  me.toOpenGround(player);
  const { scene, spot } = player.game.world.person(player);
  const [, near, far] = [40, 1, 8].map((away) => {
    const one = scene.call(101, { x: spot.x + away, y: spot.y });
    Object.assign(one ?? {}, { think: () => {} });
    return one?.id.toString();
  });
  me.wait(500);
  const next = () => byHand.tabSelectMonster()?.uid;
  expect([next(), next(), next()]).toEqual([near, far, near]);
  emIns.selectEntity();
  expect(next(), 'nobody is chosen any more').toBe(near);
});

const [MINE, NOBODYS, OTHERS] = ['mine', 'nobodys', 'others'] as const;
test.each([
  [MINE, {}, true, true],
  [MINE, { pet: true }, true, false],
  [MINE, { pet: true, team: true }, true, true],
  [MINE, { filtered: true }, true, false],
  [NOBODYS, {}, true, true],
  [NOBODYS, { keepOff: true }, true, false],
  [OTHERS, { age: 29 }, false, false],
  [OTHERS, { age: 31 }, true, true],
  [OTHERS, { age: 31, filtered: true }, false, false],
])('a drop that is %s, %o: by hand %s, hunting %s', (owner, given, byHandTakes, huntingTakes) => {
  const { age = 0, pet, team, filtered, keepOff } = given as Record<string, number | boolean | undefined>;
  const { gd, byHand, hunting } = stage();
  const ownerId = { [MINE]: gd.player.uid, [NOBODYS]: Long.Zero, [OTHERS]: Long.from(5) }[owner];
  Object.assign(gd.player, { autoPet: () => !!pet, checkPinkuUp: () => !filtered });
  if (team) gd.group.myTeam = { groupId: Long.from(3) };
  gd.player.settingDic[SettingId.leaveFreeGoods] = { state: keepOff ? 1 : 0, state1: 0, value: 0, value2: 0 };
  const now = (gd.serv.servertime + 500) / 1000;
  const drop = { gameObject: { ownerId, dropdata: { 0: 3001 }, dropTime: Math.floor(now) - Number(age), protectedTime: 30_000 } };
  expect([byHand.checkPick(drop as unknown as Entity), hunting.checkPick(drop as unknown as Entity)]).toEqual([byHandTakes, huntingTakes]);
});

test.each([
  [1, undefined, 10101],
  [1, 0, 0],
  [2, undefined, 0],
  [3, 1, 10101],
])('career %i without any skill and `plainBetween` at %s strikes with %i', (career, state, skill) => {
  const { gd, emIns, own, hunting } = stage(career);
  gd.skill.roleSkillObject.skilArr = [];
  delete gd.player.settingDic[SettingId.plainBetween];
  if (state !== undefined) gd.player.settingDic[SettingId.plainBetween] = { state, state1: 0, value: 0, value2: 0 };
  const [target] = Object.values(emIns.getAllMonster());
  expect(hunting.getSkill(own, target)).toBe(skill);
  expect(hunting.getSkill(own, undefined)).toBe(0);
});

test('poison is answered by the skill that takes it away', () => {
  const { gd, own, hunting, me } = stage();
  const learned = { skillId: 15001, level: 3 };
  Object.assign(gd.skill.roleSkillObject.skillDic, { 15001: learned });
  gd.player.settingDic[SettingId.yinYang] = { state: 1, state1: 0, value: 0, value2: 0 };
  Object.assign(me.game.cm.buff, { 901: { id: 901, buffeffect: 1010 }, 902: { id: 902, buffeffect: 3005 } });
  const suffer = (buffId: number) => {
    own.fighterObject.arpgBuffList = { 1: { id: 1, buffId } };
    return hunting.checkYYSJ();
  };
  expect([suffer(901), suffer(902), suffer(999)]).toEqual([15001, 0, 0]);
  learned.level = 4;
  expect(suffer(902)).toBe(15001);
});

test('a hunter who stands where nobody is hurt steps out to the beast beside the border', () => {
  const { me, player, gd } = stage();
  const { world } = player.game;
  const { scene } = world.person(player);
  for (const one of scene.people) if (one.player !== player) scene.leave(one);
  const [beast, ...others] = scene.monsters;
  for (const one of others) one.life.hp = 0;
  const free = [81, 82, 83].map((y) => ({ x: 57, y })).find(({ x, y }) => scene.ground.grid.isFree(x, y));
  Object.assign(beast?.spot ?? {}, free);
  Object.assign(beast?.life ?? {}, { hp: 1 });
  world.travel(player, { mapId: 2, x: 55, y: 81 });
  me.wait(100);
  expect(gd.map.isSafe(55, 81)).toBe(true);
  gd.arpgInst.setAutoFight(1);
  // It comes back to life after a while.
  for (let second = 0; second < 20 && !beast?.dead; second++) me.wait(1000);
  expect(beast?.dead).toBe(true);
});

/** Whom a hunter takes who begins anew. */
function nextPrey(me: Client): string | null | undefined {
  const { gd, emIns } = me.game;
  gd.arpgInst.setAutoFight(3);
  emIns.selectEntity();
  gd.arpgInst.setAutoFight(1);
  me.wait(300);
  return emIns.lastSelect;
}
const [HARE, MUSHROOM, WOLF, SKELETON, KING] = [101, 108, 102, 103, 111];
test('a hunter goes on with what the running task asks for, and leaves alone who is far above her until he strikes', () => {
  const { me, player, gd, emIns } = stage();
  me.toOpenGround(player);
  const { scene, spot } = player.game.world.person(player);
  const [skeleton, , hare] = [SKELETON, MUSHROOM, HARE].map((id, i) => {
    const one = scene.call(id, { x: spot.x + 1 + i, y: spot.y });
    Object.assign(one ?? {}, { think: () => {} });
    return one;
  });
  me.wait(100);
  const next = () => (emIns.getEntity(nextPrey(me) ?? '')?.gameObject as MonsterObject | undefined)?.config?.id;
  expect(next()).toBe(HARE);
  if (hare) scene.dismiss(hare);
  me.wait(100);
  expect(next()).toBe(MUSHROOM);
  for (const one of [...scene.monsters]) if (one !== skeleton) scene.dismiss(one);
  me.wait(100);
  expect(next()).toBeUndefined();
  gd.arpgInst.struckBy = { uid: String(skeleton?.id), at: me.game.clock.now };
  expect(next()).toBe(SKELETON);
});

test('between two tasks a hunter takes those of her own level, else the weakest, not simply the nearest', () => {
  const { me, player, gd } = stage();
  me.toOpenGround(player);
  gd.player.level = 5;
  gd.task.ingTaskid = gd.task.currentMainTask = undefined;
  const { scene, spot } = player.game.world.person(player);
  for (const one of [...scene.monsters]) scene.dismiss(one);
  const [, wolf, mushroom] = [SKELETON, WOLF, MUSHROOM].map((id, i) => {
    const one = scene.call(id, { x: spot.x + 1 + i, y: spot.y });
    Object.assign(one ?? {}, { think: () => {} });
    return one;
  });
  me.wait(100);
  const next = () => nextPrey(me);
  expect(next()).toBe(String(mushroom?.id));
  if (mushroom) scene.dismiss(mushroom);
  me.wait(100);
  expect(next()).toBe(String(wolf?.id));
});

test.each([
  ['whoever strikes her', 0, WOLF],
  ['a leader to whom she was sent, once he is near', KING, KING],
])('a hunter goes first for %s', (_whom, sentTo, chosen) => {
  const { me, player, gd, emIns } = stage();
  const { world } = player.game;
  const { scene, spot } = world.person(player);
  world.travel(player, { mapId: 2, ...scene.freeNear({ x: 72, y: 46 }, 1) });
  const wolf = scene.call(WOLF, spot);
  me.wait(100);
  gd.arpgInst.findMonsterid = sentTo;
  gd.arpgInst.struckBy = { uid: String(wolf?.id), at: me.game.clock.now };
  gd.arpgInst.setAutoFight(1);
  me.wait(300);
  const target = emIns.getEntity(emIns.lastSelect ?? '')?.gameObject as MonsterObject | undefined;
  expect(target?.config?.id).toBe(chosen);
});

test('where the leader to whom she was sent has fallen, a hunter goes on with whoever is near', () => {
  const { me, player, gd, emIns } = stage();
  me.toOpenGround(player);
  const { scene, spot } = player.game.world.person(player);
  const mushroom = scene.call(MUSHROOM, spot);
  me.wait(100);
  gd.arpgInst.findMonsterid = KING;
  gd.arpgInst.setAutoFight(1);
  me.wait(300);
  expect(emIns.lastSelect).toBe(String(mushroom?.id));

  // Nobody else lives there: she goes to where the next ones do.
  if (mushroom) scene.dismiss(mushroom);
  me.wait(500);
  const [, next] = [30, 20].map((away) => scene.call(MUSHROOM, scene.freeNear({ x: spot.x - away, y: spot.y }, 1)));
  for (let second = 0; second < 9 && !emIns.lastSelect; second++) me.wait(1000);
  expect(emIns.lastSelect).toBe(String(next?.id));
});

/** Her place, with beasts next door that are soon back; how far she is from it. */
function outdoors() {
  const all = stage();
  const { me, player, gd } = all;
  me.toOpenGround(player);
  // Strong enough for whoever lives there.
  player.role.level = gd.player.level = 20;
  const person = player.game.world.person(player);
  const call = (id: number, away: number, relive: number, at: { x: number; y: number } = person.spot) => {
    const one = person.scene.call(id, person.scene.freeNear({ x: at.x - away, y: at.y }, 1), { hp: 1, relive, attack: [0, 0] });
    if (!one) throw new Error('nobody comes');
    return one;
  };
  const distance = (from: { x: number; y: number }) => Math.max(Math.abs(person.spot.x - from.x), Math.abs(person.spot.y - from.y));
  const until = (holds: () => boolean, most = 60) => {
    for (let tenth = 0; tenth < 10 * most && !holds(); tenth++) me.wait(100, 50);
    return holds();
  };
  return { ...all, person, call, distance, until };
}

test('a hunter whose place is empty helps out next door, and is back when hers live again', () => {
  const { gd, person, call, distance, until } = outdoors();
  const home = { ...person.spot };
  const hers = call(MUSHROOM, 2, 30_000);
  for (const away of [22, 24, 26]) call(MUSHROOM, away, 3000);
  gd.arpgInst.setAutoFight(1);
  expect(until(() => hers.dead)).toBe(true);
  expect(until(() => distance(home) > 14)).toBe(true);
  expect(until(() => !hers.dead)).toBe(true);
  expect(distance(home)).toBeGreaterThan(14);
  expect(until(() => hers.dead, 20)).toBe(true);
  expect(distance(home)).toBeLessThan(8);
});

test('whoever waits for a leader hunts elsewhere, and stands there when he returns', () => {
  const { me, player, gd, person, call, distance, until } = outdoors();
  const place = { x: 72, y: 42 };
  player.game.world.travel(player, { mapId: 2, ...person.scene.freeNear(place, 1) });
  const king = call(KING, 0, 60_000, place);
  me.wait(100);
  for (const away of [20, 22, 24]) call(MUSHROOM, away, 3000);
  gd.arpgInst.setAutoFight(1);
  expect(until(() => king.dead)).toBe(true);
  expect(until(() => distance(place) > 14)).toBe(true);
  expect(until(() => !king.dead, 70)).toBe(true);
  expect(distance(place)).toBeLessThan(8);
});

test('a hunter who is held in place picks up what lies there for her before she leaves', () => {
  const { me, emIns, gd, person, call, until } = outdoors();
  const rich = call(MUSHROOM, 1, 60_000);
  Object.assign(rich.beast, { finds: [1, 2, 3].map(() => ({ itemId: 3001, chance: 100 })) });
  for (const away of [22, 24]) call(MUSHROOM, away, 3000);
  gd.arpgInst.setAutoFight(1);
  expect(until(() => rich.dead)).toBe(true);
  person.put(Buffs.web, rich);
  me.wait(100);
  expect([emIns.firstPlayer?.dingshen, person.scene.drops.size]).toEqual([true, 3]);
  expect(until(() => !person.scene.drops.size, 10)).toBe(true);
});

test('where the player leads a hunter by the stick is her place from then on', () => {
  const { me, gd, person, call, distance, until } = outdoors();
  const home = { ...person.spot };
  const [old, next] = [2, 24].map((away) => call(MUSHROOM, away, 3000));
  gd.arpgInst.setAutoFight(1);
  expect(until(() => !!old?.dead)).toBe(true);
  const { curInstance } = me.game.gameSceneManager;
  curInstance?.moveByVirtual(6);
  expect(until(() => distance(home) > 20)).toBe(true);
  curInstance?.moveByVirtual(-1);
  expect(until(() => !!next?.dead)).toBe(true);
  me.wait(5000);
  expect(distance(home)).toBeGreaterThan(14);
});

test.each([
  ['below', 1],
  ['above', -1],
])('a hunter who stands right %s her foe steps aside between two blows', (_where, deep) => {
  const { me, player, gd } = stage();
  me.toOpenGround(player);
  const { world } = player.game;
  const person = world.person(player);
  const foe = person.scene.call(MUSHROOM, person.spot);
  Object.assign(foe ?? {}, { think: () => {} });
  const { x = 0, y = 0 } = foe?.spot ?? {};
  world.travel(player, { mapId: 2, x, y: y + deep });
  me.wait(300);
  expect(person.spot.x).toBe(x);
  gd.arpgInst.setAutoFight(1);
  // Once he has fallen she may walk to where he stood.
  me.wait(1500);
  expect(foe?.life.hp).toBeLessThan(foe?.most.hp ?? 0);
  expect(person.spot.x).not.toBe(x);
});
