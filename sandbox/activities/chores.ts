// What comes anew each day and can be found again: whatever a role could have done the day before and didn't.
import { assign } from '../../src/engine/assign.ts';
import { part } from '../game/answers.ts';
import { dayOf } from '../game/days.ts';
import type { Player } from '../game/Player.ts';

type Counts = Record<number, number>;
const chores = new Map<number, { times: number; may: (player: Player) => boolean }>();
const kept = part('chores', ({ role }) => ({ day: dayOf(role.created), done: {} as Counts, left: {} as Counts }));

function today(player: Player) {
  const own = kept(player);
  const day = dayOf(player.game.now);
  if (own.day === day) return own;
  const done = own.day === day - 1 ? own.done : {};
  const left = [...chores].flatMap(([index, { times, may }]) => {
    const missed = may(player) ? times - (done[index] ?? 0) : 0;
    return missed > 0 ? [[index, missed] as const] : [];
  });
  return assign(own, { day, done: {}, left: Object.fromEntries(left) });
}
/** By the rows of `retrieve`: how often each can still be found again. */
export const missedOf = (player: Player): Counts => today(player).left;
/** Makes one known by its row, with how often a day it can be done; the answer counts that it was. */
export function chore(index: number, times: number, may: (player: Player) => boolean = () => true): (player: Player) => void {
  chores.set(index, { times, may });
  return (player) => {
    const { done } = today(player);
    done[index] = (done[index] ?? 0) + 1;
  };
}
