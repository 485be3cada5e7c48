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
    send2: [varint, varint],
    /** goal, 0, task; or task, 1 */
    send4: [varint, varint, varint],
    /** task type */
    send6: [varint],
    /** task */
    send8: [varint],
    /** 1 */
    send10: [varint],
    /** task */
    send11: [varint],
    /** crystal, its place */
    send21: [varint, varint],
    send22: [],
    send23: [],
    send24: [],
    send25: [],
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
