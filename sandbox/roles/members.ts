// Who is a member of the platform: told beside names, on the map and in the chat.
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';

const FAR = 80;
/** Level 0 for no member. The tier is that of the game hall, a code of its own. */
export const membership = part('membership', ({ role }) =>
  role.level < FAR ? { level: 1, yearPay: 0, tier: 0, points: 0 } : { level: 3, yearPay: 1, tier: 1, points: 5200 },
);
export function memberBean(player: Player): { isMember: number; level: number; yearPay: number } | undefined {
  const { level, yearPay } = membership(player);
  return level ? { isMember: 1, level, yearPay } : undefined;
}
