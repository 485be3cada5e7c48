// The hall of fame: its periods are weeks, and everybody spends something.
import type { Reply } from '../../src/net/module.ts';
import type { Activity } from '../../src/net/modules/activity.ts';
import { worldPart } from '../game/answers.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { guildOf } from '../guilds/guilds.ts';
import { postPlaces } from '../mail/places.ts';
import { isFamous, ranked } from '../roles/everybody.ts';
import { figureOf } from '../roles/wardrobe.ts';
import { HALL_PLACES } from './hallPlaces.ts';
import { spentIn } from './spending.ts';
import { periodOf, weekOfPeriod } from './weeks.ts';

/** Periods that can still be looked at. */
const KEPT = 6;

type Row = NonNullable<NonNullable<Reply<typeof Activity, 4101>['rankList']>[number]>;
/** The places of periods that have ended. */
const past = worldPart('hallOfFame', (): Record<number, Row[]> => ({}));

/** The same for the same name and period. */
function luck(name: string, period: number): number {
  let sum = period * 7919;
  for (const sign of name) sum = (sum * 31 + sign.charCodeAt(0)) % 10_007;
  return sum;
}
type Place = { player: Player; score: number; rank: number };
/** Whoever has spent too little for a place gets the next one that asks for no more. */
function placesOf(game: Game, period: number): Place[] {
  const week = weekOfPeriod(game, period);
  let last = 0;
  return ranked(game)
    .map((player) => ({ player, score: isFamous(player.role.id) ? luck(player.role.name, period) : spentIn(player, week) }))
    .sort((a, b) => b.score - a.score)
    .flatMap((entry) => {
      const band = HALL_PLACES.find(({ end, least }) => end > last && least <= entry.score);
      if (!band) return [];
      last = Math.max(last + 1, band.start);
      return [{ ...entry, rank: last }];
    });
}
const rowsOf = (places: readonly Place[]): Row[] =>
  places.map(({ player, score, rank }) => {
    const { shield, hat, ...look } = figureOf(player);
    return {
      rank,
      name: player.role.name,
      score,
      unionName: guildOf(player)?.name ?? '',
      serverName: '翠谷一区',
      simpleInfo: { ...look, dunpai: shield, douli: hat },
    };
  });
export function ranking(player: Player, asked: number): Reply<typeof Activity, 4101> {
  const { game } = player;
  const period = Math.max(1, Math.min(asked, periodOf(game)));
  const rankList = past(game)[period] ?? rowsOf(placesOf(game, period));
  const myRank = rankList.find(({ name }) => name === player.role.name)?.rank ?? 0;
  return { period, rankList, myScore: spentIn(player, weekOfPeriod(game, period)), myRank };
}
/** `end`: when its week was over. */
export function closePeriod(game: Game, end: number): void {
  const period = periodOf(game, end - 1);
  const places = placesOf(game, period);
  const all = past(game);
  all[period] = rowsOf(places);
  delete all[period - KEPT];
  postPlaces(places, ({ rank }) => ({
    title: '名人堂排名奖励',
    text: `您在名人堂第${period}期中排名第${rank}，特此嘉奖。`,
    items: HALL_PLACES.find(({ end }) => rank <= end)?.showReward,
  }));
}
