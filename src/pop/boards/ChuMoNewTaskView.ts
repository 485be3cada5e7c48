// Demon slaying: one hunt after the other, so many a day.
import { rewardList } from '../../controls/cells.ts';
import { monsterFigure } from '../../controls/MonsterFigure.ts';
import type { Note } from '../../data/notifications.ts';
import { TaskState } from '../../data/TaskData.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, net } from '../../globals.ts';
import { button, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { goalLine } from './goalLine.ts';

const SIZE = { width: 560, height: 360 };
const LABELS: Record<number, string | undefined> = {
  [TaskState.NotAccepted]: '接取任务',
  [TaskState.Accepted]: '前往除魔',
  [TaskState.Finish]: '领取奖励',
};
const ChuMoNewTaskSkin = popSkin(
  { title: '除魔任务', ...SIZE },
  {
    bg_monster: image('cell', { x: 16, y: 56, width: 200, height: 288, grid: 8 }),
    figure: monsterFigure({ x: 116, y: 260 }),
    txt_name: label('', { x: 236, y: 64, width: 300, size: 20, bold: true, color: 'heading' }),
    txt_desc: label('', { x: 236, y: 98, width: 300, lineHeight: 24 }),
    txt_goal: label('', { x: 236, y: 168, width: 300 }),
    txt_rewards: label('任务奖励', { x: 236, y: 198, size: 15, color: 'caption' }),
    rewards: rewardList({ x: 236, y: 220 }),
    txt_left: label('', { x: 236, y: 308, size: 15 }),
    btn_go: button('', { main: true, x: 396, y: 296, width: 140, height: 42 }),
  },
);
export class ChuMoNewTaskView extends skinned(PopUpBase, ChuMoNewTaskSkin) {
  static readonly traits = { leadsToMap: true } as const;
  protected override myCreated(): void {
    super.myCreated();
    this.btn_go.on(TP, () => this.act());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.task);
    this.showTask();
  }
  override update(id: Note): void {
    if (id === 'demonTasks' || id === 'task') this.showTask();
  }
  private showTask(): void {
    const { ChuMoTask: task, ChuMotimes } = gd.task;
    const row = cm.task[task?.id ?? 0];
    const open = task && task.state !== TaskState.Committed;
    this.figure.stand(open ? (cm.goals[task.goalDataList[0]?.goalId ?? 0]?.monsterId ?? 0) : 0);
    this.txt_name.text = open ? row?.name : '除魔已毕';
    this.txt_desc.text = open ? row?.tip3 : '今日的魔物已经除尽，明日再来。';
    this.txt_goal.markup = open ? goalLine(task) : '';
    this.txt_rewards.visible = this.btn_go.visible = !!open;
    this.rewards.items = open ? BoxUtil.getItemOrBox(row?.rewards) : [];
    this.rewards.visible = !!open;
    this.txt_left.markup = `今日剩余次数：${Html.met(ChuMotimes)}`;
    this.btn_go.label = LABELS[task?.state ?? 0] ?? '';
    this.updateHint(this.btn_go, task?.state === TaskState.Finish, -6, 4);
  }
  private act(): void {
    const task = gd.task.ChuMoTask;
    if (task?.state === TaskState.NotAccepted) net.TaskModel.ins().accept(task.id);
    else if (task?.state === TaskState.Finish) net.TaskModel.ins().claim(task.id, 1);
    else if (task)
      alertDlgManager.showAlert(`是否立即前往除魔？\n${goalLine(task)}`, '除魔任务', undefined, (answer) => {
        if (!answer.startsWith('AGREE')) return;
        gd.task.transForTask(task, true);
        Logic.hideAllPopup();
      });
  }
}
