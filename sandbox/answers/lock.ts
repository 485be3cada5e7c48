// The lock of the bag.
import { SecondaryCode } from '../../src/net/modules/secondaryCode.ts';
import { lock, setCode, withCode } from '../bag/lock.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';

const tell = (player: Player) => {
  const { hash, on } = lock(player);
  player.send(SecondaryCode, 15002, { isSet: hash ? 1 : 0, state: on ? 1 : 0 });
};
export const lockEntering = entering('bag', tell);

const isCode = (code: string) => /^\d{4,8}$/.test(code);
export const lockAnswers = answers(SecondaryCode, {
  setCode(player, code) {
    if (lock(player).hash) player.refuse('已经设置过密码');
    if (!isCode(code)) player.refuse('密码须为4到8位数字');
    setCode(player, code, () => {
      lock(player).on = true;
      tell(player);
    });
  },
  changeCode(player, old, code) {
    if (!isCode(code)) player.refuse('密码须为4到8位数字');
    withCode(player, old, () => setCode(player, code, () => tell(player)));
  },
  lock(player) {
    if (!lock(player).hash) player.refuse('请先设置密码');
    lock(player).on = true;
    tell(player);
  },
  unlock(player, code) {
    withCode(player, code, () => {
      lock(player).on = false;
      tell(player);
    });
  },
});
