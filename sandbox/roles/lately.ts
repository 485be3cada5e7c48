// What is costly to work out for everybody, and never asked for to the second.
import type { Player } from '../game/Player.ts';
import type { Role } from '../game/save.ts';

const LASTS = 60_000;

/** Works it out anew for a role once a minute at most; nothing changes for who is away. */
export function lately(work: (player: Player) => number): (player: Player) => number {
  const known = new WeakMap<Role, { at: number; value: number }>();
  return (player) => {
    const { game, role } = player;
    const { now } = game;
    const last = known.get(role);
    const away = !game.players.has(role.id.toString());
    if (last && (last.at > now - LASTS || (away && last.at >= (role.left ?? 0)))) return last.value;
    const value = work(player);
    known.set(role, { at: now, value });
    return value;
  };
}
