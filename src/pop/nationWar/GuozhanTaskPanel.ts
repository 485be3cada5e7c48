// What the own camp asks for in the nation war, and the way there.
import { BagEquipRender48 } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import type { TaskInfo } from '../../data/TaskData.ts';
import { TaskState } from '../../data/TaskData.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Lang } from '../../utils/Lang.ts';
import { Logic } from '../../utils/Logic.ts';

const WAR = 10;
const PICTURE = 404;
const ROW = { width: PICTURE + 124, height: 108 };

const GuozhanTaskRenderSkin = skin(ROW, {
  frame: image('cell', { ...ROW, grid: 8 }),
  bg: image('', { width: PICTURE, height: ROW.height }),
  txt_name: label('', { x: 14, y: 10, width: 300, size: 17, bold: true, color: 'heading' }),
  rewards: list(BagEquipRender48, { x: 14, y: 44, columns: Number.POSITIVE_INFINITY, gap: 6 }),
  btn_task: button('', { x: PICTURE + 12, y: 24, width: 100, height: 34, size: 15 }),
  txt_go: label('', { x: PICTURE + 12, y: 68, width: 100, align: 'center', size: 15, touchEnabled: true }),
  img_ylq: image('gz_ylq', { x: PICTURE + 10, y: 34 }),
});
export class GuozhanTaskRender extends skinned(Renderer<TaskInfo>, GuozhanTaskRenderSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.txt_go.markup = Html.str('立即前往', 'good', true);
    this.txt_go.on(TP, () => this.go());
    this.btn_task.on(TP, () => {
      const { id, state } = this.data;
      if (state === TaskState.NotAccepted) net.TaskModel.ins().accept(id);
      if (state === TaskState.Finish) net.TaskModel.ins().claim(id, 1);
    });
  }
  protected override dataChanged(): void {
    const { id, state } = this.data;
    const row = cm.task[id];
    this.bg.source = `resource/jpg/gz_task${this.itemIndex}.png`;
    this.txt_name.markup = row?.name;
    this.rewards.items = BoxUtil.getItemOrBox(row?.rewards ?? '');
    const taken = state === TaskState.Committed;
    this.btn_task.visible = !taken;
    this.img_ylq.visible = taken;
    this.txt_go.visible = state === TaskState.Accepted;
    this.btn_task.label = state === TaskState.NotAccepted ? '接受任务' : '领取奖励';
    this.btn_task.enabled = state !== TaskState.Accepted;
  }
  /** To the first goal that is open or has a way of its own; with all reached, to whoever gave the task. */
  private go(): void {
    const { id, goalDataList } = this.data;
    const next = goalDataList.find(({ goalId, curCount }) => cm.goals[goalId]?.link || curCount < (cm.goals[goalId]?.count ?? 0));
    const goal = cm.goals[next?.goalId ?? 0];
    if (goal?.link) Logic.checkLinkOpen2(goal.link);
    else if (goal) gd.task.transForTask(this.data);
    else {
      gd.arpgInst.findNPCid = cm.task[id]?.tnpc ?? 0;
      net.TaskModel.ins().goTo(id, 1, 0);
    }
  }
}

const PAGE = { width: 848, height: 460 };
const GuozhanTaskSkin = skin(PAGE, {
  bg: image('cell', { ...PAGE, grid: 8 }),
  scro: scroller(
    { x: 16, y: 16, width: ROW.width, height: 428 },
    { tasks: list(GuozhanTaskRender, { gap: 10, empty: '加入阵营后可接取国战任务' }) },
  ),
  txt_num: label('', { x: 568, y: 20, size: 18, color: 'heading' }),
  txt_tips: label('', { x: 568, y: 60, width: 262, lineHeight: 26 }),
});
export class GuozhanTaskPanel extends skinned(UIBase, GuozhanTaskSkin) {
  protected override refr(): void {
    this.bindSubject(gd.task);
    net.TaskModel.ins().askErrands(WAR);
    this.txt_tips.markup = Lang.getId(TextId.warTasks);
  }
  override update(id: Note): void {
    if (id !== 'warTasks') return;
    const { guozhanTaskList, guozhanTaskNum, ownWarTasks } = gd.task;
    if (!guozhanTaskList.length) return;
    this.tasks.items = ownWarTasks;
    this.txt_num.text = `已完成：${guozhanTaskNum}次`;
  }
}
export class GuozhanTaskPop extends PopCommon {
  static override readonly traits = { leadsToMap: true } as const;
  protected override tabs: Record<number, Tab> = { 0: { name: '', title: '国战任务', page: GuozhanTaskPanel } };
}
