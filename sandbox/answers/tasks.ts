// Tasks.
import { Task } from '../../src/net/modules/task.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { answers, entering } from '../game/answers.ts';
import { handIn, sendTasks } from '../roles/tasks.ts';
import { sampleTables } from '../tables.ts';

const { goals } = sampleTables();

export const tasksEntering = entering('tasks', sendTasks);
export const taskAnswers = answers(Task, {
  send2: (player, taskId) => handIn(player, taskId),
  send4(player, goalId, kind) {
    const goal = kind === 0 ? goals[goalId] : undefined;
    const [mapId = 0] = splitNum(goal?.mapId, '#');
    const [x = 0] = splitNum(goal?.x, '#');
    const [y = 0] = splitNum(goal?.y, '#');
    if (!mapId) player.refuse('无法传送到该任务地点');
    player.game.world.travel(player, { mapId, x, y });
  },
});
