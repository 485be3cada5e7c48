// The boards of tasks on the server: leaders, demons, and the guild's ring of crystals.
import { assign } from '../../src/engine/assign.ts';
import { Task } from '../../src/net/modules/task.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { pairs, splitNum } from '../../src/utils/packed.ts';
import { chore } from '../activities/chores.ts';
import { Chore } from '../activities/trialIds.ts';
import { Bag } from '../bag/Bag.ts';
import { giveAll } from '../bag/giveAll.ts';
import { spend } from '../bag/pay.ts';
import { part } from '../game/answers.ts';
import { today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { post } from '../mail/letters.ts';
import { boxed } from '../mail/prizes.ts';
import { conditionHolds } from '../roles/conditions.ts';
import { cardsOf } from '../roles/grown.ts';
import { From, gainExp, giftOf } from '../roles/growth.ts';
import { chases } from '../roles/tasks.ts';
import { sampleTables } from '../tables.ts';
import { DEMONS, LEADERS, taskOf } from './quarry.ts';

const { global, goals, jinghetask, task: tasks, taskparameter } = sampleTables();
/** The numbers of the client's `TaskState`. */
const [OFFERED, ACCEPTED, FINISHED, COMMITTED] = [1, 2, 3, 4];
const { num: ACCEPTS = 0, parameter = '' } = taskparameter[3] ?? {};
const [PLACES, FREE, SLAYINGS] = [5, 2, 5];
const setting = (key: GlobalId) => global[key]?.value ?? '';

type Posted = { id: number; state: number; count: number };
const offer = (id: number): Posted => ({ id, state: OFFERED, count: 0 });
/** It goes on, whatever comes anew beside it. */
const isBegun = ({ state }: Posted): boolean => state === ACCEPTED || state === FINISHED;
const needed = (id: number) => goals[id]?.count ?? 1;
const bean = ({ id, state, count }: Posted) => ({ taskId: id, state, goalDataList: [{ goalId: id, curCount: count }] });
const shuffled = <T>(all: readonly T[]): T[] =>
  all
    .map((one) => [Math.random(), one] as const)
    .sort(([a], [b]) => a - b)
    .map(([, one]) => one);
function hunted(one: Posted | undefined, monsterId: number): boolean {
  if (one?.state !== ACCEPTED || goals[one.id]?.monsterId !== monsterId) return false;
  one.count++;
  if (one.count >= needed(one.id)) one.state = FINISHED;
  return true;
}
function reward(player: Player, id: number): void {
  giveAll(player, tasks[id]?.rewards);
  gainExp(player, giftOf(player, 20_000), From.task);
}

// Leaders and demons

/** A full board: others take the places of those that aren't begun. */
function postAnew(posted: readonly Posted[]): Posted[] {
  const begun = new Set(posted.filter(isBegun).map(({ id }) => id));
  const fresh = shuffled(LEADERS.map((_, i) => taskOf.leader(i)).filter((id) => !begun.has(id)));
  return posted.map((one) => (begun.has(one.id) ? one : offer(fresh.pop() ?? one.id)));
}
type Board = { accepts: number; free: number; posted: Posted[] };
const EMPTY = Array.from({ length: PLACES }, () => offer(0));
const leaders = today(
  'leaderBoard',
  (_, before?: Board): Board => ({ accepts: ACCEPTS, free: FREE, posted: postAnew(before?.posted ?? EMPTY) }),
);
type Slaying = { left: number; now: Posted };
const slaying = today('slaying', (_, before?: Slaying): Slaying => {
  return { left: SLAYINGS, now: before && isBegun(before.now) ? before.now : offer(taskOf.demon(0)) };
});

function tellLeaders(player: Player): void {
  const { accepts, free, posted } = leaders(player);
  player.send(Task, 102007, { taskList: posted.map(bean), leftAcceptCount: accepts, leftFreeRefreshCount: free });
}
const slain = chore(Chore.demons, SLAYINGS);
function tellSlaying(player: Player): void {
  const { left, now } = slaying(player);
  player.send(Task, 102016, { taskBean: bean(now), leftAcceptCount: left });
}
export function tellBoards(player: Player): void {
  tellLeaders(player);
  tellSlaying(player);
  // A beginner has other things to do.
  if (player.role.level >= GROWN) tellCrystals(player);
}
chases.push((player, monsterId) => {
  if (leaders(player).posted.filter((one) => hunted(one, monsterId)).length) tellLeaders(player);
  if (hunted(slaying(player).now, monsterId)) tellSlaying(player);
});
const postedOf = (player: Player, id: number) => leaders(player).posted.find((one) => one.id === id);

export function acceptTask(player: Player, id: number): void {
  const board = leaders(player);
  const { now, left } = slaying(player);
  const one = postedOf(player, id) ?? (now.id === id ? now : player.refuse('没有这个任务'));
  if (one.state !== OFFERED) player.refuse('任务已接取');
  if (!(one === now ? left : board.accepts)) player.refuse('今日接取次数已用完');
  one.state = ACCEPTED;
  if (one !== now) board.accepts--;
  tellBoards(player);
}
/** False when the task is on no board. */
export function claim(player: Player, id: number): boolean {
  const own = slaying(player);
  const one = postedOf(player, id) ?? (own.now.id === id ? own.now : undefined);
  if (!one) return false;
  if (one.state !== FINISHED) player.refuse('任务尚未完成');
  reward(player, id);
  one.state = COMMITTED;
  if (one === own.now) {
    own.left--;
    slain(player);
    if (own.left) own.now = offer(taskOf.demon((SLAYINGS - own.left) % DEMONS.length));
  }
  tellBoards(player);
  return true;
}
/** Whatever was accepted stays. */
export function refreshBoard(player: Player): void {
  const board = leaders(player);
  if (board.free) board.free--;
  else spend(player, parameter.split('&')[1]);
  board.posted = postAnew(board.posted);
  tellLeaders(player);
}
export function finishAtOnce(player: Player, id: number): void {
  const one = postedOf(player, id) ?? player.refuse('没有这个任务');
  if (one.state !== ACCEPTED) player.refuse('请先接取任务');
  if (conditionHolds(player, setting(GlobalId.leaderTasksPlain))) player.refuse('暂不能立即完成');
  spend(player, tasks[id]?.immediately);
  assign(one, { state: FINISHED, count: needed(id) });
  tellLeaders(player);
}

// Crystals

const RING = 4;
const ROUNDS = 5;
const GROWN = 30;
const EQUAL: Record<number, GlobalId> = { 2: GlobalId.crystalPairs, 3: GlobalId.crystalTriples };
type Crystal = { cfgId: number; isComplete: boolean; index: number };
const draw = (): Crystal[] => {
  const kinds = Object.keys(jinghetask).map(Number);
  return Array.from({ length: RING }, (_, index) => ({
    cfgId: kinds[Math.floor(Math.random() * kinds.length)] ?? 1,
    isComplete: false,
    index,
  }));
};
type Ring = { free: number; wheel: number; running: boolean; crystals: Crystal[]; done: number };
const isWhole = ({ running, crystals }: Ring): boolean => running && crystals.every(({ isComplete }) => isComplete);
/** Midnight ends a ring, unless only its reward is still to be claimed; what was handed in for it comes back. */
const ring = today('crystals', (player, before?: Ring): Ring => {
  const fresh = { free: Number(setting(GlobalId.crystalChanges)), wheel: 0, running: false, crystals: draw(), done: 0 };
  if (!before?.running) return fresh;
  if (isWhole(before)) return { ...fresh, running: true, crystals: before.crystals };
  const items = before.crystals.flatMap(({ cfgId, isComplete }) => (isComplete && jinghetask[cfgId]?.cost) || []).join('&');
  if (items) post(player, { title: '晶核任务已过期', text: '您已提交的材料，随信退还。', items });
  return fresh;
});
const ever = part('crystalsEver', () => ({ count: 0 }));

export function tellCrystals(player: Player): void {
  const { crystals, free, done, wheel, running } = ring(player);
  const curCount = crystals.filter(({ isComplete }) => isComplete).length;
  player.send(Task, 102019, { curCount, curWheel: wheel, hasTask: running });
  player.send(Task, 102020, { completeCount: ever(player).count, selfCount: done, crystalDataList: crystals, refreshCount: free });
}
export function acceptCrystals(player: Player): void {
  if (ring(player).running) player.refuse('任务已接取');
  if (ring(player).wheel >= ROUNDS) player.refuse(`每天可完成${ROUNDS}轮晶核任务，明天再来吧`);
  ring(player).running = true;
  tellCrystals(player);
}
export function refreshCrystals(player: Player): void {
  const own = ring(player);
  if (own.running) player.refuse('请先完成所有任务！');
  if (own.free) own.free--;
  else spend(player, setting(GlobalId.crystalChangePrice));
  own.crystals = draw();
  tellCrystals(player);
}
export function handInCrystal(player: Player, cfgId: number, index: number): void {
  const own = ring(player);
  // Midnight has ended it.
  if (!own.running) player.refuse('任务已过期，请重新接取！');
  const one = own.crystals.find((crystal) => crystal.index === index && crystal.cfgId === cfgId) ?? player.refuse('没有这个任务');
  if (one.isComplete) player.refuse('晶核已提交');
  spend(player, jinghetask[cfgId]?.cost);
  one.isComplete = true;
  own.done++;
  ever(player).count++;
  tellCrystals(player);
}
export function claimCrystals(player: Player): void {
  const own = ring(player);
  if (!isWhole(own)) player.refuse('请先完成所有任务！');
  const most = Math.max(...own.crystals.map(({ cfgId }) => own.crystals.filter((one) => one.cfgId === cfgId).length));
  const boxes = [GlobalId.crystalRewards, ...(cardsOf(player).length ? [GlobalId.crystalCard] : []), EQUAL[most] ?? []].flat();
  const bag = new Bag(player);
  for (const key of boxes) {
    const boxId = splitNum(setting(key).split('|')[own.wheel < 2 ? 0 : 1], '#')[1] ?? 0;
    for (const [itemId, count] of pairs(boxed(boxId))) bag.give(itemId, count);
  }
  bag.tell();
  assign(own, { wheel: own.wheel + 1, running: false, crystals: draw() });
  tellCrystals(player);
}
