// What scene and fight messages do to the entities in view.
import { expect, test, vi } from 'vitest';
import type { HeroCompanion } from '../../sandbox/world/Companion.ts';
import { Client } from '../../test/client.ts';
import type { Note } from '../data/notifications.ts';
import { Long } from '../net/Long.ts';
import { Fight } from '../net/modules/fight.ts';
import { MapModule } from '../net/modules/map.ts';
import type { AnimalEntity } from './AnimalEntity.ts';
import type { EntityInfo } from './EntityInfo.ts';
import type { Player } from './Player.ts';

const NAME = 4;

function stage(veteran = false) {
  const me = new Client();
  const player = veteran ? me.enterVeteran() : me.enter();
  for (const beast of player.game.world.person(player).scene.monsters) beast.busyUntil = Number.POSITIVE_INFINITY;
  me.wait(500);
  const { emIns, gd } = me.game;
  const own = emIns.firstPlayer as Player;
  const heard: Note[] = [];
  gd.arpgInst.addObserver({ update: (id) => heard.push(id) });
  const numbers: number[] = [];
  own.showBloodEffect = (value) => void numbers.push(value);
  /** Sends, and gives what was heard of it. */
  const send: typeof player.send = (...message) => {
    heard.length = numbers.length = 0;
    player.send(...message);
    me.wait(20);
  };
  const life = { lid: player.role.id, hp: Long.from(own.fighterObject.truehp), mp: own.fighterObject.trueMp };
  return { me, player, emIns, gd, own, heard, numbers, send, life };
}

test('life and magic: numbers for what changed, silence for what did not', () => {
  const { send, life, heard, numbers, own, gd } = stage();
  send(Fight, 69004, life);
  expect([numbers, heard]).toEqual([[], ['life']]);
  send(Fight, 69004, { ...life, mp: life.mp - 5 });
  expect(numbers).toEqual([]);
  expect(heard).toContain('innerForce');
  expect(gd.player.mp).toBe(life.mp - 5);
  send(Fight, 69004, { ...life, hp: Long.from(100), mp: life.mp });
  expect(numbers).toEqual([5, 100 - life.hp.toNumber()]);
  own.fighterObject.truehp = 0;
  send(Fight, 69004, { ...life, hp: Long.Zero });
  expect(own.fighterObject.isDead).toBe(true);
});

test('attributes: limits cut what is shown, each kind is told once', () => {
  const { send, own, heard, player } = stage();
  const change = (updateType: number, value: number) => ({ updateType, value: Long.from(value) });
  send(MapModule, 67006, { lid: player.role.id, updateList: [change(1, 50), change(3, 9), change(4, 7), change(5, 12)] });
  expect(own.fighterObject).toMatchObject({ maxHp: 50, delayhp: 50, maxMp: 9, trueMp: 7, level: 12 });
  expect(heard.filter((id) => id === 'life')).toHaveLength(1);
  expect(heard.filter((id) => id === 'innerForce')).toHaveLength(1);
});

test('a charge moves everybody in its way, also when nobody sees who charges', () => {
  const { me, send, emIns } = stage();
  const [beast] = Object.values(emIns.getAllMonster()) as AnimalEntity[];
  if (!beast) throw new Error('there is no beast');
  const { gridX, gridY } = beast.gameObject;
  send(Fight, 69003, { attackerId: Long.from(5), targetList: [{ targetId: beast.id, x: gridX + 2, y: gridY }] });
  me.wait(400);
  expect(beast.x).toBe((gridX + 2.5) * 48);
});

test('who leaves and comes back in one message is new; the own player never leaves', () => {
  const { send, emIns, own, player } = stage();
  const [beast] = Object.values(emIns.getAllMonster());
  if (!beast) throw new Error('there is no beast');
  emIns.selectEntity(beast.uid);
  send(MapModule, 67002, {
    exitIdList: [beast.id, player.role.id],
    addMonsters: [{ lid: beast.id, monsterId: 102, hp: Long.from(3), x: 50, y: 80 }],
  });
  const again = emIns.getEntity(beast.uid);
  expect(again).not.toBe(beast);
  expect(again?.fighterObject).toMatchObject({ truehp: 3, bornX: 50 });
  expect(emIns.lastSelect).toBeNull();
  expect(emIns.firstPlayer).toBe(own);
});

test('a full map is told once', () => {
  const { me, send, gd, player } = stage();
  const told: Note[] = [];
  gd.inst.addObserver({ update: (id) => told.push(id) });
  me.capability.MaxPeople = 60;
  const passers = (from: number) =>
    Array.from({ length: 30 }, (_, i) => ({ lid: Long.from(from + i), name: '路人', hp: Long.from(9), x: 50, y: 80 }));
  send(MapModule, 67002, { addPlayers: passers(9000) });
  send(MapModule, 67002, { addPlayers: passers(9100) });
  expect(told.filter((id) => id === 'mapFull')).toHaveLength(1);
  expect(player.game.world.person(player).dead).toBe(false);
});

test('punishments reach player and hero, whichever of them is in view', () => {
  const { me, send, gd, emIns, player } = stage(true);
  me.game.net.HeroModel.ins().callOut(true);
  me.wait(500);
  const hero = emIns.firstHero;
  expect(hero?.fighterObject.group).toBe(1);
  send(MapModule, 67015, { rid: Long.from(5), hid: gd.hero.uid, curNum: 120, isGray: true });
  expect(hero?.fighterObject).toMatchObject({ punishmentNum: 120, criminal: true });
  send(MapModule, 67015, { rid: player.role.id, hid: Long.Zero, curNum: 7 });
  expect([gd.player.punishmentNum, hero?.fighterObject.punishmentNum]).toEqual([7, 120]);
  // Whoever sees it only later reads the name in the same colour.
  const color = () => emIns.firstHero?._entityInfo?.getText(NAME)?.color;
  const punished = color();
  const [companion] = player.game.world.person(player).companions;
  const { figure } = companion as HeroCompanion;
  const comes = (punishmentNum: number) => {
    send(MapModule, 67002, { addheros: [{ ...figure, punishmentNum }] });
    return color() === punished;
  };
  expect([comes(0), comes(120)]).toEqual([false, true]);
});

test('what shines underfoot and burns over the head goes with the piece that it comes from', () => {
  const { me, own, send } = stage(true);
  const FORMATION = 421;
  const lights = own.effects.size;
  me.game.net.EquipModel.ins().wear(1, Long.Zero, FORMATION);
  me.wait(600);
  expect(lights - own.effects.size).toBe(1);
  const burns = vi.spyOn(own._entityInfo as EntityInfo, 'setYihuo');
  send(MapModule, 67021, { objType: 1, lid: own.id, equips: [] });
  expect(burns).toHaveBeenLastCalledWith(0, true);
});
