// What one player asks another: one open question for each who asks, so that nobody is buried under them.
import { needsPeace } from '../friends/friends.ts';
import type { Player } from './Player.ts';

export type Question = 'guild' | 'team' | 'trade';
/** Who hasn't answered by then won't. */
const PATIENCE = 60_000;

/** By who was asked: until when a question stands. */
const open = new WeakMap<Player, Map<string, number>>();
const keyOf = (what: Question, asker: Player) => `${what} ${asker.role.id}`;

export function ask(asker: Player, other: Player, what: Question): void {
  needsPeace(asker, other);
  const questions = open.get(other) ?? new Map<string, number>();
  const key = keyOf(what, asker);
  if ((questions.get(key) ?? 0) > asker.game.now) asker.refuse('对方还没有答复上一次邀请');
  open.set(other, questions.set(key, asker.game.now + PATIENCE));
}
export const answered = (other: Player, asker: Player, what: Question): void => void open.get(other)?.delete(keyOf(what, asker));
