// What one player asks another: one open question for each who asks, so that nobody is buried under them.
import { needsPeace } from '../friends/friends.ts';
import type { Player } from './Player.ts';
import { departures } from './presence.ts';

export type Question = 'guild' | 'lair' | 'team' | 'trade';
/** Who hasn't answered by then won't. */
const PATIENCE = 60_000;

type Asked = { asker: Player; what: Question; until: number };
/** By who was asked. */
const open = new WeakMap<Player, readonly Asked[]>();
const openTo = (other: Player): readonly Asked[] => (open.get(other) ?? []).filter(({ until }) => until > other.game.now);

export function ask(asker: Player, other: Player, what: Question): void {
  needsPeace(asker, other);
  if (askersOf(other, what).includes(asker)) asker.refuse('对方还没有答复上一次邀请');
  open.set(other, [...openTo(other), { asker, what, until: asker.game.now + PATIENCE }]);
}
/** Has its answer now: false when nobody waits for one any more. */
export function answered(other: Player, asker: Player, what: Question): boolean {
  const all = openTo(other);
  const left = all.filter((one) => one.asker !== asker || one.what !== what);
  open.set(other, left);
  return left.length < all.length;
}
/** Who waits for an answer: it is asked again when the page was loaded anew. */
export const askersOf = (other: Player, what: Question): Player[] => openTo(other).flatMap((one) => (one.what === what ? [one.asker] : []));
departures.push((player) => {
  open.delete(player);
  for (const one of player.game.players.values())
    open.set(
      one,
      openTo(one).filter(({ asker }) => asker !== player),
    );
});
