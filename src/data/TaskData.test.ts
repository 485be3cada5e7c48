import { beforeEach, expect, test, vi } from 'vitest';
import { Data } from '../../test/data.ts';
import { Long } from '../net/Long.ts';
import { Task } from '../net/modules/task.ts';
import { Entity } from '../world/Entity.ts';
import { GameObject } from '../world/GameObject.ts';
import { EntityType } from '../world/types.ts';
import type { Note } from './notifications.ts';
import { TaskState, TaskType } from './TaskData.ts';

const { NotAccepted, Accepted, Finish, Committed, fangqi } = TaskState;
const task = (id: number, type: number, more = {}) => ({ id, name: `任务${id}`, type, ...more });
const tables = {
  global: { 21901: { value: '13' } },
  task: {
    13: task(13, TaskType.Main),
    14: task(14, TaskType.Main, { fnpc: 1, tnpc: 2, tips4: '完成了' }),
    50: task(50, TaskType.Shenwei),
    51: task(51, TaskType.Shenwei),
    101: task(101, 101),
  },
  goals: {
    1: { id: 1, desc: '', count: 3, mapId: '7#1', x: '5#20', y: '5#30', monsterId: 900 },
    2: { id: 2, desc: '', count: 1 },
  },
  mapnpc: { 1: { id: 1, nid: 1, mapId: 1, x: 40, y: 41 }, 2: { id: 2, nid: 2, mapId: 1, x: 50, y: 51 } },
};
const goals = (...counts: number[]) => counts.map((curCount, i) => ({ goalId: i + 1, curCount }));

let data: Data;
let ids: Note[];
const progress = (taskId: number, state: number, goalDataList = goals(0, 0)) => {
  ids.length = 0;
  data.receive(Task, 102001, { taskId, state, goalDataList });
  return [...ids];
};
beforeEach(() => {
  data = new Data(tables);
  ids = data.heard('task', 'player', 'arpgInst');
});

test('the main task tells of its goal, its state and the guides that hang on it', () => {
  expect(progress(13, Accepted)).toEqual(['mainTask', 'taskWalksOn', 'task']);
  expect(progress(13, Accepted, goals(1, 0))).toEqual(['task', 'task']);
  expect(progress(13, Accepted, goals(3, 0))).toEqual(['taskWalksOn', 'task']);
  expect(progress(14, Accepted)).toEqual(['mainTask', 'taskWalksOn', 'firstDaysOver', 'guide', 'task']);
  expect(progress(99, Accepted)).toEqual([]);
  expect(progress(-1, 0)).toEqual(['tasks']);
  expect(data.gd.task.currentMainTask).toBeUndefined();
});

test('only the NPCs of the running task carry its mark', () => {
  const marks = new Map<number, boolean | undefined>();
  const npc = (mapnpcid: number) => ({ npcObject: { mapnpcid }, setTask: (finished?: boolean) => marks.set(mapnpcid, finished) });
  vi.spyOn(data.emIns, 'getAllNpc').mockReturnValue({ a: npc(1), b: npc(2), c: npc(3) } as never);
  const marked = (task: number, state: number) => {
    progress(task, state);
    return [...marks.values()];
  };
  expect([NotAccepted, Accepted, Finish].map((state) => marked(14, state))).toEqual([
    [undefined, undefined, undefined],
    [false, undefined, undefined],
    [false, true, undefined],
  ]);
  expect(data.notices).toEqual(['完成了']);
  expect(marked(-1, 0)).toEqual([undefined, undefined, undefined]);
});

test('a daily kind opens its slot with the first message and changes with the next', () => {
  expect(progress(101, Accepted)).toEqual(['tasks']);
  expect(progress(101, Finish)).toEqual(['task']);
  ids.length = 0;
  data.receive(Task, 102005, { taskType: 101, state: Committed });
  expect([ids, data.gd.task.dailyTaskDic]).toEqual([['tasks'], {}]);
});

test('of the divine-might tasks the last one that runs is shown, else the first that can still be taken', () => {
  const { task } = data.gd;
  const shown = (...states: number[]) => {
    data.receive(
      Task,
      102015,
      states.map((state, i) => ({ taskId: 50 + i, state })),
    );
    return task.dailyTaskDic[TaskType.Shenwei]?.id;
  };
  expect(shown(Accepted)).toBeUndefined();
  data.receive(Task, 102003, { otherTaskDataList: [{ taskType: TaskType.Shenwei, taskDataBean: { taskId: 50, state: Accepted } }] });
  expect([shown(Committed, fangqi, NotAccepted, NotAccepted), shown(NotAccepted, Accepted, Finish, Committed)]).toEqual([52, 52]);
  expect(progress(50, Finish)).toEqual(['captureBarEnds', 'task']);
});

test('a task is run to its goal, where fighting begins, and to its NPCs', () => {
  const { gd, emIns } = data;
  const walked = vi.spyOn(gd.map, 'gotoStagePoint').mockReturnValue(true);
  gd.map.curMapId = 1;
  emIns.firstPlayer = new Entity(Long.from(1), EntityType.PLAYER);
  emIns.firstPlayer.gameObject = Object.assign(new GameObject(), { gridX: 2, gridY: 2 });
  for (const state of [NotAccepted, Accepted, Finish]) {
    progress(14, state);
    gd.task.gotask();
  }
  expect(walked.mock.calls).toEqual([
    [40, 41, 1],
    [20, 30, 1],
    [50, 51, 1],
  ]);

  progress(14, Accepted);
  gd.task.gotask();
  expect([gd.arpgInst.findMonsterid, gd.arpgInst.autoFightType]).toEqual([900, undefined]);
  Object.assign(emIns.firstPlayer.gameObject, { gridX: 21, gridY: 29 });
  gd.task.isAutoGoTask = false;
  gd.task.checkChangePos({ x: 21, y: 29, moveBack: 1 });
  expect(gd.arpgInst.autoFightType).toBeUndefined();
  gd.task.isAutoGoTask = true;
  gd.task.checkChangePos({ x: 21, y: 29, moveBack: 1 });
  expect([gd.arpgInst.autoFightType, gd.task.ingkill]).toEqual([1, true]);

  gd.task.transForTask({ id: 14, state: Accepted, type: 1, goalDataList: goals(3, 0) });
  gd.task.transForTask({ id: 14, state: Finish, type: 1, goalDataList: [] });
  expect(data.sent.slice(-2)).toEqual([
    ['TaskModel.goTo', 2, 0, 14],
    ['TaskModel.goTo', 14, 1, 0],
  ]);
});
