// What each camp asks of its soldiers: three tasks a day, with the same number as their goal.
import { Task } from '../../src/net/modules/task.ts';
import { giveAll } from '../bag/giveAll.ts';
import { today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { chases } from '../roles/tasks.ts';
import { sampleTables } from '../tables.ts';
import { campOf } from './camps.ts';
import { CAMPS, ERRANDS, warTask } from './errands.ts';
import { win } from './evening.ts';

const { task: tasks, goals } = sampleTables();
/** The numbers of the client's `TaskState`. */
const [OFFERED, ACCEPTED, FINISHED, COMMITTED] = [1, 2, 3, 4];
const HONOUR = 50;

type Errand = { id: number; state: number; count: number };
type Errands = { all: Errand[]; done: number };
const errands = today('warErrands', (_, before?: Errands): Errands => {
  const begun = before?.all.filter(({ state }) => state === ACCEPTED || state === FINISHED) ?? [];
  const fresh = CAMPS.flatMap((_camp, i) => ERRANDS.map((_errand, at) => ({ id: warTask(i + 1, at), state: OFFERED, count: 0 })));
  return { all: fresh.map((one) => begun.find(({ id }) => id === one.id) ?? one), done: 0 };
});
const own = (player: Player): Errand[] => errands(player).all.filter(({ id }) => tasks[id]?.taskgroupid === 100 + campOf(player));

export function tellErrands(player: Player): void {
  player.send(Task, 102026, {
    taskBean: own(player).map(({ id, state, count }) => ({ taskId: id, state, goalDataList: [{ goalId: id, curCount: count }] })),
    doneTaskCnt: errands(player).done,
  });
}
/** False when it is no errand of the war. */
export function acceptErrand(player: Player, id: number): boolean {
  const errand = own(player).find((one) => one.id === id);
  if (!errand) return false;
  if (errand.state !== OFFERED) player.refuse('任务已接取');
  errand.state = ACCEPTED;
  tellErrands(player);
  return true;
}
export function claimErrand(player: Player, id: number): boolean {
  const errand = own(player).find((one) => one.id === id);
  if (!errand) return false;
  if (errand.state !== FINISHED) player.refuse('任务尚未完成');
  giveAll(player, tasks[id]?.rewards);
  errand.state = COMMITTED;
  errands(player).done++;
  win(player, HONOUR);
  tellErrands(player);
  return true;
}
chases.push((player, monsterId) => {
  const running = own(player).filter(({ id, state }) => state === ACCEPTED && goals[id]?.monsterId === monsterId);
  for (const one of running) {
    one.count++;
    if (one.count >= (goals[one.id]?.count ?? 1)) one.state = FINISHED;
  }
  if (running.length) tellErrands(player);
});
