// Places apart, into which a role is let: it remembers where it came from, and whether the place is an instance of its own.
import { Duplicate } from '../../src/net/modules/duplicate.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import type { Spot } from '../maps/types.ts';

/** `since`: server seconds. */
type Visit = { from: Spot & { mapId: number }; duplicateId: number; since?: number };
const visits = part('visit', (): { now?: Visit | undefined } => ({}));

export const visitOf = (player: Player): Visit | undefined => visits(player).now;
export function beginVisit(player: Player, visit: Visit): void {
  visits(player).now = { since: Math.floor(player.game.now / 1000), ...visit };
  tellVisit(player);
}
export function tellVisit(player: Player): void {
  const { duplicateId, since } = visitOf(player) ?? {};
  player.send(Duplicate, 71001, duplicateId ? { duplicateId, createTime: since } : {});
}
/** Where the role came from, when it was anywhere apart. */
export function endVisit(player: Player): Visit['from'] | undefined {
  const visit = visitOf(player);
  if (!visit) return undefined;
  visits(player).now = undefined;
  if (visit.duplicateId) player.send(Duplicate, 71001, {});
  return visit.from;
}
