// Whom a role has talked to, the last one first; and when it may speak again.
import type { Long } from '../../src/net/Long.ts';
import { Chat } from '../../src/net/modules/chat.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';

const MOST_PARTNERS = 20;
/** Seconds until the next message, by channel; where many hear it one speaks less often. */
const REST: Record<number, number> = { 1: 10, 8: 10 };
const SHORT_REST = 2;
export const talks = part('talks', () => ({ partners: [] as Long[], next: 0 }));
export function remember(player: Player, other: Long): void {
  const mine = talks(player);
  mine.partners = [other, ...mine.partners.filter((uid) => !uid.equals(other))].slice(0, MOST_PARTNERS);
}

export const mayTalk = (player: Player): boolean => talks(player).next <= player.game.now / 1000;
/** Ends the request of one who has only just spoken. */
export function needsPause(player: Player): void {
  if (!mayTalk(player)) player.refuse('您说话太快了，请稍后再说');
}
/** Whatever was said on a channel, by hand or by a button. */
export function spoke(player: Player, channel: number): void {
  const mine = talks(player);
  mine.next = Math.ceil(player.game.now / 1000) + (REST[channel] ?? SHORT_REST);
  player.send(Chat, 6020, mine.next);
}
