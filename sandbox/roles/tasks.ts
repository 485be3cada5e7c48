// A role's tasks on the server: what it hunts, and what comes after.
import { Task } from '../../src/net/modules/task.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { part } from '../game/answers.ts';
import { today } from '../game/days.ts';
import { type Player, tellEach } from '../game/Player.ts';
import { prize } from '../mail/prizes.ts';
import { LINE } from '../story/line.ts';
import { sampleTables } from '../tables.ts';
import { From, gainExp, giftOf, growth } from './growth.ts';

/** The numbers of the client's `TaskState`. */
const ACCEPTED = 2;
const FINISHED = 3;
const COMMITTED = 4;
const MAIN = 1;
const DAILY = 101;
const PATROL = 101001;
/** A finished main task is handed in by itself, once its announcement was read. */
const PRAISE = 2500;

const { task: tasks, goals, level: levels } = sampleTables();
type Running = { id: number; state: number; counts: number[] };

const goalsOf = (id: number) => splitNum(tasks[id]?.goals, '|');
const begin = (id: number): Running => ({ id, state: ACCEPTED, counts: goalsOf(id).map(() => 0) });
const DAILY_EXP = 12_000;
/** Of what the levels up to the next task ask, a main task teaches that part, and at least what still lacks: nobody falls behind. */
const SHARE = 0.4;
function lessonOf(player: Player, id: number): number {
  if (tasks[id]?.type !== MAIN) return giftOf(player, DAILY_EXP, 0.5);
  const [from = 1, to = from] = [LINE[id - 1]?.level, LINE[id]?.level];
  const between = (a: number, b: number) =>
    Array.from({ length: Math.max(0, b - a) }, (_, i) => levels[a + i]?.upgrade ?? 0).reduce((x, y) => x + y, 0);
  return Math.max(SHARE * between(from, to), between(player.role.level, to) - growth(player).exp);
}

/** Whoever begins there has no main line. */
export const FAR = 80;
export const running = part('tasks', ({ role }): Record<number, Running> => {
  const daily = { [DAILY]: begin(PATROL) };
  return role.level < FAR ? { [MAIN]: begin(1), ...daily } : daily;
});
const patrolled = today('patrol', () => ({ done: false }));
/** Whoever has patrolled on another day can do so again. */
const mayPatrol = (player: Player) => !running(player)[DAILY] && !patrolled(player).done;
export function patrolAgain(player: Player): void {
  if (mayPatrol(player)) assign(player, PATROL);
}
/** Those who hear that a main task begins. */
export const begun: ((player: Player) => void)[] = [];
/** 0 for none. */
export const mainTask = (player: Player): number => running(player)[MAIN]?.id ?? 0;

const bean = ({ id, state, counts }: Running) => ({
  taskId: id,
  state,
  goalDataList: goalsOf(id).map((goalId, i) => ({ goalId, curCount: counts[i] ?? 0 })),
});
export function sendTasks(player: Player): void {
  if (mayPatrol(player)) running(player)[DAILY] = begin(PATROL);
  const { [MAIN]: main, ...others } = running(player);
  player.send(Task, 102003, {
    mainTaskData: main && bean(main),
    otherTaskDataList: Object.entries(others).map(([taskType, one]) => ({ taskType: Number(taskType), taskDataBean: bean(one) })),
  });
  if (main?.state === FINISHED) waitForPraise(player);
}

/** Told of every monster that a role has killed. */
export const hunts: ((player: Player, monsterId: number) => void)[] = [];
/** Tasks of other kinds: told of every monster that a role or a mate beside it has killed. */
export const chases: typeof hunts = [];
/** Every task that hunts such a monster comes on. */
export function chased(player: Player, monsterId: number): void {
  for (const one of Object.values(running(player))) come(player, one, (id) => goals[id]?.monsterId === monsterId);
  tellEach(chases, player, player, monsterId);
}
export function killed(player: Player, monsterId: number): void {
  chased(player, monsterId);
  tellEach(hunts, player, player, monsterId);
}
/** A task comes on by one towards the first open goal that fits. */
function come(player: Player, one: Running, fits: (goalId: number) => boolean): void {
  if (one.state !== ACCEPTED) return;
  const ids = goalsOf(one.id);
  const place = ids.findIndex((id, i) => fits(id) && (one.counts[i] ?? 0) < (goals[id]?.count ?? 0));
  if (place < 0) return;
  one.counts[place] = (one.counts[place] ?? 0) + 1;
  if (ids.every((id, i) => (one.counts[i] ?? 0) >= (goals[id]?.count ?? 0))) one.state = FINISHED;
  // The day on which it is done counts, not that on which it is handed in.
  if (one.id === PATROL && one.state === FINISHED) patrolled(player).done = true;
  player.send(Task, 102001, bean(one));
  if (tasks[one.id]?.type === MAIN && one.state === FINISHED) waitForPraise(player);
}
/** What the running main task asks for is done. */
export function comeOn(player: Player, taskId: number): void {
  const main = running(player)[MAIN];
  if (main?.id === taskId) come(player, main, () => true);
}
export function advance(player: Player, type: number): void {
  const one = running(player)[type];
  if (one) come(player, one, () => true);
}
/** Gives a task in the place of its kind, some of its first goal reached already. */
export function assign(player: Player, taskId: number, reached = 0): void {
  const one = begin(taskId);
  if (reached) one.counts[0] = reached;
  running(player)[tasks[taskId]?.type ?? 0] = one;
  player.send(Task, 102001, bean(one));
}
/** What follows a task of some kind, when it was handed in. */
export const follows = new Map<number, (player: Player, taskId: number) => void>();
function waitForPraise(player: Player): void {
  player.game.clock.after(PRAISE, () => {
    // Whoever has left or lost the connection finds it waiting; whoever has come back since hears it on the new one.
    const here = player.game.players.get(player.role.id.toString());
    const main = here && !here.isCutOff && running(here)[MAIN];
    if (main && main.state === FINISHED) here.attempt(() => handIn(here, main.id));
  });
}

export function handIn(player: Player, taskId: number): void {
  const all = running(player);
  const found = Object.entries(all).find(([, { id }]) => id === taskId);
  if (found?.[1].state !== FINISHED) player.refuse('任务尚未完成');
  const type = Number(found[0]);
  prize(player, tasks[taskId]?.rewards, '任务奖励');
  const lesson = lessonOf(player, taskId);
  delete all[type];
  if (type === MAIN) {
    if (tasks[taskId + 1]?.type === MAIN) all[MAIN] = begin(taskId + 1);
    player.send(Task, 102001, all[MAIN] ? bean(all[MAIN]) : { taskId: -1 });
  } else if (follows.has(type)) follows.get(type)?.(player, taskId);
  else player.send(Task, 102005, { taskType: type, state: COMMITTED });
  if (type === DAILY) patrolAgain(player);
  gainExp(player, lesson, From.task);
  if (type === MAIN && all[MAIN]) for (const heard of begun) heard(player);
}
