// The protection of minors: warnings for who has not said who she is. Of what is said only the result is kept.
import { assign } from '../../src/engine/assign.ts';
import { Fcm } from '../../src/net/modules/fcm.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { whileHere } from '../game/presence.ts';

const HOUR = 3_600_000;
/** Warnings after one to five hours. */
const LAST_WARNING = 5;
const ADULT = 18;
const identity = part('identity', () => ({ bound: 0, adult: 0 }));

function tell(player: Player): void {
  const { bound, adult } = identity(player);
  player.send(Fcm, 34001, bound === 1);
  player.send(Fcm, 34004, 1);
  player.send(Fcm, 34005, bound);
  player.send(Fcm, 34006, adult);
}
function warn(player: Player, hours: number): boolean {
  if (identity(player).bound) return false;
  if (hours <= LAST_WARNING) player.send(Fcm, 34003, hours);
  // The window to say it opens by itself.
  if (hours === LAST_WARNING) player.send(Fcm, 34008);
  return true;
}
export const identityEntering = entering('features', (player) => {
  tell(player);
  whileHere(player, HOUR, warn);
});

const WEIGHTS = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];
/** The last sign of a card's number follows from the others. */
const isSound = (number: string) =>
  /^\d{17}[\dX]$/.test(number) &&
  '10X98765432'[WEIGHTS.reduce((sum, weight, i) => sum + weight * Number(number[i]), 0) % 11] === number[17];

export const identityAnswers = answers(Fcm, {
  identify(player, name, number) {
    if (!/^[\p{Script=Han}·]{2,20}$/u.test(name)) player.refuse('姓名有误，请重新填写');
    const [, year = '', month = '', day = ''] = /^\d{6}(\d{4})(\d{2})(\d{2})/.exec(number) ?? [];
    const born = new Date(`${year}-${month}-${day}T00:00:00`);
    if (!isSound(number) || Number.isNaN(born.getTime())) player.refuse('身份证号有误，请重新填写');
    born.setFullYear(born.getFullYear() + ADULT);
    assign(identity(player), { bound: 1, adult: born.getTime() <= player.game.now ? 1 : 0 });
    tell(player);
  },
});
