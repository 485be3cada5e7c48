// A role's tasks on the server: what it hunts, and what comes after.
import { Task } from '../../src/net/modules/task.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';
import { From, gainExp } from './growth.ts';

/** The numbers of the client's `TaskState`. */
const ACCEPTED = 2;
const FINISHED = 3;
const COMMITTED = 4;
const MAIN = 1;
const DAILY = 101;
/** A finished main task is handed in by itself, once its announcement was read. */
const PRAISE = 2500;

const { task: tasks, goals } = sampleTables();
type Running = { id: number; state: number; counts: number[] };

const goalsOf = (id: number) => splitNum(tasks[id]?.goals, '|');
const begin = (id: number): Running => ({ id, state: ACCEPTED, counts: goalsOf(id).map(() => 0) });
const reward = (id: number) => 600 * (tasks[id]?.type === MAIN ? id * id : 20);

export const running = part('tasks', (): Record<number, Running> => ({ [MAIN]: begin(1), [DAILY]: begin(101001) }));

const bean = ({ id, state, counts }: Running) => ({
  taskId: id,
  state,
  goalDataList: goalsOf(id).map((goalId, i) => ({ goalId, curCount: counts[i] ?? 0 })),
});
export function sendTasks(player: Player): void {
  const { [MAIN]: main, ...others } = running(player);
  player.send(Task, 102003, {
    mainTaskData: main && bean(main),
    otherTaskDataList: Object.entries(others).map(([taskType, one]) => ({ taskType: Number(taskType), taskDataBean: bean(one) })),
  });
  if (main?.state === FINISHED) waitForPraise(player);
}

/** The player has killed a monster: every task that hunts it comes on. */
export function killed(player: Player, monsterId: number): void {
  for (const [type, one] of Object.entries(running(player))) {
    if (one.state !== ACCEPTED) continue;
    const ids = goalsOf(one.id);
    const place = ids.findIndex((id, i) => goals[id]?.monsterId === monsterId && (one.counts[i] ?? 0) < goals[id].count);
    if (place < 0) continue;
    one.counts[place] = (one.counts[place] ?? 0) + 1;
    if (ids.every((id, i) => (one.counts[i] ?? 0) >= (goals[id]?.count ?? 0))) one.state = FINISHED;
    player.send(Task, 102001, bean(one));
    if (Number(type) === MAIN && one.state === FINISHED) waitForPraise(player);
  }
}
function waitForPraise(player: Player): void {
  player.game.clock.after(PRAISE, () => {
    const main = running(player)[MAIN];
    if (main?.state === FINISHED) handIn(player, main.id);
  });
}

export function handIn(player: Player, taskId: number): void {
  const all = running(player);
  const found = Object.entries(all).find(([, { id }]) => id === taskId);
  if (found?.[1].state !== FINISHED) player.refuse('任务尚未完成');
  const type = Number(found[0]);
  delete all[type];
  if (type === MAIN) {
    if (tasks[taskId + 1]?.type === MAIN) all[MAIN] = begin(taskId + 1);
    player.send(Task, 102001, all[MAIN] ? bean(all[MAIN]) : { taskId: -1 });
  } else player.send(Task, 102005, { taskType: type, state: COMMITTED });
  gainExp(player, reward(taskId), From.task);
}
