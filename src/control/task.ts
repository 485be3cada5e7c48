// Tasks.
import { gd } from '../globals.ts';
import { Task } from '../net/modules/task.ts';
import { control } from './control.ts';

export const taskControl = control(Task, {
  102001: (task) => gd.task.TaskProcessUpdate(task),
  102003: (tasks) => gd.task.setAllTaskInfo(tasks),
  102005: (state) => gd.task.dailyTaskUpdate(state),
  102007: (board) => gd.task.updateBossTaskInfo(board),
  102014: (task) => gd.task.updateRecoveryTaskInfo(task),
  102015: (tasks) => gd.task.updateShenWeiTaskInfo(tasks),
  102016: (task) => gd.task.updateChuMoTaskInfo(task),
  102018: (count) => gd.task.updateRecoverytimes(count),
  102019: (ring) => gd.task.setCrystalTaskInfo(ring),
  102020: (board) => gd.task.updateCrystalTaskInfo(board),
  102026: (tasks) => gd.task.updateGuozhanInfo(tasks),
});
