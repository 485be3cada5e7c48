// How far a role has come beside its level. It stands apart from what makes it grow, which asks what is worn.
import { part } from '../game/answers.ts';

const FAR = 80;
/** The cards of members and of heroes' friends. */
const CARDS = [5, 16];
/** `rein` is its row of `cm.rein`. */
export const growth = part('growth', ({ role: { level } }) =>
  level < FAR ? { exp: 0, rein: 1, points: 0, vip: 0, cards: [] } : { exp: 123_456, rein: 25, points: 320, vip: 4, cards: CARDS },
);
