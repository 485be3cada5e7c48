// The lock of the bag: while it is on, nothing of value leaves the bag.
import { scryptSync, timingSafeEqual } from 'node:crypto';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';

/** The code itself is kept nowhere. */
export const lock = part('lock', () => ({ hash: '', on: false }));

const hashOf = (player: Player, code: string) => scryptSync(code, player.role.id.toString(), 32);
export const setCode = (player: Player, code: string): void => {
  lock(player).hash = hashOf(player, code).toString('hex');
};
export function checkCode(player: Player, code: string): void {
  const { hash } = lock(player);
  if (!hash || !timingSafeEqual(hashOf(player, code), Buffer.from(hash, 'hex'))) player.refuse('密码错误');
}
/** For whatever gives things away. */
export function needsOpenBag(player: Player): void {
  if (lock(player).on) player.refuse('背包已上锁，请先解锁');
}
