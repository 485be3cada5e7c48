// How far a role is on the ladder of VIP levels.
import { rechargeOf } from '../activities/goals.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { powerOfAll } from './growth.ts';
import { type Counted, nobility, privileges } from './nobility.ts';
import { stepOf } from './rebirth.ts';

/** Star points of a rebirth level. */
const POINTS = 10;
export const Prize = { open: 0, ready: 1, claimed: 2 } as const;
/** Levels that were bought, and those whose reward was claimed. */
export const noble = part('nobility', ({ role }): { given: number[]; claimed: number[] } => ({
  given: [],
  claimed: role.level < 80 ? [] : [1, 2],
}));
export const counted: Record<Counted, (player: Player) => number> = {
  level: ({ role }) => role.level,
  power: (player) => powerOfAll(player),
  paid: (player) => Math.floor(rechargeOf(player).ever / 100),
  stars(player) {
    const { level, point } = stepOf(player, 1);
    return level * POINTS + point;
  },
};
export function stateOf(player: Player, level: number): number {
  const { given, claimed } = noble(player);
  if (claimed.includes(level)) return Prize.claimed;
  const done = nobility[level - 1]?.goals.every(({ of, count }) => counted[of](player) >= count);
  return done || given.includes(level) ? Prize.ready : Prize.open;
}
/** The first level that is not reached, or the last one. */
export function inProgress(player: Player): number {
  const level = nobility.findIndex((_, i) => stateOf(player, i + 1) === Prize.open) + 1;
  return level || nobility.length;
}
export function privilegesOf(player: Player): ReturnType<typeof privileges> {
  const level = inProgress(player);
  return privileges(stateOf(player, level) === Prize.open ? level - 1 : level);
}
