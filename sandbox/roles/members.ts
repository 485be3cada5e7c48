// Who is a member of the platform: told beside names, on the map and in the chat.
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';

/** 0 for no member. */
export const membership = part('membership', () => ({ level: 0 }));
export function memberBean(player: Player): { isMember: number; level: number } | undefined {
  const { level } = membership(player);
  return level ? { isMember: 1, level } : undefined;
}
