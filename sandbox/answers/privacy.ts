// The player's own data, and leaving the game.
import { Platform } from '../../src/net/modules/platform.ts';
import { Privacy } from '../../src/net/modules/privacy.ts';
import { User } from '../../src/net/modules/user.ts';
import { answers } from '../game/answers.ts';

const DAY = 86_400_000;
const DAYS = [0, 1, 7, 30, 90, 365];
/** How often a day each kind of data is used: the account, the device, logs, purchases, chat. */
const A_DAY = [0, 1, 1, 24, 0, 2];

export const privacyAnswers = answers(Privacy, {
  ask(player, group, daysType) {
    const known = Math.ceil((player.game.now - player.role.created) / DAY) || 1;
    const days = Math.min(DAYS[daysType] ?? 0, known);
    player.send(Privacy, 205002, { group, daysType, count: days * (A_DAY[group] ?? 0) });
  },
});
export const serviceAnswers = answers(Platform, { askService: (player) => player.send(Platform, 44030, 1) });
export const leavingAnswers = answers(User, { leaveRole: (player) => player.leave('您已离开游戏，请重新选择角色') });
