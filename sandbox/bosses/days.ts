// What a role has done today: it begins anew every day.
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';

const dayOf = (time: number) => new Date(time).setHours(0, 0, 0, 0);

export function today<T extends object>(name: string, make: (player: Player) => T): (player: Player) => T {
  const kept = part(name, (): { day: number; state?: T } => ({ day: 0 }));
  return (player) => {
    const own = kept(player);
    const day = dayOf(player.game.now);
    if (own.day !== day || !own.state) Object.assign(own, { day, state: make(player) });
    return own.state as T;
  };
}
