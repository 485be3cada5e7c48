// Life on the server's maps, as a player who speaks the protocol meets it.
import { expect, test } from 'vitest';
import { Input } from '../../src/net/Input.ts';
import { Long } from '../../src/net/Long.ts';
import type { Module, Payload } from '../../src/net/module.ts';
import { requestFrame } from '../../src/net/module.ts';
import { Bag as BagModule } from '../../src/net/modules/bag.ts';
import { Fight } from '../../src/net/modules/fight.ts';
import { Hero } from '../../src/net/modules/hero.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { Skill } from '../../src/net/modules/skill.ts';
import { modules } from '../../src/net/net.ts';
import { STEP } from '../../src/world/Direction.ts';
import { HurtKind } from '../../src/world/HurtKind.ts';
import { Bag, bagState } from '../bag/Bag.ts';
import { enterBattle } from '../battles/frame.ts';
import { befriend } from '../friends/friends.ts';
import { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { letters } from '../mail/letters.ts';
import { capital } from '../maps/capital.ts';
import { lair } from '../maps/halls.ts';
import { town } from '../maps/town.ts';
import { From, gainExp } from '../roles/growth.ts';
import { lifeOf } from '../roles/life.ts';
import { learned } from '../roles/skills.ts';
import { treasuresOf } from '../roles/treasures.ts';
import { Buffs } from './buffs.ts';
import { type HeroCompanion, heroBeside } from './Companion.ts';
import { cast } from './casting.ts';
import { type Drop, leave } from './drops.ts';
import { letInTogether } from './entering.ts';
import { distance, type Fighter } from './Fighter.ts';
import type { Monster } from './Monster.ts';
import type { Person } from './Person.ts';
import { place } from './place.ts';
import { step } from './steps.ts';

const CHARGE = 11051;

function join(game: Game, name: string, career = 1) {
  const heard: { id: number; payload: unknown }[] = [];
  const session = game.connect({
    send(frame) {
      const input = new Input(frame);
      const id = input.readInt();
      const { replies } = modules.find((one) => id in one.replies) as Module;
      heard.push({ id, payload: replies[id]?.read(input) });
    },
    close: () => {},
  });
  session.login(name, '');
  session.create(name, 1, career);
  const player = session.player as Player;
  return {
    player,
    person: game.world.person(player),
    say: <M extends Module>(module: M, send: keyof M['requests'] & string, ...values: unknown[]) =>
      session.receive(requestFrame(module, send, values)),
    all: <M extends Module, Id extends keyof M['replies'] & number>(_: M, id: Id) =>
      heard.filter((one) => one.id === id).map(({ payload }) => payload as Payload<M, Id>),
    forget: () => {
      heard.length = 0;
    },
  };
}
const run = (game: Game, ms: number) => {
  for (let left = ms; left > 0; left -= 50) game.clock.step(50);
};

test('a role hunts until something drops, picks it up and grows; whoever is near sees it', () => {
  const game = new Game();
  const me = join(game, '甲');
  const other = join(game, '乙');
  const { scene, spot } = me.person;
  const bones = scene.monsters.filter(({ beast }) => beast.look.id === 103);
  const mine = () => [...scene.drops.values()].find(({ owner }) => owner.equals(me.player.role.id));
  for (let i = 0; i < 60 && !mine(); i++) {
    const one = bones.find(({ dead }) => !dead) ?? bones[0];
    for (let strikes = 0; strikes < 5 && one && !one.dead; strikes++) {
      one.life.hp = 1;
      Object.assign(spot, one.spot);
      me.say(Fight, 'cast', 10101, one.id, 0, 0);
      run(game, 1000);
      me.person.life.hp = me.person.most.hp;
    }
  }
  expect(other.all(Fight, 69002).some(({ attackerId }) => attackerId.equals(me.player.role.id))).toBe(true);
  expect(other.all(Fight, 69006).length).toBeGreaterThan(0);
  expect(me.player.role.level).toBeGreaterThan(1);
  const drop = mine();
  if (!drop) throw new Error('nothing has dropped');

  // The other one stands on it, but it is not hers yet.
  Object.assign(other.person.spot, drop.spot);
  other.say(MapModule, 'pickUp', drop.lid);
  expect(mine()).toBe(drop);
  Object.assign(spot, drop.spot);
  me.say(MapModule, 'pickUp', drop.lid);
  expect(me.all(BagModule, 10003)).not.toHaveLength(0);
  expect(other.all(MapModule, 67003).some((id) => id.equals(drop.lid))).toBe(true);
  const had = JSON.stringify(bagState(me.player));
  me.say(MapModule, 'pickUp', drop.lid);
  expect(JSON.stringify(bagState(me.player))).toBe(had);
});

test('beasts go for whoever comes near; the dead wait, and come back in town or for a price where they lie', () => {
  const game = new Game();
  const me = join(game, '甲');
  const bones = me.person.scene.monsters.find(({ beast }) => beast.look.id === 103);
  Object.assign(me.person.spot, bones?.spot);
  // Others hunt here, too, and may come to help.
  for (let second = 0; second < 180 && place(me.player).mapId !== 1; second++) run(game, 1000);
  const [death] = me.all(MapModule, 67018);
  expect(death).toMatchObject({ killerName: expect.stringMatching(/营地骷髅|灰狼/), leftFreeReliveCount: 3 });
  // Nobody had to ask: the server woke the role up in town.
  expect(place(me.player).mapId).toBe(1);
  expect(lifeOf(me.player).hp).toBe(me.person.most.hp);

  const die = () => {
    me.person.life.hp = 0;
    me.person.fell(me.person);
  };
  // On the way home she has used none.
  for (let free = 0; free < 3; free++) {
    die();
    me.say(MapModule, 'revive', 2);
    expect(me.person.dead).toBe(false);
  }
  die();
  // No diamonds, no price paid, no life; nor does it come by healing.
  me.say(MapModule, 'revive', 2);
  const healer = join(game, '乙', 3);
  Object.assign((healer.player.role.parts.skills as Record<number, object>)[1] ?? {}, { 13031: 1 });
  game.world.travel(healer.player, { ...place(me.player) });
  healer.person.life.mp = 1000;
  healer.say(Fight, 'cast', 13031, me.player.role.id, 0, 0);
  expect([healer.all(Fight, 69002).length, me.person.dead]).toEqual([1, true]);
  me.say(MapModule, 'revive', 1);
  expect(me.person.dead).toBe(false);
  // Whoever lies on her own page only asks once more.
  me.forget();
  me.say(MapModule, 'revive', 1);
  expect(me.all(MapModule, 67019)).toHaveLength(1);
});

test('skills need to be known, ready, in reach and paid with magic', () => {
  const game = new Game();
  const me = join(game, '甲', 2);
  const { person } = me;
  const hare = person.scene.monsters.find(({ beast }) => beast.look.id === 101) as (typeof person.scene.monsters)[0];
  const cast = (skillId: number) => {
    me.forget();
    me.say(Fight, 'cast', skillId, hare.id, 0, 0);
    return me.all(Fight, 69002).filter(({ attackerId }) => attackerId.equals(person.id)).length;
  };
  expect(cast(12011), 'from afar').toBe(0);
  Object.assign(person.spot, hare.spot);
  expect(cast(12201), 'not learned').toBe(0);
  expect(cast(12011)).toBe(1);
  expect(cast(12011), 'still cooling').toBe(0);
  run(game, 1500);
  hare.life.hp = 46;
  person.life.mp = 1;
  Object.assign(person.spot, hare.spot);
  expect(cast(12011), 'no magic').toBe(0);

  run(game, 1000);
  me.forget();
  const began = game.now;
  for (; game.now - began < 15_000; run(game, 50)) {
    Object.assign(hare.life, hare.most);
    Object.assign(person.spot, hare.spot);
    me.say(Fight, 'cast', 10101, hare.id, 0, 0);
  }
  const strikes = me.all(Fight, 69002).filter(({ attackerId }) => attackerId.equals(person.id)).length;
  expect(strikes, 'in haste').toBeLessThanOrEqual(16);
});

test('every hundredth cast of a skill is practice, which is kept', () => {
  const game = new Game();
  const me = join(game, '甲', 2);
  for (let i = 0; i < 101; i++) {
    me.person.life.mp = 100;
    me.say(Fight, 'cast', 12011, Long.Zero, me.person.spot.x, me.person.spot.y);
    run(game, 1500);
  }
  expect(me.all(Skill, 9008)).toEqual([{ type: 1, skillId: 12011, addSkillPoint: 100, skillPoint: 100 }]);
  me.say(Skill, 'ask', 1);
  expect(me.all(Skill, 9002).at(-1)?.role?.skillList).toContainEqual(expect.objectContaining({ skillId: 12011, skilledPoint: 100 }));
});

test('what a leader leaves lies so far apart that all names can be read, and on no portal', () => {
  const game = new Game();
  const { person } = join(game, '甲');
  const finds = Array.from({ length: 12 }, () => ({ itemId: 3001, chance: 100 }));
  const { scene } = person;
  leave(scene.call(101, { x: 62, y: 74 }, { finds }) as (typeof scene.monsters)[0], person);
  const spots = [...scene.drops.values()].map(({ spot }) => spot);
  expect(spots).toHaveLength(12);
  for (const [i, a] of spots.entries()) for (const b of spots.slice(i + 1)) expect(a.y !== b.y || Math.abs(a.x - b.x) > 1).toBe(true);
  const [portal] = scene.map.portals;
  if (portal) expect(scene.emptyNear(portal)).not.toMatchObject({ x: portal.x, y: portal.y });
});

test('of what somebody throws away the last twenty things lie there', () => {
  const game = new Game();
  const { person, player, say } = join(game, '甲');
  const bag = new Bag(player);
  bag.give(3001, 10);
  bag.tell();
  const { lid } = bagState(player).items.find(({ itemId }) => itemId === 3001) ?? {};
  const thrown = () => [...person.scene.drops.values()];
  say(MapModule, 'drop', lid, 1);
  const [first] = thrown();
  for (let i = 0; i < 24; i++) say(MapModule, 'drop', lid, 1);
  expect([thrown().length, thrown().includes(first as Drop)]).toEqual([20, false]);
});

/** Two who may fight each other, and a strike of the first; true when it could have hurt the other one. */
function duel() {
  const game = new Game();
  const me = join(game, '甲');
  const you = join(game, '乙');
  for (const { player } of [me, you]) player.role.level = 30;
  const strike = (skillId = 10101, at = you) => {
    run(game, 1100);
    me.forget();
    me.say(Fight, 'cast', skillId, at.player.role.id, 0, 0);
    const [blow] = me.all(Fight, 69002).filter(({ attackerId }) => attackerId.equals(me.person.id));
    return !!blow?.hurtList.some((one) => one?.targetId.equals(you.person.id));
  };
  const goOut = (...others: (typeof me)[]) => {
    const out = me.person.scene.freeNear({ x: 50, y: 72 }, 1);
    for (const { person } of [me, you, ...others]) Object.assign(person.spot, out);
  };
  return { game, me, you, strike, goOut };
}

test('players fight each other only when they want to, and never where it is safe', () => {
  const { game, me, you, strike, goOut } = duel();
  me.say(MapModule, 'setFightMode', 4);
  expect(strike(), 'in the camp').toBe(false);
  goOut();
  expect(strike()).toBe(true);
  me.say(MapModule, 'setFightMode', 0);
  Object.assign(you.person.life, you.person.most);
  expect(strike(), 'in peace').toBe(false);
  // Nor does a companion that was set on somebody.
  me.say(Hero, 'summon', 1, 1);
  me.say(Hero, 'callOut', true);
  me.say(Hero, 'setTarget', you.player.role.id);
  run(game, 5000);
  expect(you.person.life.hp).toBe(you.person.most.hp);
  me.say(MapModule, 'setFightMode', 4);
  run(game, 5000);
  expect(you.person.life.hp).toBeLessThan(you.person.most.hp);
});

test('outside of battles newcomers are left in peace, friends unless they are meant, and the fallen until they have found their feet', () => {
  const { game, me, you, strike, goOut } = duel();
  const third = join(game, '丙');
  third.player.role.level = 30;
  me.say(MapModule, 'setFightMode', 4);
  goOut(third);
  for (const { player } of [me, you]) {
    player.role.level = 29;
    expect(strike(), player.role.name).toBe(false);
    player.role.level = 30;
  }
  // All around: 半月弯刀.
  const CRESCENT = 11041;
  Object.assign((me.player.role.parts.skills as Record<number, object>)[1] ?? {}, { [CRESCENT]: 1 });
  me.person.life.mp = 1000;
  expect(strike(CRESCENT, third)).toBe(true);
  befriend(me.player, you.player);
  run(game, 1000);
  expect([strike(CRESCENT, third), strike()]).toEqual([false, true]);
  const { scene, spot } = me.person;
  for (const [meant, burns] of [
    [undefined, false],
    [you.person, true],
  ] as const) {
    me.forget();
    scene.ignite(me.person, spot, meant);
    run(game, 2000);
    expect(me.all(Fight, 69004).some(({ lid, hpType }) => lid.equals(you.person.id) && hpType === HurtKind.poison)).toBe(burns);
  }
  run(game, 5000);

  me.say(Hero, 'summon', 1, 1);
  me.say(Hero, 'callOut', true);
  you.person.life.hp = 0;
  me.person.scene.bury([you.person], me.person);
  you.say(MapModule, 'revive', 2);
  expect([you.person.dead, strike()]).toEqual([false, false]);
  run(game, 6000);
  expect(you.person.life.hp, 'the hero has forgotten').toBe(you.person.most.hp);
  expect(strike()).toBe(true);
});

test('no beast strikes at whoever has left the game, nor at whoever is back and has not stirred', () => {
  const game = new Game();
  const [{ person, player }] = [join(game, '甲'), join(game, '乙')];
  const bones = person.scene.monsters.find(({ beast }) => beast.look.id === 103);
  Object.assign(person.spot, bones?.spot);
  for (let i = 0; i < 100 && person.life.hp === person.most.hp; i++) run(game, 100);
  player.leave();
  const { hp } = lifeOf(player);
  run(game, 10_000);
  expect([hp < person.most.hp, lifeOf(player).hp]).toEqual([true, hp]);
  // Back among them she has time to look round, until she stirs.
  game.enter(player);
  run(game, 10_000);
  expect(lifeOf(player).hp).toBeGreaterThan(hp);
  const back = game.world.person(player);
  while (!STEP.some(([dx, dy]) => step(back, back.spot.x + dx, back.spot.y + dy, 1))) run(game, 1000);
  let struck = false;
  for (let i = 0; i < 600 && !struck; i++) {
    const before = back.life.hp;
    run(game, 100);
    struck = back.life.hp < before;
  }
  expect(struck).toBe(true);
});

test('whoever is felled while her connection is lost reads by whom, and keeps her free revivals', () => {
  const game = new Game();
  const [{ person, player }] = [join(game, '甲'), join(game, '乙')];
  const beast = person.scene.monsters[0] as Fighter;
  const told = () => letters(player).list.filter(({ text }) => text.includes(`被${beast.name}击倒`)).length;
  for (const cutOff of [false, true]) {
    if (cutOff) game.lost(player);
    person.lose(1e9, beast);
    person.scene.bury([person], beast);
    expect(told()).toBe(Number(cutOff));
    run(game, 32_000);
    expect([person.dead, person.freeRevivals]).toEqual([false, 3]);
  }
});

test('a beast that was drawn too far goes home first, past whoever stands there, and nobody can hurt it on the way', () => {
  const game = new Game();
  const { person } = join(game, '甲');
  const { scene } = person;
  const leader = scene.monsters.find(({ beast }) => beast.look.id === 112) as (typeof scene.monsters)[0];
  const home = { ...leader.spot };
  const far = scene.freeNear({ x: home.x, y: home.y + 20 }, 2, true);
  for (const { spot } of [leader, person]) Object.assign(spot, far);
  // They shut it in.
  for (const [dx, dy] of STEP) Object.assign(scene.call(101, far) ?? {}, { spot: { x: far.x + dx, y: far.y + dy }, think: () => {} });
  leader.lose(5, person);
  // It was about to do something.
  leader.busyUntil = 0;
  run(game, 300);
  const { hp } = leader.life;
  expect([person.mayHurt(leader), hp]).toEqual([false, leader.most.hp - 5]);
  // Seen often: once at home it goes for whoever is near.
  for (let i = 0; i < 200 && distance(leader.spot, home) > 4; i++) {
    Object.assign(person.spot, leader.spot);
    run(game, 100);
  }
  expect(distance(leader.spot, home)).toBeLessThan(5);
  run(game, 1000);
  expect([person.mayHurt(leader), leader.life.hp]).toEqual([true, hp]);
});

test('a charge drives no beast to where nobody can hurt it', () => {
  const game = new Game();
  const { player, person } = join(game, '甲');
  game.world.travel(player, { mapId: lair.id, ...lair.born });
  const beast = person.scene.call(101, lair.born);
  if (!beast) throw new Error('no beast came');
  // The last cell before the shelter.
  Object.assign(beast.spot, { x: 15, y: 22 });
  Object.assign(person.spot, { x: 15, y: 20 });
  learned(player)[1][CHARGE] = 1;
  expect([cast(person, CHARGE, beast.id, 15, 22), person.scene.ground.grid.isSafe(15, 23), beast.sheltered]).toEqual([true, true, false]);
});

test('the hero who is out drinks, too, grows when it rises, and has an inner force that takes half of each blow', () => {
  const game = new Game();
  const me = join(game, '甲');
  me.say(Hero, 'summon', 1, 1);
  me.say(Hero, 'callOut', true);
  const hero = heroBeside(me.person) as HeroCompanion;
  const { hp, inner } = hero.most;
  hero.lose(100, hero);
  expect(hero.life).toMatchObject({ hp: hp - 50, inner: inner - 50 });
  const potion = () => bagState(me.player).items.find(({ itemId }) => itemId === 3001);
  const use = () => me.say(BagModule, 'use', 1, 0, potion()?.lid, 0);
  use();
  expect([hero.life.hp, potion()?.count]).toEqual([hp, 19]);
  use();
  expect(potion()?.count, 'neither needs it').toBe(19);
  expect(me.all(Fight, 69004).at(-1)).toMatchObject({ lid: hero.id, inner: inner - 50 });
  run(game, 10_500);
  expect(me.all(Fight, 69009).at(-1)).toEqual({ lid: hero.id, inner });

  gainExp(me.player, 1e4, From.item, 2);
  expect(hero.most.hp).toBeGreaterThan(hp);
  expect(hero.life).toEqual(hero.most);
  const told = me.all(MapModule, 67006).findLast(({ lid }) => lid.equals(hero.id));
  expect(told?.updateList.find((one) => one?.updateType === 1)?.value.toNumber()).toBe(hero.most.hp);
});

test('potions and clothes count, and the map sleeps when the last player has left', () => {
  const game = new Game();
  const me = join(game, '甲');
  const other = join(game, '乙');
  const potion = () => bagState(me.player).items.find(({ itemId }) => itemId === 3001);
  const use = () => me.say(BagModule, 'use', 1, 0, potion()?.lid, 0);
  use();
  expect(potion()?.count, 'nothing is missing').toBe(20);
  me.person.life.hp = 10;
  use();
  expect(me.person.life.hp).toBe(210);
  // The next has to wait.
  use();
  expect([me.person.life.hp, potion()?.count]).toEqual([210, 19]);
  expect(other.all(Fight, 69004).at(-1)?.hp.toNumber()).toBe(me.person.life.hp);

  const ended = ({ player }: typeof me) => {
    const before = game.clock.pending;
    player.leave();
    return before - game.clock.pending;
  };
  // The last one takes the map's beat along. What the bag has moved is told by then.
  game.clock.step(1000);
  const first = ended(me);
  expect(ended(other)).toBeGreaterThan(first);
});

test('a shield takes its share of each hurt until it breaks', () => {
  const game = new Game();
  const { person, all } = join(game, '甲', 2);
  person.put(Buffs.shield, person);
  const whole = Math.ceil(person.most.hp / 4);
  expect([person.shielded(100), person.figure.hudun]).toEqual([60, whole - 40]);
  expect([person.shielded(whole * 10), person.shielded(100)]).toEqual([whole * 9 + 40, 100]);
  expect(all(Fight, 69017).map(({ dunCount }) => dunCount)).toEqual([whole, whole - 40, 0]);
});

test('what a growth line promises is felt: the last divine treasure takes a tenth of each hurt away', () => {
  const game = new Game();
  const [one, other] = [join(game, '甲').person, join(game, '乙').person];
  /** On average, and so hard that armour doesn't count. */
  const hurt = () => {
    const blows = Array.from({ length: 4000 }, () => other.scene.hurt(one, [other], 1e7)[0]?.hurt?.toNumber() ?? 0);
    return blows.reduce((sum, blow) => sum + blow, 0) / blows.length;
  };
  const before = hurt();
  treasuresOf(other.player)[1] = 50;
  other.changed(false);
  expect(hurt() / before).toBeCloseTo(0.9, 1);
});

test('a wall of fire burns whoever stands in it, and goes out', () => {
  const game = new Game();
  const { person, all } = join(game, '甲', 2);
  const { scene } = person;
  Object.assign(person.spot, scene.freeNear({ x: 50, y: 72 }, 1));
  const beast = scene.call(110, person.spot);
  if (!beast) throw new Error('no beast has come');
  scene.ignite(person, beast.spot);
  const fires = all(MapModule, 67017);
  run(game, 200);
  expect(beast.life.hp).toBeLessThan(beast.most.hp);
  run(game, 5000);
  const gone = all(MapModule, 67003).map(String);
  expect(fires.map(({ lid }) => gone.includes(String(lid)))).toEqual(fires.map(() => true));
});

test.each([
  ['an altar', 11, town],
  ['the capital', 8008, capital],
])('on the land of %s nobody stands up on the spot', (_, mapId, wakes) => {
  const game = new Game();
  const { player, person, say } = join(game, '甲');
  game.world.travel(player, { mapId, x: 15, y: 16 });
  const { scene } = person;
  person.lose(1e9, scene.monsters[0] as Fighter);
  scene.bury([person], scene.monsters[0] as Fighter);
  say(MapModule, 'revive', 2);
  expect(person.dead).toBe(true);
  run(game, 32_000);
  expect([person.dead, person.scene.map.id, distance(person.spot, wakes.born)]).toEqual([false, wakes.id, 0]);
});

test('whoever comes where somebody stands gets a cell beside', () => {
  const game = new Game();
  const [me, you] = [join(game, '甲'), join(game, '乙')];
  for (const { player } of [me, you]) game.world.travel(player, { mapId: 2, x: 50, y: 72 });
  expect(distance(me.person.spot, you.person.spot)).toBe(1);
  me.say(Hero, 'summon', 1, 1);
  me.say(Hero, 'callOut', true);
  run(game, 3000);
  expect(new Set([...me.person.companions, me.person, you.person].map(({ spot: { x, y } }) => `${x}_${y}`)).size).toBe(3);
});

test("the ground tells of a leader's own strike: it meets whoever stays, and nobody who steps aside", () => {
  const game = new Game();
  const { person, all, forget } = join(game, '甲');
  person.player.role.level = 60;
  const wild = person.scene.monsters.find(({ beast }) => beast.look.id === 103);
  const golem = wild && person.scene.call(112, wild.spot);
  if (!golem) throw new Error('there is no golem');
  const hurtBy = (stays: boolean): number | undefined => {
    forget();
    for (let i = 0; i < 400 && !all(MapModule, 67017).length; i++) {
      person.life.hp = person.most.hp;
      Object.assign(person.spot, { x: golem.spot.x - 1, y: golem.spot.y });
      run(game, 50);
    }
    if (!stays) person.spot.x -= 2;
    run(game, 1100);
    return all(Fight, 69002)
      .find(({ skillId }) => skillId === 47009)
      ?.hurtList.filter((one) => one?.targetId.equals(person.id)).length;
  };
  expect(hurtBy(true)).toBe(1);
  expect(hurtBy(false)).toBe(0);
});

test('the strongest who strikes a leader is his measure, however weak whoever came first was; he strikes each as hard as suits her', () => {
  const game = new Game();
  const [weak, strong] = [join(game, '甲'), join(game, '乙')].map(({ person }) => person) as [Person, Person];
  strong.match(strong, 50);
  const { monsters } = letInTogether([weak.player, strong.player], 6001);
  const leader = monsters[0] as Monster;
  const { hp } = leader.most;
  leader.lose(0.6 * hp, weak);
  leader.lose(hp, strong);
  expect([leader.most.hp / hp, leader.life.hp / leader.most.hp].map((one) => one.toFixed(1))).toEqual(['50.0', '0.4']);

  Object.assign(strong.spot, leader.spot);
  for (let i = 0; i < 100 && strong.life.hp === strong.most.hp; i++) run(game, 100);
  expect(strong.life.hp / strong.most.hp).toBeLessThan(0.98);
});

test('what beasts leave is dealt out among those who have come to a place of their own together', () => {
  const game = new Game();
  const [me, you] = [join(game, '甲'), join(game, '乙')].map(({ person }) => person) as [Person, Person];
  const { monsters, drops } = letInTogether([me.player, you.player], 6001);
  const leader = monsters[0] as Monster;
  Object.assign(leader.beast, { finds: leader.beast.finds.slice(0, 3).map((find) => ({ ...find, chance: 100 })) });
  leave(leader, you);
  expect([...drops.values()].map(({ owner }) => owner.equals(you.id))).toEqual([true, false, true]);
});

test('a beast belongs to whoever has taken most of its life, however hard the last blow was', () => {
  const game = new Game();
  const [me, you] = [join(game, '甲'), join(game, '乙')];
  const hare = me.person.scene.monsters[0] as Monster;
  hare.lose(hare.life.hp - 1, me.person);
  hare.lose(1e9, you.person);
  expect(hare.owner).toBe(me.person);
  game.world.leave(me.player);
  expect(hare.owner).toBe(you.person);
});

test('nobody fights on with who is gone, and who is sent away twice takes nobody with it', () => {
  const game = new Game();
  const [me, you] = [join(game, '甲'), join(game, '乙')];
  const { scene, spot } = me.person;
  const beast = scene.call(101, spot) as Monster;
  const others = scene.monsters.length - 1;
  me.person.prey = beast;
  for (let i = 0; i < 2; i++) scene.dismiss(beast);
  expect([me.person.prey, scene.monsters.length]).toEqual([undefined, others]);
  me.person.prey = you.person;
  game.world.leave(you.player);
  expect(me.person.prey).toBeUndefined();
});

test('in a battle those whom nobody plays are a match also for whoever dresses behind its door', () => {
  const game = new Game();
  const { player, person } = join(game, '甲');
  enterBattle(player, 26001);
  const { people, round } = person.scene;
  const foe = [...people].find((one) => one !== person) as Person;
  person.match(person, 10);
  const ahead = (round?.might(person) ?? 0) / (round?.might(foe) ?? 0);
  expect([ahead > 0.8, ahead < 1.2]).toEqual([true, true]);
});
