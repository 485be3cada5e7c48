// What a role has done for the first time: tasks of the main line ask for it, and what was done before counts.
import { granted, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { begun, comeOn } from '../roles/tasks.ts';
import { type Deed, isHunt, LINE } from './line.ts';

/** By task. */
const done = part('deeds', (): { tasks: number[] } => ({ tasks: [] }));
const DEEDS = LINE.flatMap((step, at) => (isHunt(step) ? [] : [{ step, task: at + 1 }]));

const isDone = ({ does, asks }: Deed, deed: string, values: readonly unknown[]) => does.includes(deed) && (asks?.(values) ?? true);
/** `deed`: a request that was granted, or what takes longer than one. */
export function did(player: Player, deed: string, values: readonly unknown[] = []): void {
  const { tasks } = done(player);
  for (const { step, task } of DEEDS) {
    if (tasks.includes(task) || !isDone(step, deed, values)) continue;
    tasks.push(task);
    comeOn(player, task);
  }
}
granted.push(did);
begun.push((player, task) => {
  if (done(player).tasks.includes(task)) comeOn(player, task);
});
