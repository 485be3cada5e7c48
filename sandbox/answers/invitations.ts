// The code by which friends are invited, whom super members may write to, and what others have asked.
import { User } from '../../src/net/modules/user.ts';
import { answers, entering, part, worldPart } from '../game/answers.ts';
import { tellQuestions } from '../game/asking.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { post } from '../mail/letters.ts';
import { everybody } from '../roles/everybody.ts';
import { levelled } from '../roles/growth.ts';

const CONTACT = 14;
/** To whoever has brought a friend, once that has come so far; for so many friends. */
const [THANKS, GROWN, MOST] = ['2#100', 10, 10];
/** `by`: whose code the role came with, until it has come so far; `friends`: how many have brought thanks. */
const invitation = part('invitation', () => ({ by: '', friends: 0 }));
/** Accounts that somebody was thanked for. */
const known = worldPart('invited', () => ({ accounts: [] as string[] }));

const codeOf = ({ role }: Player): string => `CG${(role.id.toNumber() * 7919).toString(36).toUpperCase().padStart(6, '0')}`;
export const inviterOf = (game: Game, code: string): Player | undefined =>
  everybody(game).find((player) => codeOf(player) === code.toUpperCase());
export function invitedBy(player: Player, inviter: Player): void {
  invitation(player).by = inviter.role.id.toString();
}
levelled.push((player, body) => {
  const { game, role } = player;
  const own = invitation(player);
  if (body !== 1 || role.level < GROWN || !own.by) return;
  const inviter = everybody(game).find(({ role }) => role.id.toString() === own.by);
  own.by = '';
  const account = game.saved.accounts.find(({ roles }) => roles.includes(role));
  const { accounts } = known(game);
  if (!inviter || !account || account.roles.includes(inviter.role) || accounts.includes(account.name)) return;
  if (invitation(inviter).friends >= MOST) return;
  invitation(inviter).friends++;
  accounts.push(account.name);
  post(inviter, { title: '好友到来', text: `您邀请的好友【${role.name}】已达到${GROWN}级，谨以薄礼相谢。`, items: THANKS });
});

export const invitationAnswers = answers(User, {
  askInvitationCode: (player) => player.send(User, 1025, codeOf(player)),
  askSuperMember: (player) => player.send(User, 1039, JSON.stringify({ status: 1, data: { id: CONTACT } })),
});
export const askedEntering = entering('once', tellQuestions);
