// What one player asks another: one open question for each who asks, so that nobody is buried under them.
import { escapeMarkup } from '../../src/utils/markup.ts';
import { areAtPeace, needsPeace } from '../friends/friends.ts';
import type { Player } from './Player.ts';
import { departures, whileHere } from './presence.ts';

export type Question = 'application' | 'guild' | 'lair' | 'team' | 'trade';
type Kind = {
  /** Tells whoever is asked who waits for her answer. */
  tell: (other: Player) => void;
  /** It can still be answered with yes. */
  stands: (asker: Player, other: Player) => boolean;
};
/** Features say here what they ask. */
export const questions = new Map<Question, Kind>();

/** Who hasn't answered by then won't. */
const PATIENCE = 60_000;
const LOOK = 500;

type Asked = { asker: Player; what: Question; until: number };
/** By who was asked. */
const open = new WeakMap<Player, readonly Asked[]>();
const openTo = (other: Player): readonly Asked[] => open.get(other) ?? [];
export const askersOf = (other: Player, what: Question): Player[] => openTo(other).flatMap((one) => (one.what === what ? [one.asker] : []));

export function ask(asker: Player, other: Player, what: Question): void {
  needsPeace(asker, other);
  if (askersOf(other, what).includes(asker)) asker.refuse('对方还没有答复，请稍候');
  open.set(other, [...openTo(other), { asker, what, until: asker.game.now + PATIENCE }]);
  questions.get(what)?.tell(other);
  whileHere(other, LOOK, look);
}
function close(other: Player, gone: readonly Asked[]): void {
  if (!gone.length) return;
  open.set(
    other,
    openTo(other).filter((one) => !gone.includes(one)),
  );
  for (const what of new Set(gone.map((one) => one.what))) questions.get(what)?.tell(other);
}
/** Has its answer now: false when nobody waits for one any more. */
export function answered(other: Player, asker: Player, what: Question): boolean {
  look(other);
  const known = openTo(other).filter((one) => one.asker === asker && one.what === what);
  close(other, known);
  return known.length > 0;
}
/** What can't be answered any more is no longer asked, and whoever waits reads it. */
function look(other: Player): boolean {
  const { game, role } = other;
  const lapsed = openTo(other).filter(
    ({ asker, what, until }) =>
      until <= game.now ||
      ![asker, other].every((one) => game.has(one)) ||
      !areAtPeace(asker, other) ||
      !questions.get(what)?.stands(asker, other),
  );
  close(other, lapsed);
  for (const { asker } of lapsed) asker.notice(`您向${escapeMarkup(role.name)}发出的请求已失效`);
  return openTo(other).length > 0;
}
/** The page was loaded anew. */
export function tellQuestions(player: Player): void {
  for (const { tell } of questions.values()) tell(player);
}
departures.push((player) => {
  for (const one of [player, ...player.game.players.values()]) look(one);
});
