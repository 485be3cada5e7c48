// What each battle of several servers has brought a role, and what its pages show of it.
import { Long } from '../../src/net/Long.ts';
import { Gamepvp } from '../../src/net/modules/gamepvp.ts';
import { Stronghold } from '../../src/net/modules/stronghold.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { part } from '../game/answers.ts';
import { today } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import { fewAtATime } from '../game/hourly.ts';
import type { Player } from '../game/Player.ts';
import { postPlaces } from '../mail/places.ts';
import { famousOf, isFamous, ranked } from '../roles/everybody.ts';
import { powerOfAll } from '../roles/growth.ts';
import { lately } from '../roles/lately.ts';
import { figureOf } from '../roles/wardrobe.ts';
import { sampleTables } from '../tables.ts';
import { changes, teamOf, teamsOf } from '../teams/teams.ts';
import { Battle, INSTANCES, TICKET } from './plays.ts';

const { duplicate, guozhanRwd } = sampleTables();
const TIMES = 3;
const DIAMONDS = 2;
const RANKED = 50;

type Account = { fights: number; wins: number; score: number };
const records = part('crossBattles', (): Record<number, Account> => ({}));
export const recordOf = (player: Player, play: number): Account => {
  const all = records(player);
  all[play] ??= { fights: 0, wins: 0, score: 0 };
  return all[play];
};
const attempts = today('crossBattleAttempts', (): { used: Record<number, number>; bought: number } => ({ used: {}, bought: 0 }));
const leftOf = (player: Player, play: number): number => {
  const { used, bought } = attempts(player);
  return TIMES - (used[play] ?? 0) + (play === Battle.strongholds ? bought : 0);
};
/** For which battle a role waits. */
export const waiting = new WeakMap<Player, number>();

const luck = (name: string, play: number): number => ([...name].reduce((sum, sign) => sum * 7 + sign.charCodeAt(0), play) % 90) + 10;
function placesOf(game: Game, play: number) {
  return ranked(game)
    .map((player) => ({ player, score: isFamous(player.role.id) ? luck(player.role.name, play) : recordOf(player, play).score }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score)
    .slice(0, RANKED);
}
export const ranking = ({ game }: Player, play: number) =>
  placesOf(game, play).map(({ player, score }, i) => {
    const { shield, hat, ...look } = figureOf(player);
    return { ...look, rank: i + 1, roleName: player.role.name, score, dunpai: shield, head: hat };
  });
/** The contest begins anew each week. */
export function closeContest(game: Game): void {
  postPlaces(placesOf(game, Battle.contest), (_, at) => {
    const text = `上周您在跨服决战中排名第${at + 1}，特此嘉奖。`;
    return { title: '跨服决战排名奖励', text, items: guozhanRwd[3]?.[at + 1]?.reward };
  });
  for (const one of ranked(game)) recordOf(one, Battle.contest).score = 0;
}
function tellRecords(player: Player): void {
  for (const play of Object.values(Battle)) {
    const { fights, wins, score } = recordOf(player, play);
    const state = { matchState: Number(waiting.get(player) === play), leftCount: leftOf(player, play), fights, wins, score };
    if (play === Battle.contest) player.send(Gamepvp, 126018, state);
    else if (play === Battle.strongholds) player.send(Stronghold, 144008, { ...state, buyCount: attempts(player).bought });
    else player.send(Gamepvp, 126005, { ...state, type: play });
  }
}
function tellRankings(player: Player): void {
  for (const play of Object.values(Battle)) {
    if (play === Battle.contest) player.send(Gamepvp, 126025, { rankBean: ranking(player, play) });
    else player.send(Gamepvp, 126007, { type: play, rankBean: ranking(player, play) });
  }
  tellParties(player);
}
export function tellBattles(player: Player): void {
  tellRecords(player);
  tellRankings(player);
}
/** Parties for the contest: those of this server, and a few of others. */
const GUESTS = [4, 3, 2];
const power = lately((one) => powerOfAll(one));
function partiesOf(game: Game) {
  const famous = famousOf(game);
  const guests = GUESTS.map((count, i) => ({ team: undefined, members: famous.slice(4 * i, 4 * i + count) }));
  const here = teamsOf(game).map((team) => ({ team, members: team.members }));
  return [...here, ...guests].flatMap(({ team, members }, i) => {
    const sum = members.reduce((all, one) => all + power(one), 0);
    return members[0] ? [{ team, bean: { teamId: i + 1, name: members[0].role.name, count: members.length, power: Long.from(sum) } }] : [];
  });
}
function tellParties(player: Player, parties = partiesOf(player.game)): void {
  const own = teamOf(player);
  const others = parties.filter(({ team }) => !team || team !== own);
  player.send(Gamepvp, 126027, { PvpTeamBean: others.map(({ bean }) => bean) });
}
/** Many change within a moment, and everybody reads of all at once. */
const CHANGES_WAIT = 500;
const changing = new WeakSet<Game>();
changes.push((game) => {
  if (changing.has(game)) return;
  changing.add(game);
  game.clock.after(CHANGES_WAIT, () =>
    fewAtATime(
      game,
      teamsOf(game).flatMap(({ members }) => members),
      power,
      () => {
        changing.delete(game);
        const parties = partiesOf(game);
        fewAtATime(game, [...game.players.values()], (player) => tellParties(player, parties));
      },
      // A power takes longer than a message.
      2,
    ),
  );
});
export function buyFight(player: Player): void {
  const own = attempts(player);
  const [most = 0, price = 0] = splitNum(duplicate[INSTANCES[Battle.strongholds]]?.buyTimes, '#');
  if (own.bought >= most) player.refuse('今日购买次数已用完');
  const bag = new Bag(player);
  bag.pay(DIAMONDS, price);
  bag.tell();
  own.bought++;
  tellBattles(player);
}

/** Uses up one of the day's fights, or a ticket. */
export function use(player: Player, play: number): void {
  const { used } = attempts(player);
  if (leftOf(player, play) > 0) {
    used[play] = (used[play] ?? 0) + 1;
    return;
  }
  const bag = new Bag(player);
  bag.take(TICKET, 1);
  bag.tell();
}
export const mayFight = (player: Player, play: number): boolean =>
  leftOf(player, play) > 0 || (play === Battle.contest && new Bag(player).count(TICKET) > 0);
