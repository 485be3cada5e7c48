// The code by which friends are invited, and whom super members may write to.
import { User } from '../../src/net/modules/user.ts';
import { answers } from '../game/answers.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { post } from '../mail/letters.ts';
import { everybody } from '../roles/everybody.ts';

const CONTACT = 14;
/** To whoever has brought a friend. */
const THANKS = '2#100';

const codeOf = ({ role }: Player): string => `CG${(role.id.toNumber() * 7919).toString(36).toUpperCase().padStart(6, '0')}`;
export const inviterOf = (game: Game, code: string): Player | undefined =>
  everybody(game).find((player) => codeOf(player) === code.toUpperCase());
export const thank = (inviter: Player, newcomer: string): void =>
  post(inviter, { title: '好友到来', text: `您邀请的好友【${newcomer}】已来到翠谷，谨以薄礼相谢。`, items: THANKS });

export const invitationAnswers = answers(User, {
  askInvitationCode: (player) => player.send(User, 1025, codeOf(player)),
  askSuperMember: (player) => player.send(User, 1039, JSON.stringify({ status: 1, data: { id: CONTACT } })),
});
