// Days begin at local midnight, weeks on Monday. What a role has done today begins anew with the day.
import { assign } from '../../src/engine/assign.ts';
import { part } from './answers.ts';
import type { Player } from './Player.ts';
import { apart } from './save.ts';

export const DAY = 86_400_000;
/** A running number of days. */
export function dayOf(time: number): number {
  const day = new Date(time);
  return Date.UTC(day.getFullYear(), day.getMonth(), day.getDate()) / DAY;
}
/** Day 0 was a Thursday. */
export const weekOf = (time: number): number => Math.floor((dayOf(time) + 3) / 7);
/** The next time that it is so many minutes past midnight; with a weekday, 1 for Monday to 7, on that day. */
export function nextAt(time: number, minute = 0, weekday?: number): number {
  const day = new Date(time);
  const at = () => new Date(day).setHours(0, minute, 0, 0);
  while (at() <= time || (weekday && (day.getDay() || 7) !== weekday)) day.setDate(day.getDate() + 1);
  return at();
}
export const weekEnds = (time: number): number => nextAt(time, 0, 1);

/** It is made anew when it is first asked for on a new day, from what the last one has left. */
export function today<T extends object>(
  name: string,
  make: (player: Player, before?: T) => T,
  when = ({ game }: Player): number => game.now,
): (player: Player) => T {
  const kept = part(name, (): { day: number; state?: T } => ({ day: 0 }));
  return (player) => {
    const own = kept(player);
    const day = dayOf(when(player));
    if (own.day !== day || !own.state) assign(own, { day, state: apart(make(player, own.state)) });
    return own.state as T;
  };
}
