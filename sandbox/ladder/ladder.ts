// The ladder on the server: five stars lead one step up, a lost fight takes one, and the strongest kings are ranked by their stars.

import type { Long } from '../../src/net/Long.ts';
import { Tianti } from '../../src/net/modules/tianti.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { Won } from '../activities/allDay.ts';
import { Bag } from '../bag/Bag.ts';
import { battle, challenge, FACING } from '../battles/frame.ts';
import { type Outcome, Round } from '../battles/Round.ts';
import { today, weekOf } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { boxed, prize } from '../mail/prizes.ts';
import { everybody, rolesBeside } from '../roles/everybody.ts';
import { did } from '../story/deeds.ts';
import { sampleTables } from '../tables.ts';
import { needsFeet } from '../world/entering.ts';
import { isTruce, lastSeason, leaders, placeOf, standing, TOP } from './season.ts';

const { duplicate, global } = sampleTables();
const INSTANCE = Number(global[GlobalId.ladderInstance]?.value);
const [, TIMES = 0] = splitNum(duplicate[INSTANCE]?.limitTimes, '#');
const [MOST_BOUGHT = 0, PRICE = 0] = splitNum(duplicate[INSTANCE]?.buyTimes, '#');
const COIN = 2;
const STARS = 5;
const CANDIDATES = 5;
const WON = boxed(Won.ladder);
/** One attempt comes back after so long. */
const BACK = 2 * 3_600_000;

/** `next`: when an attempt comes back, on the server's clock; 0 while none is missing. */
const kept = today('ladderFights', () => ({ left: TIMES, bought: 0, next: 0 }));
function attempts(player: Player) {
  const own = kept(player);
  const { now } = player.game;
  for (; own.left < TIMES && own.next && own.next <= now; own.next += BACK) own.left++;
  if (own.left >= TIMES) own.next = 0;
  else own.next ||= now + BACK;
  return own;
}
/** Who is to be fought, until the fight. */
const matches = new WeakMap<Player, { id: Long; rival: Player }>();

/** The duel itself. */
class Duel extends Round {
  override readonly size = 1;
  override readonly strict = true;
  override readonly duel = true;
  rival: Player | undefined;

  protected override faces(): Player[] {
    return this.rival ? [this.rival] : [];
  }
  protected override end(player: Player, { won }: Outcome): void {
    const own = standing(player);
    own.attendCount++;
    own.streak = won ? own.streak + 1 : 0;
    if (won) {
      own.sucCount++;
      own.star++;
      if (own.star >= STARS && own.rankStage < TOP) Object.assign(own, { rankStage: own.rankStage + 1, star: 0 });
    } else own.star = Math.max(0, own.star - 1);
    const rewardList = won ? prize(player, WON, '王者争霸奖励') : [];
    const { rankStage, star, streak } = own;
    did(player, 'duel');
    player.send(Tianti, 77009, { result: Number(won), rankStage, star, continuousWinCount: streak, rewardList });
    tellLadder(player);
  }
}
battle(INSTANCE, {
  Round: Duel,
  enter: match,
  entrances: FACING,
});

export function tellLadder(player: Player): void {
  const { rankStage, star, sucCount, attendCount } = standing(player);
  const { left, bought, next } = attempts(player);
  const recoverCountDown = next ? Math.ceil((next - player.game.now) / 1000) : 0;
  player.send(Tianti, 77002, { rankStage, star, sucCount, attendCount, leftCount: left, hasBuyCount: bought, recoverCountDown });
}
function needsSeason(player: Player): void {
  if (isTruce(player.game)) player.refuse('休战期间无法匹配，周一10:00开启新赛季');
}
export function match(player: Player): void {
  needsSeason(player);
  if (!attempts(player).left) player.refuse('今日挑战次数已用完');
  needsFeet(player);
  const level = player.role.level;
  const own = rolesBeside(player);
  const rivals = everybody(player.game)
    .filter(({ role }) => !own.some(({ id }) => id.equals(role.id)))
    .sort((a, b) => Math.abs(a.role.level - level) - Math.abs(b.role.level - level))
    .slice(0, CANDIDATES)
    .sort(() => Math.random() - 0.5);
  const rival = rivals.at(-1) ?? player.refuse('暂无可匹配的对手');
  const id = player.game.nextId();
  matches.set(player, { id, rival });
  player.send(Tianti, 77004, {
    targetList: rivals.map(({ role: { name, career, sex } }) => ({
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
  challenge<Duel>(player, INSTANCE, (duel) => {
    duel.rival = found.rival;
  });
  matches.delete(player);
  attempts(player).left--;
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
/** The strongest kings of this season and the last. */
export function tellLeaders(player: Player): void {
  const { game } = player;
  const { rankStage } = standing(player);
  const week = weekOf(game.now);
  const [now, before] = [leaders(game, week), leaders(game, week - 1)];
  const list = (all: typeof now) => all.map((one) => ({ name: one.player.role.name, rankStage: TOP }));
  player.send(Tianti, 77008, {
    thisWeekInfo: { rankStage, rank: placeOf(player, now) },
    lastWeekInfo: { rankStage: lastSeason(player).rankStage || 1, rank: placeOf(player, before) },
    thisWeekRankInfoList: list(now),
    lastWeekRankInfoList: list(before),
  });
}
