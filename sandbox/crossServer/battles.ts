// Battles of several servers: one waits for a match, fights the others in a ring, and is ranked by what was won.
import { Gamepvp } from '../../src/net/modules/gamepvp.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { Stronghold } from '../../src/net/modules/stronghold.ts';
import { pairs, splitNum } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { wornBy } from '../bag/worn.ts';
import { part } from '../game/answers.ts';
import { today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { guildOf } from '../guilds/guilds.ts';
import { Rival } from '../ladder/Rival.ts';
import { post } from '../mail/letters.ts';
import { ring } from '../maps/halls.ts';
import { everybody } from '../roles/everybody.ts';
import { sampleTables } from '../tables.ts';
import { Buffs } from '../world/buffs.ts';
import { door } from '../world/doors.ts';
import { letInAlone, letOut, needsFeet } from '../world/entering.ts';
import { watchers } from '../world/Monster.ts';
import type { Scene } from '../world/Scene.ts';
import { visitOf } from '../world/visits.ts';
import { Battle, SITES, TICKET } from './plays.ts';

const { buffchoose, duplicate, guozhanRwd, kuafuduodian } = sampleTables();
/** Its instance, how many come against one, and what a victory and a defeat bring. */
const BATTLES: Record<number, { instance: number; rivals: number } | undefined> = {
  [Battle.island]: { instance: 25001, rivals: 3 },
  [Battle.contest]: { instance: 26001, rivals: 1 },
  [Battle.strongholds]: { instance: 69001, rivals: 2 },
  [Battle.guilds]: { instance: 33001, rivals: 2 },
};
const TIMES = 3;
const WEEK = 7 * 86_400_000;
const [SEARCH, STAY, LOOK, CHOICE] = [3000, 15_000, 1000, 10_000];
const EVERYBODY = 4;
const DIAMONDS = 2;
const RANKED = 50;
const [OWN, ENEMY] = [1, 2];
const [WON, LOST] = ['1#60000&3041#8&3042#4&3005#3', '1#20000&3041#3'];
const OFFERED = [Buffs.shield.id, Buffs.breath.id, Buffs.cheer.id];

type Record3 = { fights: number; wins: number; score: number };
const records = part('crossBattles', (): Record<number, Record3> => ({}));
const recordOf = (player: Player, play: number): Record3 => {
  const all = records(player);
  all[play] ??= { fights: 0, wins: 0, score: 0 };
  return all[play];
};
const attempts = today('crossBattles', (): { used: Record<number, number>; bought: number } => ({ used: {}, bought: 0 }));
const paid = part('contestWeek', () => ({ week: 0 }));
const leftOf = (player: Player, play: number): number => {
  const { used, bought } = attempts(player);
  return TIMES - (used[play] ?? 0) + (play === Battle.strongholds ? bought : 0);
};

// What the pages show

const luck = (name: string, play: number): number => ([...name].reduce((sum, sign) => sum * 7 + sign.charCodeAt(0), play) % 90) + 10;
function ranking(player: Player, play: number) {
  const played = new Set(player.game.saved.accounts.flatMap(({ roles }) => roles.map(({ id }) => id.toString())));
  return everybody(player.game)
    .map((one) => ({ one, score: played.has(one.role.id.toString()) ? recordOf(one, play).score : luck(one.role.name, play) }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score)
    .slice(0, RANKED)
    .map(({ one, score }, i) => {
      const worn = (slot: number) => wornBy(one)[slot]?.itemId ?? 0;
      const { name, sex, career } = one.role;
      return {
        rank: i + 1,
        roleName: name,
        sex,
        career,
        score,
        cloth: worn(5),
        weapon: worn(1),
        dunpai: worn(402),
        head: worn(401),
        veil: worn(406),
      };
    });
}
const waiting = new WeakMap<Player, { play: number; auto: boolean }>();
/** The week's places in the contest are paid by letter, once. */
function payWeek(player: Player): void {
  const own = paid(player);
  const week = Math.floor(player.game.now / WEEK);
  if (own.week === week) return;
  const first = !own.week;
  own.week = week;
  const place = ranking(player, Battle.contest).find(({ roleName }) => roleName === player.role.name)?.rank ?? 0;
  const items = guozhanRwd[3]?.[place]?.reward;
  if (!first && items) post(player, { title: '跨服决战排名奖励', text: `上周您在跨服决战中排名第${place}，特此嘉奖。`, items });
}
export function tellBattles(player: Player): void {
  payWeek(player);
  for (const play of Object.values(Battle)) {
    const { fights, wins, score } = recordOf(player, play);
    const state = { matchState: Number(waiting.get(player)?.play === play), leftCount: leftOf(player, play), fights, wins, score };
    if (play === Battle.contest) player.send(Gamepvp, 126018, state);
    else if (play === Battle.strongholds) player.send(Stronghold, 144008, { ...state, buyCount: attempts(player).bought });
    else player.send(Gamepvp, 126005, { ...state, type: play });
    if (play === Battle.contest) player.send(Gamepvp, 126025, { rankBean: ranking(player, play) });
    else player.send(Gamepvp, 126007, { type: play, rankBean: ranking(player, play) });
  }
}
export function buyFight(player: Player): void {
  const own = attempts(player);
  const [most = 0, price = 0] = splitNum(duplicate[69001]?.buyTimes, '#');
  if (own.bought >= most) player.refuse('今日购买次数已用完');
  const bag = new Bag(player);
  bag.pay(DIAMONDS, price);
  bag.tell();
  own.bought++;
  tellBattles(player);
}

// Waiting

const tellWaiting = (player: Player, type: number, state: number): void => player.send(Gamepvp, 126002, { type, state });
export function match(player: Player, play: number, auto = false): void {
  if (!BATTLES[play]) player.refuse('没有这个战场');
  if (waiting.has(player)) player.refuse('正在匹配中');
  needsFeet(player);
  if (play === Battle.guilds && !guildOf(player)) player.refuse('您还没有加入行会');
  if (leftOf(player, play) < 1 && !(play === Battle.contest && new Bag(player).count(TICKET))) player.refuse('今日挑战次数已用完');
  const ticket = { play, auto };
  waiting.set(player, ticket);
  tellWaiting(player, play, 1);
  player.game.clock.after(SEARCH, () => {
    if (waiting.get(player) !== ticket || !player.game.has(player)) return;
    waiting.delete(player);
    tellWaiting(player, play, 0);
    if (!visitOf(player) && !player.game.world.person(player).dead) begin(player, play, auto);
  });
}
for (const [play, known] of Object.entries(BATTLES)) if (known) door(known.instance, (player) => match(player, Number(play)));
export function cancel(player: Player): void {
  const found = waiting.get(player) ?? player.refuse('当前不在匹配中');
  waiting.delete(player);
  tellWaiting(player, found.play, 0);
}

// Fighting

type Fight = { player: Player; play: number; auto: boolean; rivals: number; felled: number; mode: number; sites: Map<number, number> };
const fights = new WeakMap<Scene, Fight>();

function pay(player: Player, play: number): void {
  const { used } = attempts(player);
  if (leftOf(player, play) < 1) {
    const bag = new Bag(player);
    bag.take(TICKET, 1);
    bag.tell();
  } else used[play] = (used[play] ?? 0) + 1;
}
function begin(player: Player, play: number, auto: boolean): void {
  const { instance, rivals } = BATTLES[play] ?? { instance: 0, rivals: 0 };
  const seconds = duplicate[instance]?.totalTime ?? 0;
  pay(player, play);
  const haunts = play === Battle.strongholds ? SITES.map(({ x, y, monsterId }) => ({ monsterId, x, y, count: 1, radius: 0 })) : [];
  const { mode } = player.game.world.person(player).life;
  const scene = letInAlone(player, instance, ring, haunts, seconds + STAY / 1000);
  const person = player.game.world.person(player);
  const fight: Fight = { player, play, auto, rivals, felled: 0, mode, sites: new Map(SITES.map(({ id }) => [id, 0])) };
  fights.set(scene, fight);
  attack(player, EVERYBODY);
  const { level } = player.role;
  const foes = everybody(player.game)
    .filter(({ role }) => !role.id.equals(player.role.id))
    .sort((a, b) => Math.abs(a.role.level - level) - Math.abs(b.role.level - level))
    .slice(0, rivals);
  for (const { role } of foes) {
    const rival = new Rival(person, role, (won) => {
      if (won) fight.felled++;
      tellScore(fight);
      if (!won || fight.felled === rivals) finish(scene, won);
    });
    scene.join(rival);
    scene.tell(MapModule, 67002, { addPlayers: [rival.person.figure] });
  }
  if (play === Battle.strongholds) tellSites(fight);
  if (play === Battle.island) offer(player);
  tellScore(fight);
  scene.after(seconds * 1000, () => finish(scene, fight.felled * 2 >= rivals));
}
function attack(player: Player, mode: number): void {
  player.game.world.person(player).life.mode = mode;
  player.send(MapModule, 67022, mode);
}
const tellScore = ({ player, felled, sites }: Fight): void =>
  player.send(Gamepvp, 126008, { kills: felled, score: 10 * felled + 5 * [...sites.values()].filter((team) => team === OWN).length });
const tellSites = ({ player, sites }: Fight): void =>
  player.send(
    Stronghold,
    144001,
    [...sites].map(([lid, belong]) => ({ lid, belong })),
  );
/** Whoever fells the guard of a stronghold takes it; the others take one that is nobody's. */
watchers.push(({ scene, dead, beast }) => {
  const fight = dead && fights.get(scene);
  const site = SITES.find(({ monsterId }) => monsterId === beast.look.id);
  if (!fight || !site || !kuafuduodian[site.id]) return;
  fight.sites.set(site.id, OWN);
  const free = [...fight.sites].find(([, team]) => !team);
  if (free && [...fight.sites.values()].filter((team) => team === OWN).length % 2 === 0) fight.sites.set(free[0], ENEMY);
  tellSites(fight);
  tellScore(fight);
  if ([...fight.sites.values()].every(Boolean)) finish(scene, [...fight.sites.values()].filter((team) => team === OWN).length >= 3);
});

function finish(scene: Scene, won: boolean): void {
  const fight = fights.get(scene);
  if (!fight) return;
  fights.delete(scene);
  const { player, play, auto, mode, felled } = fight;
  const person = player.game.world.person(player);
  const there = player.game.world.find(player)?.scene === scene;
  if (there && person.dead) person.stand();
  attack(player, mode);
  const record = recordOf(player, play);
  record.fights++;
  record.wins += Number(won);
  const gained = 10 * felled + (won ? 20 : 2);
  record.score += gained;
  const bag = new Bag(player);
  const prizes = pairs(won ? WON : LOST);
  for (const [itemId, count] of prizes) bag.give(itemId, count);
  bag.tell();
  const itemBean = prizes.map(([itemId, count]) => ({ itemId, count }));
  tellBattles(player);
  if (!there) return;
  if (play === Battle.strongholds) {
    const { id: rid, name } = player.role;
    const others = everybody(player.game)
      .filter(({ role }) => !role.id.equals(rid))
      .slice(0, 5);
    const beans = others.map(({ role }, i) => ({
      rid: role.id,
      name: role.name,
      team: ENEMY - (i % 2),
      killCount: i % 3,
      score: luck(role.name, play) % 30,
    }));
    const all = [{ rid, name, team: OWN, killCount: felled, score: gained }, ...beans].sort((a, b) => b.score - a.score);
    scene.after(LOOK, () => player.send(Stronghold, 144006, { playerInfoBeans: all, end: true }));
  } else if (play === Battle.island)
    scene.after(LOOK, () =>
      player.send(Gamepvp, 126009, { result: Number(won), score: gained, itemBean, rankBean: ranking(player, play) }),
    );
  else scene.after(LOOK, () => player.send(Gamepvp, 126016, { type: play, result: Number(won), score: gained, itemBean }));
  scene.after(STAY, () => {
    if (player.game.world.find(player)?.scene === scene) letOut(player);
  });
  if (auto && leftOf(player, play) > 0)
    scene.after(STAY + LOOK, () => !waiting.has(player) && !visitOf(player) && player.game.has(player) && match(player, play, true));
}

// One of three blessings on the island

const offers = new WeakMap<Player, object>();
function offer(player: Player): void {
  const offered = {};
  offers.set(player, offered);
  player.send(Gamepvp, 126038, { endTime: Math.ceil((player.game.now + CHOICE) / 1000), buffList: OFFERED });
  player.game.clock.after(CHOICE, () => offers.get(player) === offered && choose(player, OFFERED[0] ?? 0));
}
export function choose(player: Player, buffId: number): void {
  const offered = offers.has(player) && OFFERED.includes(buffId);
  const spell = (offered && Object.values(Buffs).find(({ id }) => id === buffId)) || player.refuse('现在不能选择祝福');
  offers.delete(player);
  const person = player.game.world.person(player);
  if (fights.has(person.scene)) {
    person.put(spell, person);
    const [skillId = 0, level = 0] = splitNum(buffchoose[buffId]?.skillId, '#');
    person.lent = { scene: person.scene, skillId, level };
  }
  player.send(Gamepvp, 126040, buffId);
}
