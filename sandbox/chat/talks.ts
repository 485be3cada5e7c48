// Whom a role has talked to, the last one first; and when it may speak again.
import type { Long } from '../../src/net/Long.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';

const MOST_PARTNERS = 20;
export const talks = part('talks', () => ({ partners: [] as Long[], next: 0 }));
export function remember(player: Player, other: Long): void {
  const mine = talks(player);
  mine.partners = [other, ...mine.partners.filter((uid) => !uid.equals(other))].slice(0, MOST_PARTNERS);
}
