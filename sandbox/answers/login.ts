// Heartbeats.
import { Long } from '../../src/net/Long.ts';
import { User } from '../../src/net/modules/user.ts';
import { answers } from '../game/answers.ts';

export const userAnswers = answers(User, {
  beat: (player) => player.send(User, 1006, Long.from(player.game.now)),
});
