// The ladder's season is a week: a truce from Sunday evening, the rewards half an hour later, and on Monday all begin anew.
import { part } from '../game/answers.ts';
import { DAY, weekOf } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { post } from '../mail/letters.ts';
import { everybody, famousOf } from '../roles/everybody.ts';
import { sampleTables } from '../tables.ts';

const { ladderrank, ladderrankreward } = sampleTables();
export const TOP = Math.max(...Object.keys(ladderrank).map(Number));
export const LEADERS = Object.keys(ladderrankreward).length;
const [HOUR, SUNDAY] = [3_600_000, 0];
/** After midnight. */
const TRUCE = { sunday: 22 * HOUR, monday: 10 * HOUR, pays: 22.5 * HOUR };

type Standing = { rankStage: number; star: number; sucCount: number; attendCount: number; streak: number };
const PART = 'ladderSeason';
const first = (): Standing => ({ rankStage: 1, star: 0, sucCount: 0, attendCount: 0, streak: 0 });
const kept = part(PART, ({ game }) => ({ ...first(), week: weekOf(game.now), paid: false, last: { week: 0, rankStage: 0, star: 0 } }));

const midnight = (time: number) => new Date(time).setHours(0, 0, 0, 0);
export function isTruce({ now }: Game): boolean {
  const day = new Date(now).getDay();
  const time = now - midnight(now);
  return (day === SUNDAY && time >= TRUCE.sunday) || (day === SUNDAY + 1 && time < TRUCE.monday);
}
/** This week's rewards are out. */
const isPaid = ({ now }: Game): boolean => new Date(now).getDay() === SUNDAY && now - midnight(now) >= TRUCE.pays;

/** As it stands now: a season that has ended is paid and forgotten. */
export function standing(player: Player): Standing {
  const own = kept(player);
  const week = weekOf(player.game.now);
  if (!own.paid && (own.week !== week || isPaid(player.game))) pay(player);
  if (own.week !== week) {
    const { rankStage, star } = own;
    Object.assign(own, first(), { week, paid: false, last: { week: own.week, rankStage, star } });
  }
  return own;
}
function pay(player: Player): void {
  const own = kept(player);
  own.paid = true;
  const { name, reward } = ladderrank[own.rankStage] ?? {};
  if (own.attendCount && reward) post(player, { title: '王者争霸段位奖励', text: `本赛季您的段位为${name}，特此嘉奖。`, items: reward });
  const place = placeOf(player, leaders(player.game, own.week));
  const items = ladderrankreward[place]?.item;
  if (items) post(player, { title: '王者争霸排名奖励', text: `本赛季您在最强王者中排名第${place}，特此嘉奖。`, items });
}

type Leader = { player: Player; star: number };
const luck = (name: string, week: number): number => [...name].reduce((sum, sign) => (sum * 7 + sign.charCodeAt(0)) % 97, week % 97) % 30;
/** The strongest kings of a week by their stars; the famous are always among them. */
export function leaders(game: Game, week: number): Leader[] {
  const famous = new Set(famousOf(game));
  return everybody(game)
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

const waits = new WeakSet<Game>();
/** Whoever is online gets the rewards when they come. */
export function awaitRewards(game: Game, tell: (player: Player) => void): void {
  if (waits.has(game)) return;
  waits.add(game);
  const next = () => {
    const today = midnight(game.now);
    const days = (7 - new Date(today).getDay()) % 7;
    const at = midnight(today + (days + 0.5) * DAY) + TRUCE.pays;
    const due = at > game.now ? at : midnight(at + 7 * DAY) + TRUCE.pays;
    game.clock.after(due - game.now, () => {
      for (const player of game.players.values()) tell(player);
      next();
    });
  };
  next();
}
