// How far a role is on the ladder of VIP levels.
import { rechargeOf } from '../activities/goals.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { growth, powerRead } from './growth.ts';
import { type Counted, nobility, privileges } from './nobility.ts';
import { stepOf } from './rebirth.ts';

/** Star points of a rebirth level. */
const POINTS = 10;
export const Prize = { open: 0, ready: 1, claimed: 2 } as const;
/** Levels whose reward was claimed. Older worlds have those that were bought, too. */
export const noble = part('nobility', ({ role }): { claimed: number[]; given?: number[] } => ({ claimed: role.level < 80 ? [] : [1, 2] }));
/** Those who hear that a level was reached. */
export const ennobled: ((player: Player) => void)[] = [];
export const counted: Record<Counted, (player: Player) => number> = {
  level: ({ role }) => role.level,
  power: powerRead,
  paid: (player) => Math.floor(rechargeOf(player).ever / 100),
  stars(player) {
    const { level, point } = stepOf(player, 1);
    return level * POINTS + point;
  },
};
export function stateOf(player: Player, level: number): number {
  if (noble(player).claimed.includes(level)) return Prize.claimed;
  const done = nobility[level - 1]?.goals.every(({ of, count }) => counted[of](player) >= count);
  return done || level <= growth(player).vip ? Prize.ready : Prize.open;
}
/** The highest level that is reached with all before it. */
export function nobleLevel(player: Player): number {
  const next = nobility.findIndex((_, i) => stateOf(player, i + 1) === Prize.open);
  return next < 0 ? nobility.length : next;
}
/** The first level that is not reached, or the last one. */
export const inProgress = (player: Player): number => Math.min(nobleLevel(player) + 1, nobility.length);
export const privilegesOf = (player: Player): ReturnType<typeof privileges> => privileges(nobleLevel(player));
