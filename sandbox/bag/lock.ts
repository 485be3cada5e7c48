// The lock of the bag: while it is on, nothing of value leaves the bag.
import { scrypt, timingSafeEqual } from 'node:crypto';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import type { Role } from '../game/save.ts';

/** The code itself is kept nowhere. `wrong` codes in a row make one wait, longer each time. */
export const lock = part('lock', (): { hash: string; on: boolean; wrong?: number; until?: number } => ({ hash: '', on: false }));

const FREE = 5;
const [WAIT, LONGEST] = [30_000, 3_600_000];

/** Whose code is being looked at. */
const busy = new WeakSet<Role>();
/** Takes its time beside the game, which goes on; one code of a role after the other. */
function hashOf(player: Player, code: string, then: (hash: Buffer) => void): void {
  const { role } = player;
  if (busy.has(role)) player.refuse('正在验证密码，请稍候');
  busy.add(role);
  scrypt(code, role.id.toString(), 32, (error, hash) => {
    busy.delete(role);
    if (error) console.error('a code could not be checked:', error);
    else if (player.game.has(player)) player.attempt(() => then(hash));
  });
}
export function setCode(player: Player, code: string, then: () => void): void {
  hashOf(player, code, (hash) => {
    lock(player).hash = hash.toString('hex');
    then();
  });
}
/** Goes on only with the right code. */
export function withCode(player: Player, code: string, then: () => void): void {
  const own = lock(player);
  const { now } = player.game;
  if ((own.until ?? 0) > now) player.refuse(`密码错误次数过多，请${Math.ceil(((own.until ?? 0) - now) / 1000)}秒后再试`);
  if (!own.hash) player.refuse('密码错误');
  hashOf(player, code, (hash) => {
    if (timingSafeEqual(hash, Buffer.from(own.hash, 'hex'))) {
      own.wrong = own.until = 0;
      then();
      return;
    }
    own.wrong = (own.wrong ?? 0) + 1;
    if (own.wrong >= FREE) own.until = player.game.now + Math.min(LONGEST, WAIT * 2 ** (own.wrong - FREE));
    player.refuse('密码错误');
  });
}
/** For whatever gives things away. */
export function needsOpenBag(player: Player): void {
  if (lock(player).on) player.refuse('背包已上锁，请先解锁');
}
