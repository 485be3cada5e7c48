// Playing on the map with real touches: the game and its server in one process, in stepped time.
import { expect, test } from 'vitest';
import type { Game as Server } from '../../sandbox/game/Game.ts';
import { Buffs } from '../../sandbox/world/buffs.ts';
import { Client } from '../../test/client.ts';
import type { AlertReliveDialog } from '../alert/AlertReliveDialog.ts';
import type { Note } from '../data/notifications.ts';
import { SettingId } from '../data/settings.ts';
import { Long } from '../net/Long.ts';
import { requestFrame } from '../net/module.ts';
import { Equip } from '../net/modules/equip.ts';
import { Fight } from '../net/modules/fight.ts';
import { MapModule } from '../net/modules/map.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Part } from './animation/SkinSorts.ts';
import type { Entity } from './Entity.ts';
import type { Player } from './Player.ts';

type Person = ReturnType<Server['world']['person']>;
type Beast = Person['scene']['monsters'][number];

/** A role on the field, and what its player sees of it. */
function play({ veteran = false, career = 1 } = {}) {
  const me = new Client();
  const player = veteran ? me.enterVeteran() : me.enter('测试员', career);
  me.wait(500);
  const { emIns, gd, gameSceneManager } = me.game;
  const own = () => emIns.firstPlayer as Entity;
  const cell = () => [own().gameObject.gridX, own().gameObject.gridY] as const;
  const at = (x: number, y: number) => {
    const { scrollX, scrollY, curscale } = gameSceneManager;
    return [(x + scrollX) * curscale, (y + scrollY) * curscale] as const;
  };
  const touch = (x: number, y: number, hold = 0) => {
    me.pointer('pointerdown', ...at(x, y));
    if (hold) me.wait(hold);
    me.pointer('pointerup', ...at(x, y));
  };
  return {
    ...{ me, player, own, cell, emIns, gd, touch },
    person: player.game.world.person(player) as Person,
    /** On the middle of a cell, so many away from the own one. */
    tap(dx: number, dy: number, hold = 0) {
      const [x, y] = cell();
      touch((x + dx + 0.5) * 48, (y + dy + 0.5) * 32, hold);
    },
    /** Lets time pass until it holds. */
    until(holds: () => unknown, seconds = 60) {
      for (let i = 0; i < seconds * 10 && !holds(); i++) me.wait(100);
      if (!holds()) throw new Error(`after ${seconds} s still not: ${holds}`);
    },
    walk(x: number, y: number, mapId?: number) {
      gd.map.gotoStagePoint(x, y, mapId);
    },
  };
}
/** The nearest of that kind, or the one so many places after it. */
const livingNear = ({ scene, spot }: Person, kind: number, place = 0): Beast =>
  scene.monsters
    .filter((one) => !one.dead && one.beast.look.id === kind)
    .sort((a, b) => Math.hypot(a.spot.x - spot.x, a.spot.y - spot.y) - Math.hypot(b.spot.x - spot.x, b.spot.y - spot.y))[place] as Beast;

test('a tap takes the character one step, within a frame; a held finger leads it on', () => {
  const { me, player, own, cell, tap, person } = play();
  me.toOpenGround(player);
  const [x, y] = cell();
  const before = own().x;
  tap(1, 0);
  me.wait(17);
  expect(own().x).toBeGreaterThan(before);
  me.wait(600);
  expect(cell()).toEqual([x + 1, y]);
  expect([own().x, own().y]).toEqual([(x + 1.5) * 48, (y + 0.5) * 32]);
  tap(-3, 0, 1500);
  me.wait(500);
  expect(cell()[0]).toBeLessThan(x - 2);
  expect(person.spot).toMatchObject({ x: cell()[0], y: cell()[1] });
});

test('a finger that was down before the map could take it leads on as soon as it can, and one on a window does not', () => {
  const { me, cell } = play();
  const [x, y] = cell();
  me.open(UIType.rules);
  me.pointer('pointerdown', 400, 150);
  me.wait(1000);
  expect(cell()).toEqual([x, y]);
  me.game.uim.hide(UIType.rules);
  me.wait(1500);
  expect(cell()[0]).toBeLessThan(x);
  me.pointer('pointerup', 400, 150);
  me.wait(1000);
  const stood = cell();
  me.wait(1000);
  expect(cell()).toEqual(stood);
});

test('round obstacles and back, with 150 ms of delay: never a jump, and the server agrees', () => {
  const { me, own, cell, walk, until, person, player } = play();
  const corrections: unknown[] = [];
  me.game.net.MapModel.ins().addObserver({ update: (id: Note | number, payload) => void (id === 67005 && corrections.push(payload)) });
  player.game.trouble.delay = 150;
  let [x, y] = [own().x, own().y];
  const step = () => {
    me.wait(1000 / 60);
    expect(Math.hypot(own().x - x, own().y - y)).toBeLessThan(8);
    [x, y] = [own().x, own().y];
  };
  for (const [toX, toY] of [
    [44, 70],
    [58, 78],
  ] as const) {
    walk(toX, toY);
    for (let i = 0; i < 1200 && !(cell()[0] === toX && cell()[1] === toY); i++) step();
    expect(cell()).toEqual([toX, toY]);
  }
  until(() => person.spot.x === 58 && person.spot.y === 78, 2);
  expect(corrections).toEqual([]);
});

test('a touched beast is fought until it falls; what it leaves is picked up on the way', () => {
  const { me, own, emIns, gd, touch, walk, until, person } = play();
  /** Others leave things lying about as well. */
  const mine = () => Object.values(emIns.getAllDrop()).find((drop) => person.scene.drops.get(drop.uid)?.owner.equals(person.id));
  let fought = 0;
  for (let tries = 0; tries < 40 && !(fought && mine()); tries++) {
    me.wait(500);
    const near = livingNear(person, 101, tries % 4);
    walk(near.spot.x + 1, near.spot.y);
    until(() => !own().pathArr?.length && !own().isMove);
    const there = emIns.getEntity(near.id.toString());
    if (!there || near.dead) continue;
    touch(there.x, there.y - 10);
    // Another one may stand in front of it, or somebody, or something to gather, which teaches nothing.
    const beast = person.scene.monsters.find(({ id }) => id.toString() === emIns.lastSelect);
    if (!beast?.beast.exp) continue;
    const entity = emIns.getEntity(beast.id.toString()) as Entity;
    until(() => beast.dead, 30);
    until(() => entity.fighterObject.isDead, 5);
    fought++;
  }
  expect(fought).toBeGreaterThan(0);
  const drop = mine();
  if (!drop) throw new Error(`${fought} beasts have left nothing`);
  const { gridX, gridY } = drop.gameObject;
  walk(gridX, gridY);
  until(() => !emIns.getEntity(drop.uid), 20);
  expect(gd.player.exp.toNumber() + gd.player.level).toBeGreaterThan(1);
});

test.each([1, 2, 3])('career %i: automatic fighting clears the field, gathers, and goes on after a lost connection', (career) => {
  const { me, gd, until, walk, own, person, player } = play({ career });
  walk(60, 76);
  until(() => !own().pathArr?.length && !own().isMove);
  gd.arpgInst.setAutoFight(1);
  until(() => player.role.level > 2, 240);
  const bag = gd.bag.emptyItemGridCount;
  expect(bag).toBeLessThan(95);
  expect(person.dead).toBe(false);

  me.game.netManager.disconnect();
  me.wait(3500);
  me.game.netManager.reconnect();
  me.wait(1000);
  expect(gd.arpgInst.autoFightType).toBe(1);
  const before = gd.player.exp;
  until(() => !gd.player.exp.equals(before), 120);
});

test('keys cast: a charge pushes on ahead; a shield stays for a while', () => {
  const { me, own, cell, gd, person, until } = play({ veteran: true });
  // Nothing grows where it ends.
  person.scene.monsters.length = 0;
  const [x, y] = cell();
  own().dir = 4;
  own()._entityAI?.WaiuseSkill(11051);
  me.wait(1500);
  expect(cell()).toEqual([x, y - 4]);
  expect(own().y).toBe((y - 3.5) * 32);
  expect(gd.skill.isCd(11051)).toBe(true);
  person.put({ id: 1, name: '魔法盾', buffeffect: 1001, bufferType: 1, cdTime: 0, lasts: 2000 }, person);
  me.wait(100);
  const worn = () => Object.keys(own().fighterObject.arpgBuffList ?? {}).length;
  expect(worn()).toBe(1);
  until(() => !worn(), 4);
});

test('whoever wants that has poison taken away and blows dodged while she fights by herself', () => {
  const { me, player, gd, person, until } = play({ veteran: true });
  for (const id of [SettingId.yinYang, SettingId.ghostSteps]) gd.player.changeSetting({ id, state: 1, state1: 0, value: 0, value2: 0 });
  const has = ({ id }: { id: number }) => [...person.buffs.values()].some((one) => one.id === id);
  me.toOpenGround(player);
  const leader = person.scene.call(114, person.spot) as Beast;
  leader.life.hp = 1e9;
  gd.arpgInst.setAutoFight(1);
  until(() => has(Buffs.shadow), 20);
  for (const spell of [Buffs.poison, Buffs.swords]) person.put(spell, leader);
  until(() => !has(Buffs.poison) && !has(Buffs.swords), 5);
});

test('the fallen choose where to wake up; who has struck them is still told after a lost connection', () => {
  const { me, own, gd, person } = play();
  const wolf = livingNear(person, 102);
  const fall = () => {
    person.life.hp = 0;
    person.scene.bury([person], wolf);
    me.wait(300);
    expect(own().fighterObject.isDead).toBe(true);
  };
  fall();
  expect(me.texts.join()).toContain('灰狼');
  const welcomes = () => (gd.chat.chatMsgDic[3] ?? []).filter(({ content }) => content.startsWith('欢迎来到')).length;
  const greeted = welcomes();
  me.game.netManager.disconnect();
  me.wait(3500);
  me.game.netManager.reconnect();
  me.wait(1000);
  expect([me.texts.join().includes('灰狼'), greeted, welcomes()]).toEqual([true, 1, 1]);
  // She waits no longer for it.
  expect(Number(me.game.uim.getUI<AlertReliveDialog>(UIType.relive)?.txt_outtime.text)).toBeLessThan(27);
  me.tap('原地复活');
  me.wait(300);
  expect(own().fighterObject).toMatchObject({ isDead: false, truehp: person.most.hp });
  expect(me.texts.join()).not.toContain('原地复活');
  fall();
  me.tap('回城复活');
  me.wait(500);
  expect(gd.map.config?.name).toBe('翠谷镇');
  expect(own().fighterObject.isDead).toBe(false);
});

test('through portals and back, any number of times, and nothing stays behind', () => {
  const { me, gd, emIns, walk, until } = play();
  const trip = (mapId: number, x: number, y: number) => {
    walk(x, y, mapId);
    until(() => gd.map.curMapId === mapId, 60);
    me.wait(1500);
  };
  const there = () => [me.game.clock.pending, me.game.gameSceneManager.root.listenerCount('pointerdown')];
  trip(1, 36, 14);
  trip(2, 50, 80);
  const before = there();
  const entities = Object.keys(emIns.getAllEntity()).length;
  for (let i = 0; i < 5; i++) {
    trip(1, 36, 14);
    trip(2, 50, 80);
  }
  expect(there()[1]).toBe(before[1]);
  expect(there()[0]).toBeLessThan((before[0] as number) + 15);
  expect(Object.keys(emIns.getAllEntity()).length).toBeLessThan(entities + 15);
});

test('on the way to a strike the stick goes first, and a tap on the ground calls it off', () => {
  const { me, player, cell, tap, person, gd, emIns } = play();
  me.toOpenGround(player);
  const hare = person.scene.call(101, { x: person.spot.x + 7, y: person.spot.y });
  Object.assign(hare ?? {}, { think: () => {} });
  me.wait(100);
  emIns.selectEntity(hare?.id.toString());
  const stick = (direction: number) => me.game.gameSceneManager.curInstance?.moveByVirtual(direction);
  const [x] = cell();
  stick(6);
  gd.player.useSkill(10101);
  me.wait(700);
  const fled = cell();
  expect(fled[0]).toBeLessThan(x);
  stick(-1);
  me.wait(600);
  const back = cell();
  expect(back[0]).toBeGreaterThan(fled[0]);
  tap(0, 1);
  me.wait(2000);
  expect([cell()[0] - back[0] < 3, cell()[1], hare?.life.hp]).toEqual([true, back[1] + 1, hare?.most.hp]);
});

test('another player is seen walking, striking, changing clothes, falling and leaving', () => {
  const { me, emIns, own, touch, person, player } = play();
  const session = player.game.connect({ send: () => {}, close: () => {} });
  session.login('other', '');
  session.create('路人', 2, 1);
  const other = player.game.world.person(session.player as typeof player);
  me.wait(200);
  const seen = emIns.getAllPlayer()[other.id.toString()];
  if (!seen) throw new Error('nobody came');
  expect(seen.fighterObject).toMatchObject({ name: '路人', sex: 2, truehp: other.most.hp });

  const { x, y } = other.spot;
  for (const step of [1, 2, 3]) {
    session.receive(requestFrame(MapModule, 'step', [x + step, y, 1]));
    me.wait(100);
  }
  expect(seen.x).toBeLessThan((x + 3) * 48);
  me.wait(1500);
  expect([seen.x, seen.y]).toEqual([(x + 3.5) * 48, (y + 0.5) * 32]);

  // In peace a touch only chooses.
  touch(seen.x, seen.y - 20);
  me.wait(200);
  expect([emIns.lastSelect, own()._entityAI?.attacking, own().isMove]).toEqual([seen.uid, false, false]);

  const bare = seen.fighterObject.clothModel;
  session.receive(requestFrame(Equip, 'wear', [1, undefined, 5]));
  me.wait(100);
  expect(bare).toBeGreaterThan(0);
  expect(seen.fighterObject.clothModel).not.toBe(bare);

  const hare = livingNear(person, 101);
  Object.assign(other.spot, hare.spot);
  session.receive(requestFrame(Fight, 'cast', [10101, hare.id, 0, 0]));
  me.wait(100);
  expect(emIns.getEntity(hare.id.toString())?.fighterObject.truehp).toBe(hare.life.hp);

  other.life.hp = 0;
  other.scene.bury([other], hare);
  me.wait(100);
  expect(seen.fighterObject.isDead).toBe(true);
  session.player?.leave();
  me.wait(100);
  expect(emIns.getEntity(other.id.toString())).toBeUndefined();
});

test('whoever comes into view later is seen as she looks: behind her shield, and in the form that she has taken on', () => {
  const { me, emIns, person, player } = play();
  const { player: guest } = me.meet('路人');
  const other = player.game.world.person(guest);
  const { mapId, x, y } = person.spot;
  player.game.world.travel(guest, { mapId: 2, x: 40, y: 64 });
  other.put({ ...Buffs.form, param: 4003 }, other);
  player.game.world.travel(guest, { mapId, x: x + 2, y });
  other.put(Buffs.shield, other);
  player.game.world.travel(player, { mapId: 2, x: 40, y: 64 });
  me.wait(300);
  player.game.world.travel(player, { mapId, x, y });
  me.wait(300);
  const seen = emIns.getAllPlayer()[other.id.toString()] as Player | undefined;
  expect([seen?.fighterObject.bianshenModel, seen?.animal?.getDataSet(Part.body)?.model, seen?.effects.size]).toEqual([4003, 4003, 1]);
});

test('messages about nobody, and such that make no sense, change nothing', () => {
  const { me, player, own, cell, emIns } = play();
  const nobody = player.game.nextId();
  const before = cell();
  player.send(MapModule, 67004, { lid: nobody, x: 3, y: 3, mode: 1 });
  player.send(MapModule, 67005, { lid: nobody, x: 3, y: 3 });
  player.send(MapModule, 67003, nobody);
  player.send(MapModule, 67003, player.role.id);
  player.send(MapModule, 67006, { lid: nobody, updateList: [null, { updateType: 99 }] });
  player.send(MapModule, 67007, { lid: nobody, objType: 1, fashionType: 77 });
  player.send(MapModule, 67015, { rid: nobody, hid: nobody, curNum: 3 });
  player.send(MapModule, 67002, { addPlayers: [null], addMonsters: [null, { monsterId: 987654 }], addEvents: [{ eventId: 5 }] });
  player.send(Fight, 69002, { attackerId: nobody, skillId: 4711, level: 99, targetId: nobody, hurtList: [null, { targetId: nobody }] });
  player.send(Fight, 69003, { attackerId: nobody, targetList: [null] });
  player.send(Fight, 69006, { lid: nobody });
  player.sendRaw(Uint8Array.from([0, 1, 5, 186, 255, 255, 255]));
  me.wait(300);
  expect(cell()).toEqual(before);
  expect(emIns.getEntity(nobody.toString())).toBeFalsy();
  expect(own().fighterObject.isDead).toBe(false);
});

test('a far place without portals: a teleport leads there, and the walk goes on; a correction does not end it', () => {
  const { me, gd, cell, until, walk, player, person } = play({ veteran: true });
  walk(30, 80, 5279);
  until(() => gd.map.curMapId === 5279, 20);
  until(() => cell()[0] === 30 && cell()[1] === 80, 30);
  walk(24, 84);
  me.wait(600);
  const { x, y } = person.spot;
  player.send(MapModule, 67005, { lid: player.role.id, x, y, moveBack: 1 });
  until(() => cell()[0] === 24 && cell()[1] === 84, 20);
});

test('a walk arrives: through a moment in which the page stood still, and a lost connection', () => {
  const { me, player, gd, cell, until, walk, person } = play();
  const arrive = (x: number, y: number) => {
    until(() => cell().join() === `${x},${y}` && person.spot.x === x && person.spot.y === y, 40);
  };
  walk(44, 70);
  me.wait(600);
  // The steps of so long a frame come all at once.
  me.wait(1500, 1500);
  me.wait(300);
  me.wait(1500, 1500);
  arrive(44, 70);
  walk(48, 70);
  me.wait(100);
  me.wait(2000, 2000);
  arrive(48, 70);
  // On a slow line corrections come late, when she is further already.
  walk(48, 82);
  me.wait(600);
  const late = { lid: person.id, ...person.spot, moveBack: 1 };
  for (let i = 0; i < 2; i++) {
    me.wait(900);
    player.send(MapModule, 67005, late);
  }
  arrive(48, 82);
  walk(58, 78);
  me.wait(600);
  me.game.netManager.disconnect();
  me.wait(3500);
  me.game.netManager.reconnect();
  arrive(58, 78);
  walk(36, 14, 1);
  me.wait(600);
  me.game.netManager.disconnect();
  me.wait(3500);
  me.game.netManager.reconnect();
  until(() => gd.map.curMapId === 1, 60);
});

test('whoever hides other players sees nothing of them', () => {
  const { me, emIns } = play();
  me.meet('路人');
  me.wait(300);
  const other = Object.values(emIns.getAllPlayer()).find(({ gameObject }) => gameObject.name === '路人') as Entity;
  emIns.selectEntity(other.uid);
  const ring = me.game.sceneEffectManager.selectEffect;
  me.wait(300);
  const seen = () => [other.display?.visible, ring?.animation.visible, other._entityInfo?.getText(4)?.visible];
  expect(seen()).toEqual([true, true, true]);
  me.game.net.RoleModel.ins().keepSetting(SettingId.hidePlayers, 1, 0, -1, -1);
  me.wait(300);
  expect(seen()).toEqual([false, false, false]);
});

test('whoever hides her friends sees them again once they may be foes', () => {
  const { me, player, emIns, gd } = play();
  const { net } = me.game;
  const other = me.meet('路人');
  const isHidden = () => {
    me.wait(300);
    return Object.values(emIns.getAllPlayer()).find(({ gameObject }) => gameObject.name === '路人')?.hidden;
  };
  net.RoleModel.ins().keepSetting(SettingId.hideAllies, 1, 0, -1, -1);
  const [TEAM, ALLIANCE, EVERYBODY] = [1, 7, 4];
  net.MapModel.ins().setFightMode(TEAM);
  net.GroupModel.ins().found();
  me.wait(100);
  expect(isHidden()).toBe(false);
  other.say('GroupModel.askToJoin', player.role.id);
  me.wait(100);
  net.GroupModel.ins().answerApplicant(other.player.role.id, true);
  expect(isHidden()).toBe(true);
  net.MapModel.ins().setFightMode(EVERYBODY);
  expect(isHidden()).toBe(false);

  // An alliance that has ended protects nobody.
  net.MapModel.ins().setFightMode(ALLIANCE);
  const [guild, { now }] = [Long.from(9), player.game];
  const { gameObject } = Object.values(emIns.getAllPlayer()).find((one) => one.gameObject.name === '路人') as Player;
  Object.assign(gameObject, { unionId: guild });
  for (const [time, hidden] of [
    [now + 60_000, true],
    [now - 60_000, false],
  ] as const) {
    gd.union.setUnionRelation({ wars: [], alliances: [{ unionId: guild, unionName: '听雨楼', time: Long.from(time) }] });
    expect(isHidden()).toBe(hidden);
  }
});
