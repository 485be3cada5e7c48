// What the tracker lists: a row each, with what it says and what a tap on it does.

import { DAILY, type TaskInfo, TaskState, TaskType } from '../../data/TaskData.ts';
import { cm, gd, uim } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { Battlefield } from '../../tables/maps.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { splitNum } from '../../utils/packed.ts';
import { trialType } from '../../utils/rules/rebirth.ts';
import { bounty, crystals, weeklyHunt } from './specialTasks.ts';

/** `goals` are pairs of a text and how far it has come, or until when it lasts in server seconds. */
export type Goal = { text: string; count?: string; met?: boolean; until?: number };
export type Tracked = { type: number; tag: string; name: string; goals: readonly Goal[]; done: boolean; tap(): void };

const npcName = (place: number | undefined) => {
  const name = cm.npc[cm.mapnpc[place ?? 0]?.nid ?? 0]?.name;
  return name?.split('·').at(-1);
};
export function goalsOf({ id, type, state, goalDataList }: TaskInfo): Goal[] {
  const row = cm.task[id];
  if (state === TaskState.Accepted)
    return goalDataList.map(({ goalId, curCount }) => {
      const { desc = '', count = 1 } = cm.goals[goalId] ?? {};
      return { text: desc, count: `${Math.min(curCount, count)}/${count}`, met: curCount >= count };
    });
  if (state !== TaskState.Finish) return [{ text: `找${npcName(row?.fnpc) ?? '委托人'}接取任务` }];
  const receiver = npcName(row?.tnpc);
  return [{ text: type > DAILY ? '领取奖励' : receiver ? `回去找${receiver}` : '任务完成', met: true }];
}
const rowOf = (task: TaskInfo): Tracked => ({
  type: task.type,
  tag: task.type === TaskType.Main ? '[主线]' : '[日常]',
  name: cm.task[task.id]?.name ?? '',
  goals: goalsOf(task),
  done: task.state === TaskState.Finish,
  tap: () => gd.task.follow(task),
});

/** In the war of nations the own camp's tasks come first: what is earned, then what runs. */
const URGENT = [TaskState.Finish, TaskState.Accepted, TaskState.NotAccepted];
/** What counts for prizes is the evening's battle, though the city is open at any hour. */
function battleHours(): Goal[] {
  const { next, runs } = gd.guozhan;
  return next ? [{ text: runs ? '距功勋计奖结束' : '距功勋计奖开始', until: next }] : [];
}
function nationWar(): Tracked[] {
  if (gd.map.config?.cls !== Battlefield.nations) return [];
  const own = gd.task.ownWarTasks;
  const task = URGENT.map((state) => own.find((one) => one.state === state)).find((one) => !!one);
  return [
    {
      type: TaskType.Guozhan,
      tag: '[国战]',
      name: '国战任务',
      goals: [
        ...(task && task.state !== TaskState.NotAccepted ? goalsOf(task) : [{ text: task ? '接取国战任务' : '今日任务已完成' }]),
        ...battleHours(),
      ],
      done: task?.state === TaskState.Finish,
      tap: () => void uim.show(UIType.warTasks),
    },
  ];
}

const TRIALS = [1, 2].map(trialType);
/** A kind of task that only some channels have. */
const isOffered = (type: number): boolean =>
  type !== TaskType.WdLogin || Object.values(cm.supervip).some((row) => row?.task === 1 && row.channel === Number(gameVars.channel));

/** Stars are lit in the window of rebirth, whenever they can be paid for; the hunts after them lead out. */
const leadsOut = ({ type, goalDataList }: TaskInfo): boolean =>
  !TRIALS.includes(type) || goalDataList.some(({ goalId }) => cm.goals[goalId]?.mapId);

export function trackedTasks(): Tracked[] {
  const { currentMainTask, dailyTaskDic } = gd.task;
  const main = currentMainTask?.id ? [rowOf(currentMainTask)] : [];
  const order = (cm.global[GlobalId.dailyTaskOrder]?.value ?? '').split('&').map((entry) => splitNum(entry, '#')[0] ?? 0);
  const daily = order.flatMap((type) => (dailyTaskDic[type] && isOffered(type) ? [dailyTaskDic[type]] : [])).filter(leadsOut);
  return [...nationWar(), ...main, ...bounty(main.length > 0), ...daily.map(rowOf), ...crystals(), ...weeklyHunt()];
}
