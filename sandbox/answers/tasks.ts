// Tasks.
import { Task } from '../../src/net/modules/task.ts';
import { splitNum } from '../../src/utils/packed.ts';
import {
  acceptCrystals,
  acceptTask,
  claim,
  claimCrystals,
  finishAtOnce,
  handInCrystal,
  refreshBoard,
  refreshCrystals,
  tellBoards,
  tellCrystals,
} from '../boards/boards.ts';
import { answers, daily, entering } from '../game/answers.ts';
import { capital } from '../maps/capital.ts';
import { acceptErrand, claimErrand } from '../nationWar/tasks.ts';
import { enterWar } from '../nationWar/war.ts';
import { needsRoad } from '../npcs/places.ts';
import { handIn, patrolAgain, sendTasks } from '../roles/tasks.ts';
import { passOver } from '../story/deeds.ts';
import { sampleTables } from '../tables.ts';

const { goals, task: tasks, mapnpc } = sampleTables();

export const tasksEntering = entering('tasks', sendTasks);
export const tasksDaily = daily(patrolAgain);
export const lineEntering = entering('features', passOver);
export const boardsEntering = entering('features', tellBoards);
export const taskAnswers = answers(Task, {
  claim: (player, taskId) => claimErrand(player, taskId) || claim(player, taskId) || handIn(player, taskId),
  /** To a goal, or with 1 to whoever gives a task. */
  goTo(player, id, kind) {
    const place = kind === 0 ? goals[id] : mapnpc[tasks[id]?.fnpc ?? 0];
    const [mapId = 0] = splitNum(place?.mapId, '#');
    const [x = 0] = splitNum(place?.x, '#');
    const [y = 0] = splitNum(place?.y, '#');
    const { world } = player.game;
    const { dead, scene } = world.person(player);
    if (!mapId) player.refuse('无法传送到该任务地点');
    if (dead) player.refuse('死亡状态无法传送');
    needsRoad(player, mapId);
    if (mapId === capital.id && scene.map.id !== mapId) enterWar(player);
    world.travel(player, { mapId, x, y });
  },
  accept: (player, taskId) => acceptErrand(player, taskId) || acceptTask(player, taskId),
  refreshBoard,
  finishAtOnce,
  handInCrystal,
  claimCrystals,
  acceptCrystals,
  refreshCrystals,
  askCrystals: tellCrystals,
});
