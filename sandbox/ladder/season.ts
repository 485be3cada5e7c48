// The ladder's season is a week: a truce from Sunday evening, the rewards half an hour later, and on Monday all begin anew.
import { part } from '../game/answers.ts';
import { nextAt, weekOf } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { postPlaces } from '../mail/places.ts';
import { famousOf, ranked } from '../roles/everybody.ts';
import { sampleTables } from '../tables.ts';

const { ladderrank, ladderrankreward } = sampleTables();
export const TOP = Math.max(...Object.keys(ladderrank).map(Number));
export const LEADERS = Object.keys(ladderrankreward).length;
const HOUR = 3_600_000;
const [MONDAY, SUNDAY] = [1, 7];
/** After midnight. */
const TRUCE = { sunday: 22 * HOUR, monday: 10 * HOUR };
/** Minutes after midnight. */
const PAYS = 22.5 * 60;

type Standing = { rankStage: number; star: number; sucCount: number; attendCount: number; streak: number };
const PART = 'ladderSeason';
const first = (): Standing => ({ rankStage: 1, star: 0, sucCount: 0, attendCount: 0, streak: 0 });
const kept = part(PART, ({ game }) => ({ ...first(), week: weekOf(game.now), last: { week: 0, rankStage: 0, star: 0 } }));

const midnight = (time: number) => new Date(time).setHours(0, 0, 0, 0);
export function isTruce({ now }: Game): boolean {
  const day = new Date(now).getDay() || SUNDAY;
  const time = now - midnight(now);
  return (day === SUNDAY && time >= TRUCE.sunday) || (day === MONDAY && time < TRUCE.monday);
}
/** As it stands now: a season that has ended is forgotten. */
export function standing(player: Player): Standing {
  const own = kept(player);
  const week = weekOf(player.game.now);
  if (own.week !== week) {
    const { rankStage, star } = own;
    Object.assign(own, first(), { week, last: { week: own.week, rankStage, star } });
  }
  return own;
}
export const seasonEnds = (time: number): number => nextAt(time, PAYS, SUNDAY);
/** Tiers and places are paid, each by a letter. */
export function closeSeason(game: Game, end: number): void {
  const week = weekOf(end);
  const fought = ranked(game).filter((one) => one.role.parts[PART] && kept(one).week === week && kept(one).attendCount);
  postPlaces(
    fought.map((player) => ({ player })),
    ({ player }) => {
      const { name, reward } = ladderrank[kept(player).rankStage] ?? {};
      return { title: '王者争霸段位奖励', text: `本赛季您的段位为${name}，特此嘉奖。`, items: reward };
    },
  );
  postPlaces(leaders(game, week), (_, at) => {
    const text = `本赛季您在最强王者中排名第${at + 1}，特此嘉奖。`;
    return { title: '王者争霸排名奖励', text, items: ladderrankreward[at + 1]?.item };
  });
}

type Leader = { player: Player; star: number };
const luck = (name: string, week: number): number => [...name].reduce((sum, sign) => (sum * 7 + sign.charCodeAt(0)) % 97, week % 97) % 30;
/** The strongest kings of a week by their stars; the famous are always among them. */
export function leaders(game: Game, week: number): Leader[] {
  const famous = new Set(famousOf(game));
  return ranked(game)
    .flatMap((player): Leader[] => {
      if (famous.has(player)) return [{ player, star: luck(player.role.name, week) }];
      if (!player.role.parts[PART]) return [];
      const { last, ...now } = kept(player);
      const then = now.week === week ? now : last.week === week ? last : undefined;
      return then?.rankStage === TOP ? [{ player, star: then.star }] : [];
    })
    .sort((a, b) => b.star - a.star)
    .slice(0, LEADERS);
}
/** From 1 on, 0 for none. */
export const placeOf = ({ role }: Player, among: readonly Leader[]): number =>
  1 + among.findIndex(({ player }) => player.role.id.equals(role.id));
export const lastSeason = (player: Player) => kept(player).last;
