// The tasks that open the equipment of the sacred beasts.
import { record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

export const BeastTasks = module({
  id: 240,
  name: 'EquipTaskModel',
  requests: {},
  replies: {
    /** `state` 1 not yet begun, 2 running, 3 done. */
    240001: record({
      nowTaskId: varint,
      taskList: records(record({ taskId: varint, state: varint, goalDataList: records(record({ goalId: varint, curCount: varint })) })),
    }),
  },
});
