// Days begin at local midnight, weeks on Monday. What a role has done today begins anew with the day.
import { assign } from '../../src/engine/assign.ts';
import { part } from './answers.ts';
import type { Player } from './Player.ts';

export const DAY = 86_400_000;
/** A running number of days. */
export function dayOf(time: number): number {
  const day = new Date(time);
  return Date.UTC(day.getFullYear(), day.getMonth(), day.getDate()) / DAY;
}
/** Day 0 was a Thursday. */
export const weekOf = (time: number): number => Math.floor((dayOf(time) + 3) / 7);

/** It is made anew when it is first asked for on a new day. */
export function today<T extends object>(name: string, make: (player: Player) => T): (player: Player) => T {
  const kept = part(name, (): { day: number; state?: T } => ({ day: 0 }));
  return (player) => {
    const own = kept(player);
    const day = dayOf(player.game.now);
    if (own.day !== day || !own.state) assign(own, { day, state: make(player) });
    return own.state as T;
  };
}
