// Tasks of all kinds.
import { bool, optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

const task = record({
  taskId: varint,
  state: varint,
  goalDataList: records(record({ goalId: varint, curCount: varint })),
});

export const Task = module({
  id: 102,
  name: 'TaskModel',
  requests: {
    /** task, 1 */
    claim: [2, varint, varint],
    /** goal, 0, task; or task, 1 */
    goTo: [4, varint, varint, varint],
    /** task type */
    askErrands: [6, varint],
    /** task */
    accept: [8, varint],
    /** 1 */
    refreshBoard: [10, varint],
    /** task */
    finishAtOnce: [11, varint],
    /** crystal, its place */
    handInCrystal: [21, varint, varint],
    claimCrystals: [22],
    acceptCrystals: [23],
    refreshCrystals: [24],
    askCrystals: [25],
  },
  replies: {
    102001: optional(task),
    102003: record({
      mainTaskData: optional(task),
      otherTaskDataList: records(record({ taskType: varint, taskDataBean: optional(task) })),
    }),
    102005: record({ taskType: varint, state: varint }),
    102007: record({ taskList: records(task), leftAcceptCount: varint, leftFreeRefreshCount: varint }),
    102014: record({ taskBean: optional(task), leftAcceptCount: varint, giveUpCounts: varint }),
    102015: records(task),
    102016: record({ taskBean: optional(task), leftAcceptCount: varint }),
    102018: varint,
    102019: record({ curCount: varint, curWheel: varint, hasTask: bool }),
    102020: record({
      completeCount: varint,
      selfCount: varint,
      crystalDataList: records(record({ cfgId: varint, isComplete: bool, index: varint })),
      refreshCount: varint,
    }),
    102026: record({ taskBean: records(task), doneTaskCnt: varint }),
  },
});
