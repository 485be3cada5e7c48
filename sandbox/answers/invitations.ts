// The code by which friends are invited, and whom super members may write to.
import { User } from '../../src/net/modules/user.ts';
import { answers } from '../game/answers.ts';

const CONTACT = 14;
export const invitationAnswers = answers(User, {
  send26: (player) => player.send(User, 1025, `CG${(player.role.id.toNumber() * 7919).toString(36).toUpperCase().padStart(6, '0')}`),
  send38: (player) => player.send(User, 1039, JSON.stringify({ status: 1, data: { id: CONTACT } })),
});
