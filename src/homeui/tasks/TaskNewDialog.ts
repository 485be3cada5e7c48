// What a task is about, in the words of whoever gave it, with what it brings; it leads there, or hands it in.
import { rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { TaskState } from '../../data/TaskData.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, mStage, net, npcDialogManager } from '../../globals.ts';
import { button, group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { goalsOf } from './taskRows.ts';

const CHANGED = new Set<Note>(['task', 'taskWalksOn', 'tasks']);
const WIDE = 400;

const TaskNewSkin = skin(
  { width: WIDE + 12, height: 480 },
  {
    pane: group(
      { x: 12, y: 92 },
      {
        bg: image('panel', { width: WIDE, height: 320, grid: 48, touchEnabled: true }),
        titleBg: image('panel-title', { x: 8, y: 8, width: WIDE - 16, height: 36 }),
        txt_title: label('', { x: 48, y: 12, width: WIDE - 96, size: 22, bold: true, color: 'heading', align: 'center' }),
        btn_close: button('', { x: WIDE - 44, y: 8, width: 36, height: 36, up: 'btn-close' }),
        txt_desc: label('', { x: 20, y: 60, width: WIDE - 40, lineHeight: 25 }),
        txt_goals: label('', { x: 20, y: 142, width: WIDE - 40, size: 15, color: 'good' }),
        txt_rewards: label('任务奖励', { x: 20, y: 172, size: 15, color: 'heading' }),
        rewards: rewardList({ x: 20, y: 198 }),
        btn_go: button('', { x: (WIDE - 140) / 2, y: 270, width: 140 }),
      },
    ),
  },
);
export class TaskNewDialog extends skinned(PopUpBase, TaskNewSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_go.on(TP, () => this.goOn());
  }
  protected override refr(): void {
    this.bindSubject(gd.task);
    npcDialogManager.checkShowH5H5RightActiveCtrl(false);
    this.showTask();
  }
  protected override closed(): void {
    npcDialogManager.checkShowH5H5RightActiveCtrl(true);
  }
  override update(id: Note): void {
    if (CHANGED.has(id)) this.showTask();
  }
  private showTask(): void {
    const task = gd.task.ingTaskid;
    const row = cm.task[task?.id ?? 0];
    if (!task || !row) {
      this.closeUI();
      return;
    }
    this.txt_title.text = row.name;
    this.txt_desc.markup = row.tip3;
    this.txt_goals.text = goalsOf(task)
      .map(({ text, count = '' }) => `${text} ${count}`)
      .join('\n');
    this.rewards.items = pairs(row.rewards).map(([itemId, count]) => ({ itemId, count }));
    this.txt_rewards.visible = this.rewards.items.length > 0;
    this.btn_go.label = task.state === TaskState.Finish ? '完成任务' : '前 往';
  }
  private goOn(): void {
    const task = gd.task.ingTaskid;
    this.closeUI();
    if (task?.state === TaskState.Finish) net.TaskModel.ins().claim(task.id, 1);
    else if (task) gd.task.follow(task);
  }
  override onResize(): void {
    this.position.set(Logic.isMiniGame() ? Logic.getMiniGameSafeAreaTop() : mStage.safeLeft, 0);
  }
}
