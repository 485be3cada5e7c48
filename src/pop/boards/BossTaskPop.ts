// The board of leaders: tasks that change every day, finished by a hunt or, for a price, at once.
import { CostComponent } from '../../controls/CostComponent.ts';
import { BagEquipRender40 } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { type TaskInfo, TaskState, TaskType } from '../../data/TaskData.ts';
import { assign } from '../../engine/assign.ts';
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, ncm, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { updateHint } from '../../ui/marks.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { goalLine } from './goalLine.ts';

const HEADS = 57;

const ROW = { width: 848, height: 68 };
const BossTaskItemSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_head: image('', { x: 10, y: 6, width: 56, height: 56 }),
  txt_name: label('', { x: 80, y: 10, width: 190, size: 17, color: 'heading', touchEnabled: true }),
  txt_desc: label('', { x: 80, y: 38, width: 260, size: 15, touchEnabled: true }),
  rewards: list(BagEquipRender40, { x: 380, y: 14, columns: Number.POSITIVE_INFINITY, gap: 8 }),
  btn_accept: button('接 取', { x: 716, y: 15, width: 112, height: 38 }),
  btn_go: button('前 往', { x: 716, y: 15, width: 112, height: 38 }),
  btn_get: button('领 取', { x: 716, y: 15, width: 112, height: 38 }),
  img_done: image('img_ylq', { x: 740, y: 18 }),
});
class BossTaskItem extends skinned(Renderer<{ taskInfo: TaskInfo }>, BossTaskItemSkin) {
  protected override createChildren(): void {
    super.createChildren();
    const act = (run: (task: TaskInfo) => void) => () => {
      gd.task.isFreshBoss = false;
      run(this.data.taskInfo);
    };
    const go = act((task) => {
      if (task.state !== TaskState.Accepted) return;
      gd.task.transForTask(task, true);
      Logic.hideAllPopup();
    });
    this.btn_accept.on(
      TP,
      act(({ id }) => net.TaskModel.ins().accept(id)),
    );
    this.btn_get.on(
      TP,
      act(({ id }) => net.TaskModel.ins().claim(id, 1)),
    );
    for (const part of [this.btn_go, this.txt_name, this.txt_desc]) part.on(TP, go);
  }
  protected override dataChanged(): void {
    const { taskInfo } = this.data;
    const { id, state } = taskInfo;
    const row = cm.task[id];
    const monsterId = cm.goals[taskInfo.goalDataList[0]?.goalId ?? 0]?.monsterId ?? 0;
    this.img_head.source = ResUrl.url(cm.getMonsterConfig(monsterId)?.head ?? '', HEADS);
    this.txt_name.text = row?.name ?? '';
    this.txt_desc.markup = goalLine(taskInfo);
    this.rewards.items = BoxUtil.getItemOrBox(row?.rewards);
    this.btn_accept.visible = state === TaskState.NotAccepted;
    this.btn_accept.filters = gd.task.leftAcceptCount ? null : [grey()];
    this.btn_go.visible = state === TaskState.Accepted;
    this.btn_get.visible = state === TaskState.Finish;
    updateHint(this.btn_get, state === TaskState.Finish, -6, 4);
    this.img_done.visible = state === TaskState.Committed;
  }
}

const BossTaskSkin = skin(
  { width: 848, height: 460 },
  {
    tasks: list(BossTaskItem, { gap: 6 }),
    txt_count: label('', { x: 8, y: 392, size: 16 }),
    txt_hint: label('', { x: 8, y: 424, width: 220, size: 14, color: 'faded' }),
    btn_refresh: button('', { x: 230, y: 396, width: 150, height: 42 }),
    grp_finish: group(
      { x: 560, y: 372 },
      { grp_cost: group({}, {}), btn_finish: button('立即完成', { x: 138, y: 24, width: 150, height: 42 }) },
    ),
  },
);
export class BossTaskView extends skinned(UIBase, BossTaskSkin) {
  private cost!: CostComponent;

  protected override myCreated(): void {
    super.myCreated();
    this.cost = assign(new CostComponent(this.grp_cost), { title: '立即完成消耗' });
    this.btn_refresh.on(TP, () => this.refresh());
    this.btn_finish.on(TP, () => this.finish());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.task, gd.bag);
    this.showBoard();
  }
  override update(id: Note): void {
    if (id === 'demonTasks') this.showBoard();
    if (id === 'bag') this.showCost();
  }
  private get accepted(): TaskInfo[] {
    return gd.task.bossTaskList.filter(({ state }) => state === TaskState.Accepted);
  }
  private showBoard(): void {
    const { bossTaskList, leftAcceptCount, leftFreeCount } = gd.task;
    const { num = 0 } = cm.taskparameter[TaskType.RandomBoss] ?? {};
    this.tasks.items = bossTaskList.map((taskInfo) => ({ taskInfo }));
    this.txt_count.text = `完成次数：${num - leftAcceptCount}/${num}`;
    this.txt_hint.text = '刷新不会换走已接取的任务';
    this.btn_refresh.label = leftFreeCount ? `免费刷新(${leftFreeCount})` : '一键刷新';
    const cost = leftFreeCount ? undefined : this.refreshCost;
    this.addUseConsumption(cost ? { cost, costStr: '刷新消耗：' } : null, 230, 365);
    this.grp_finish.visible = !Logic.checkCondition(cm.global[GlobalId.leaderTasksPlain]?.value);
    this.showCost();
  }
  /** Of all accepted tasks together. */
  private showCost(): void {
    const sum: Record<number, number> = {};
    for (const { id } of this.accepted)
      for (const [itemId, count] of pairs(cm.task[id]?.immediately)) sum[itemId] = (sum[itemId] ?? 0) + count;
    this.cost.setCostObJ(sum);
  }
  private get refreshCost(): string | undefined {
    return cm.taskparameter[TaskType.RandomBoss]?.parameter?.split('&')[1];
  }
  private refresh(): void {
    const ask = () => {
      net.TaskModel.ins().refreshBoard(1);
      gd.task.isFreshBoss = true;
    };
    const answered = (answer: string) => answer.startsWith('AGREE') && ask();
    // Without a free one it costs something.
    if (gd.task.leftFreeCount) ask();
    else alertDlgManager.showAlertById(QuestionId.refreshLeaderTasks, answered, [], false, this.refreshCost);
  }
  private finish(): void {
    if (this.cost.empty) {
      ncm.err('请先接取任务');
      return;
    }
    if (!this.cost.satisfied(true)) return;
    const send = () => {
      for (const { id } of this.accepted) net.TaskModel.ins().finishAtOnce(id);
    };
    askOnce({ ask: '是否消耗{0} 立即完成任务', flag: [gd.task, 'warningKillCost'] }, send, this.cost.getCostTip());
  }
}
export class BossTaskPop extends PopCommon {
  static override readonly traits = { leadsToMap: true } as const;
  protected override tabs: Record<number, Tab> = { 0: { name: '首领', title: '首领挑战', page: BossTaskView } };
}
