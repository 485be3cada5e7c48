// How many stars a role's divine weapon has, and the seal that the whole server lifts.
import { part, worldPart } from '../game/answers.ts';
import { dayOf } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { type Counted, SEAL, stars } from './divineStars.ts';
import { everybody, isPlayed } from './everybody.ts';
import { powerRead } from './growth.ts';

export const weapon = part('divineStars', ({ role: { level } }) =>
  level < 80 ? { hunted: 0, used: 0, claimed: [] as number[] } : { hunted: (level - 62) * 10, used: level - 78, claimed: [1, 2] },
);
export const counts: Record<Counted, (player: Player) => number> = {
  level: ({ role }) => role.level,
  hunted: (player) => weapon(player).hunted,
  used: (player) => weapon(player).used,
  power: powerRead,
};

const HOUR = 3_600_000;
/** When somebody who plays came so far, and the day on which enough had, 0 before: the seal falls at the next midnight. */
const seal = worldPart('starSeal', () => ({ first: 0, full: 0 }));
export const isSealed = (game: Game): boolean => !seal(game).full || dayOf(game.now) <= seal(game).full;

export function starsOf(player: Player): number {
  const most = isSealed(player.game) ? SEAL.star : stars.length;
  const missing = stars.slice(0, most).findIndex(({ goals }) => goals.some(({ of, count }) => counts[of](player) < count));
  return missing < 0 ? most : missing;
}
/** How many have reached the seal. Whoever plays is soon followed: another one each hour, until it can fall. */
export function atSeal(game: Game): number {
  const own = seal(game);
  const there = everybody(game).filter((one) => starsOf(one) >= SEAL.star);
  if (there.some(isPlayed)) own.first ||= game.now;
  const followers = own.first ? Math.floor((game.now - own.first) / HOUR) : 0;
  const all = Math.max(there.length, Math.min(SEAL.players, there.length + followers));
  if (all >= SEAL.players) own.full ||= dayOf(game.now);
  return all;
}
