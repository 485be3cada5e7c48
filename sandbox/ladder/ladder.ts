// The ladder on the server: five stars lead one step up, a lost fight takes one, and the best are ranked by their stars.
import type { Long } from '../../src/net/Long.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { Tianti } from '../../src/net/modules/tianti.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { part } from '../game/answers.ts';
import { today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { ring } from '../maps/halls.ts';
import { everybody } from '../roles/everybody.ts';
import { sampleTables } from '../tables.ts';
import { letInAlone, letOut, needsFeet } from '../world/entering.ts';
import { visitOf } from '../world/visits.ts';
import { Rival } from './Rival.ts';

const { duplicate, ladderrank, global } = sampleTables();
const INSTANCE = Number(global[177]?.value);
const [, TIMES = 0] = splitNum(duplicate[INSTANCE]?.limitTimes, '#');
const [MOST_BOUGHT = 0, PRICE = 0] = splitNum(duplicate[INSTANCE]?.buyTimes, '#');
const SECONDS = duplicate[INSTANCE]?.totalTime ?? 0;
const COIN = 2;
const STARS = 5;
const TOP = Math.max(...Object.keys(ladderrank).map(Number));
const [CANDIDATES, LEADERS] = [5, 5];
const WON = [
  [1, 20_000],
  [3041, 5],
] as const;
/** How long one may stay after the fight. */
const STAY = 15_000;
const EVERYBODY = 4;

const standing = part('ladder', () => ({ rankStage: 1, star: 0, sucCount: 0, attendCount: 0, streak: 0 }));
const attempts = today('ladder', () => ({ left: TIMES, bought: 0 }));
/** Who is to be fought, until the fight. */
const matches = new WeakMap<Player, { id: Long; rival: Player }>();

export function tellLadder(player: Player): void {
  const { streak: _, ...own } = standing(player);
  const { left, bought } = attempts(player);
  player.send(Tianti, 77002, { ...own, leftCount: left, hasBuyCount: bought, recoverCountDown: 0 });
}
export function match(player: Player): void {
  if (!attempts(player).left) player.refuse('今日挑战次数已用完');
  needsFeet(player);
  const level = player.role.level;
  const rivals = everybody(player.game)
    .filter((one) => !one.role.id.equals(player.role.id))
    .sort((a, b) => Math.abs(a.role.level - level) - Math.abs(b.role.level - level))
    .slice(0, CANDIDATES)
    .sort(() => Math.random() - 0.5);
  const rival = rivals.at(-1) ?? player.refuse('暂无可匹配的对手');
  const id = player.game.nextId();
  matches.set(player, { id, rival });
  player.send(Tianti, 77004, {
    targetList: rivals.map(({ role: { name, career, sex, level } }) => ({
      ...{ targetName: name, targetCareer: career, targetSex: sex },
      ...{ targetRange: standing(player).rankStage, sucRate: 40 + (level % 40) },
    })),
    uniqueDuplicateId: id,
    duplicateId: INSTANCE,
  });
}
export function fight(player: Player, id: Long, duplicateId: number): void {
  const found = matches.get(player) ?? player.refuse('匹配已失效');
  if (!found.id.equals(id) || duplicateId !== INSTANCE) player.refuse('匹配已失效');
  needsFeet(player);
  matches.delete(player);
  attempts(player).left--;
  const { mode } = player.game.world.person(player).life;
  const scene = letInAlone(player, INSTANCE, ring, [], SECONDS);
  const person = player.game.world.person(player);
  attack(player, EVERYBODY);
  const rival = new Rival(person, found.rival.role, (won) => {
    if (person.dead) person.stand();
    attack(player, mode);
    decide(player, won);
    scene.after(STAY, () => visitOf(player)?.duplicateId === INSTANCE && person.scene === scene && letOut(player));
  });
  scene.join(rival);
  scene.tell(MapModule, 67002, { addPlayers: [rival.person.figure] });
}
function attack(player: Player, mode: number): void {
  player.game.world.person(player).life.mode = mode;
  player.send(MapModule, 67022, mode);
}
function decide(player: Player, won: boolean): void {
  const own = standing(player);
  own.attendCount++;
  own.streak = won ? own.streak + 1 : 0;
  if (won) {
    own.sucCount++;
    own.star++;
    if (own.star >= STARS && own.rankStage < TOP) Object.assign(own, { rankStage: own.rankStage + 1, star: 0 });
  } else own.star = Math.max(0, own.star - 1);
  const bag = new Bag(player);
  if (won) for (const [itemId, count] of WON) bag.give(itemId, count);
  bag.tell();
  player.send(Tianti, 77009, {
    ...{ result: Number(won), rankStage: own.rankStage, star: own.star, continuousWinCount: own.streak },
    rewardList: won ? WON.map(([itemId, count]) => ({ itemId, count })) : [],
  });
  tellLadder(player);
}
export function buyAttempt(player: Player): void {
  const own = attempts(player);
  if (own.bought >= MOST_BOUGHT) player.refuse('今日购买次数已用完');
  const bag = new Bag(player);
  bag.pay(COIN, PRICE);
  bag.tell();
  own.bought++;
  own.left++;
  player.send(Tianti, 77006, undefined);
}
/** Whoever stands on the highest step, and this season's famous. */
export function tellLeaders(player: Player): void {
  const best = everybody(player.game).sort((a, b) => b.role.level - a.role.level);
  const leaders = (from: number, count: number) => best.slice(from, from + count).map(({ role }) => ({ name: role.name, rankStage: TOP }));
  const { rankStage } = standing(player);
  const thisWeek = leaders(0, LEADERS - 1);
  const rank = 1 + thisWeek.findIndex(({ name }) => name === player.role.name);
  player.send(Tianti, 77008, {
    ...{ thisWeekInfo: { rankStage, rank }, lastWeekInfo: { rankStage: 1, rank: 0 } },
    ...{ thisWeekRankInfoList: thisWeek, lastWeekRankInfoList: leaders(2, LEADERS) },
  });
}
