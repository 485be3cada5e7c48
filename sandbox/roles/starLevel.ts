// How many stars a role's divine weapon has, and the seal that the whole server lifts.
import { part, worldPart } from '../game/answers.ts';
import { dayOf } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { type Counted, SEAL, stars } from './divineStars.ts';
import { everybody } from './everybody.ts';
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

/** The day on which enough had come so far, 0 before: the seal falls at the next midnight. */
const seal = worldPart('starSeal', () => ({ full: 0 }));
export const isSealed = (game: Game): boolean => !seal(game).full || dayOf(game.now) <= seal(game).full;

export function starsOf(player: Player): number {
  const most = isSealed(player.game) ? SEAL.star : stars.length;
  const missing = stars.slice(0, most).findIndex(({ goals }) => goals.some(({ of, count }) => counts[of](player) < count));
  return missing < 0 ? most : missing;
}
/** How many have reached the seal. */
export function atSeal(game: Game): number {
  const all = everybody(game).filter((one) => starsOf(one) >= SEAL.star).length;
  if (all >= SEAL.players) seal(game).full ||= dayOf(game.now);
  return all;
}
