// The player's tasks: the main one, one of each daily kind, the boards, and the walk to where they are done.
import { alertDlgManager, audioManager, clock, cm, emIns, gd, ncm, net, sceneEffectManager, uim } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Task } from '../net/modules/task.ts';
import { GlobalId } from '../tables/names/global.ts';
import { QuestionId } from '../tables/names/questions.ts';
import type { GoalRow } from '../tables/tasks.ts';
import { askOnce } from '../ui/askOnce.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import type { Entity } from '../world/Entity.ts';
import type { Player } from '../world/Player.ts';
import { DataBase } from './DataBase.ts';

export const TaskType = {
  Main: 1,
  ChuMo: 2,
  RandomBoss: 3,
  Recovery: 4,
  Shenwei: 5,
  ShouHu: 7,
  WdLogin: 8,
  GuildCrystal: 9,
  Guozhan: 10,
  xuanshang: 99,
  WEEKLY_BOSS: 100,
  HejiSkill: 103,
} as const;
/** `Finish`: the goals are reached; `Committed`: handed in; `fangqi`: given up. */
export const TaskState = { NotAccepted: 1, Accepted: 2, Finish: 3, Committed: 4, fangqi: 5 } as const;

/** How far one goal has come. */
export type GoalInfo = { goalId: number; curCount: number };
export type TaskInfo = { id: number; state: number; type: number; goalDataList: GoalInfo[] };
type TaskBean = NonNullable<Payload<typeof Task, 102001>>;
/** What waits at the end of a way; `freely`: to be fought whatever the tasks ask for; `window`: opens there. */
export type Waiting = { npc?: number; monster?: number | undefined; freely?: boolean; window?: number };
export type Place = Waiting & { mapId: number; x: number; y: number };

/** The window in which the tasks of a kind are handled. */
const PANELS: Record<number, number> = {
  [TaskType.Main]: UIType.newTask,
  [TaskType.ShouHu]: UIType.newTask,
  [TaskType.WdLogin]: UIType.newTask,
  [TaskType.RandomBoss]: UIType.bossBoard,
  [TaskType.ChuMo]: UIType.demonTasks,
  [TaskType.GuildCrystal]: UIType.boards,
  [TaskType.Guozhan]: UIType.warTasks,
};

const infoOf = (bean: TaskBean, type = cm.task[bean.taskId]?.type ?? 0): TaskInfo => ({
  id: bean.taskId,
  state: bean.state,
  type,
  goalDataList: bean.goalDataList.filter((goal) => goal !== undefined),
});
const isOpen = ({ goalId, curCount }: GoalInfo) => curCount < (cm.goals[goalId]?.count ?? 0);
const listOf = (beans: readonly (TaskBean | undefined)[], type?: number): TaskInfo[] =>
  beans.filter((bean) => bean !== undefined).map((bean) => infoOf(bean, type));
/** Goals of this type name their beast as what they ask for. */
const HUNT = 335;
function placesOf(goal: GoalRow | undefined): Place[] {
  const [xs, ys] = [splitNum(goal?.x, '#'), splitNum(goal?.y, '#')];
  const monster = goal?.type === HUNT ? Number(goal.param) : goal?.monsterId;
  return splitNum(goal?.mapId, '#').map((mapId, i) => ({ mapId, x: xs[i] ?? 0, y: ys[i] ?? 0, monster }));
}
/** The combined skill is learnt with this item. */
const COMBINED = { task: 103001, item: GlobalId.combinedSkillItem } as const;
function useCombined(): void {
  const { hejiskillID, roleSkillObject } = gd.skill;
  if (roleSkillObject.skillDic[hejiskillID]?.level) gd.player.checkUseNuQiSkill();
  else CommonUtils.quickGetItem(Number(cm.global[COMBINED.item]?.value));
}
/** Kinds above it are daily ones, which the tracker hands in. */
export const DAILY = 100;
/** An NPC is spoken to from so many cells away. */
const BESIDE = 2;
const isNear = ({ x, y }: Place, { gameObject: { gridX, gridY } }: Entity, cells: number) =>
  Math.max(Math.abs(x - gridX), Math.abs(y - gridY)) <= cells;

export class TaskData extends DataBase<'task'> {
  /** Start running the main task once the player stands on the map. */
  firstautoGoTask = false;
  isAutoGoTask = true;
  stopAutoTask = false;
  /** Fighting has begun at the task's place. */
  ingkill = false;
  /** The tracker asks before it teleports to another map. */
  h5TaskTouchbol = true;

  currentMainTask?: TaskInfo;
  /** The task that is being run. */
  ingTaskid?: TaskInfo;
  oldtaskid = 1;
  /** The player was asked whether to fly to its map. */
  private asksFor?: TaskInfo | undefined;
  /** Where that leads to, until the player stands there or has gone elsewhere. */
  private aim?: Place | undefined;
  /** Where the player last came to fight, until she is up to something else. */
  private hunt?: Place | undefined;
  /** The main task's current goal and the one before, −1 for none. */
  nowgoalid = -1;
  oldgoalid = 0;
  /** Windows that open when a task is accepted: task → window and tab. */
  readonly UIOpenDic: { [taskId: number]: readonly [uiType: number, tab: number] } = {};

  /** The running task of each daily kind. */
  dailyTaskDic: { [type: number]: TaskInfo } = {};

  bossTaskList: TaskInfo[] = [];
  leftAcceptCount = 0;
  leftFreeCount = 0;
  isFreshBoss = false;
  /** Ask before a boss is finished for money. */
  warningKillCost = true;

  crystalTaskList: Payload<typeof Task, 102020>['crystalDataList'] = [];
  finishCount = 0;
  guildFinishCount = 0;
  crystalFreeCount = 0;
  jingheSubmitData?: Payload<typeof Task, 102019>;
  isCrystalTask = false;

  recoveryTask?: TaskInfo;
  rcgiveuptimes = 0;
  recoverytimes = 0;
  ChuMoTask?: TaskInfo;
  ChuMotimes = 0;
  shenweiTaskData: { [taskId: number]: TaskInfo } = {};
  guozhanTaskList: TaskInfo[] = [];
  guozhanTaskNum = 0;

  setAllTaskInfo(msg: Payload<typeof Task, 102003>): void {
    this.dailyTaskDic = {};
    for (const entry of msg.otherTaskDataList)
      if (entry?.taskDataBean) this.dailyTaskDic[entry.taskType] = infoOf(entry.taskDataBean, entry.taskType);
    if (msg.mainTaskData) this.mainTaskUpate(msg.mainTaskData);
    else this.clearMain();
    this.sendNotif('tasks');
  }
  private clearMain(): void {
    this.currentMainTask = undefined;
    this.ingTaskid = undefined;
    this.markNpcs();
  }

  TaskProcessUpdate(msg: TaskBean | undefined): void {
    if (!msg) return;
    if (msg.taskId === -1) {
      this.clearMain();
      this.sendNotif('tasks');
      return;
    }
    if (!cm.task[msg.taskId]) return;
    const window = this.UIOpenDic[msg.taskId];
    if (msg.state === TaskState.Accepted && window) {
      delete this.UIOpenDic[msg.taskId];
      uim.show(window[0], new UIData(undefined, window[1]));
    }
    const info = infoOf(msg);
    // The hunt for another task goes on.
    if (info.state === TaskState.Finish && (this.ingTaskid?.id ?? info.id) === info.id) gd.arpgInst.findMonsterid = 0;
    if (info.type === TaskType.Main) {
      if (this.oldtaskid !== info.id) gd.arpgInst.findNPCid = 0;
      this.mainTaskUpate(msg);
    } else if (info.type > 100) {
      const known = this.dailyTaskDic[info.type];
      this.dailyTaskDic[info.type] = info;
      if (!known) {
        this.sendNotif('tasks');
        return;
      }
      if (known.state !== info.state) this.praise(info);
    } else if (this.dailyTaskDic[info.type]) {
      Object.assign(this.dailyTaskDic[info.type] as TaskInfo, info);
      if (info.type === TaskType.Shenwei && info.state === TaskState.Finish) gd.arpgInst.sendNotif('captureBarEnds');
    }
    this.sendNotif('task', info);
  }

  mainTaskUpate(msg: TaskBean): void {
    const old = this.currentMainTask;
    const info = infoOf(msg, TaskType.Main);
    const changed = old?.id !== info.id || old.state !== info.state;
    const task = Object.assign(old ?? info, info);
    this.currentMainTask = task;
    if (changed) gd.player.sendNotif('mainTask');
    this.setgoaltask();
    this.markNpcs();
    if (changed) this.praise(task);
    // What has no place is done by the player herself: if she had set out for something, it was for this.
    if (task.state === TaskState.Finish && !cm.goals[task.goalDataList[0]?.goalId ?? 0]?.mapId) this.stopAutoTask = false;
    if (this.oldtaskid === Number(cm.global[GlobalId.firstDaysTask]?.value) && task.id !== this.oldtaskid) this.sendNotif('firstDaysOver');
    if ((task.id === 14 || task.id === 26) && task.state === TaskState.Accepted) this.sendNotif('guide', task);
    this.ingTaskid = task;
    this.oldtaskid = task.id;
  }
  private praise({ id, state }: TaskInfo): void {
    const text = state === TaskState.Finish && cm.task[id]?.tips4;
    if (text) ncm.announce(5, text);
  }
  /** Of the NPCs in view only those that give the task or take it back carry its mark. */
  markNpcs(): void {
    const { id = 0, state } = this.currentMainTask ?? {};
    const row = cm.task[id];
    const finished = state === TaskState.Finish;
    for (const npc of Object.values(emIns.getAllNpc())) {
      const place = npc.npcObject.mapnpcid;
      const takesBack = finished && place === row?.tnpc;
      const gives = (finished || state === TaskState.Accepted) && place === row?.fnpc;
      npc.setTask(takesBack || gives ? takesBack : undefined);
    }
  }
  /** Finds the main task's first open goal and tells whether it is another one. */
  setgoaltask(): void {
    this.nowgoalid = -1;
    const task = this.currentMainTask;
    if (!task?.goalDataList.length || (task.state === TaskState.Finish && emIns.firstPlayer)) {
      this.sendNotif('taskWalksOn');
      return;
    }
    const goal = task.goalDataList.find(isOpen);
    if (!goal) return;
    this.nowgoalid = goal.goalId;
    if (this.oldgoalid === this.nowgoalid && this.oldtaskid === task.id) this.sendNotif('task', task);
    else {
      this.sendNotif('taskWalksOn');
      this.oldgoalid = this.nowgoalid;
    }
  }

  dailyTaskUpdate(msg: Payload<typeof Task, 102005>): void {
    const task = this.dailyTaskDic[msg.taskType];
    if (!task) return;
    task.state = msg.state;
    if (msg.state !== TaskState.Committed) this.sendNotif('task', task);
    else {
      delete this.dailyTaskDic[msg.taskType];
      this.sendNotif('tasks');
    }
  }
  /** A board's task also runs in the slot of its kind, where there is one. */
  private updateSlot(info: TaskInfo | undefined): void {
    if (!info || !this.dailyTaskDic[info.type]) return;
    this.dailyTaskDic[info.type] = info;
    this.sendNotif('task', info);
  }
  updateBossTaskInfo(msg: Payload<typeof Task, 102007>): void {
    this.bossTaskList = listOf(msg.taskList);
    this.leftAcceptCount = msg.leftAcceptCount;
    this.leftFreeCount = msg.leftFreeRefreshCount;
    this.sendNotif('demonTasks');
  }
  updateRecoveryTaskInfo(msg: Payload<typeof Task, 102014>): void {
    this.recoveryTask = msg.taskBean && infoOf(msg.taskBean, TaskType.Recovery);
    this.rcgiveuptimes = msg.giveUpCounts;
    this.recoverytimes = msg.leftAcceptCount;
    this.updateSlot(this.recoveryTask);
    this.sendNotif('demonTasks');
  }
  updateRecoverytimes(count: number): void {
    this.recoverytimes = count;
    this.sendNotif('demonTasks');
  }
  updateChuMoTaskInfo(msg: Payload<typeof Task, 102016>): void {
    this.ChuMoTask = msg.taskBean && infoOf(msg.taskBean, TaskType.ChuMo);
    this.ChuMotimes = msg.leftAcceptCount;
    this.updateSlot(this.ChuMoTask);
    this.sendNotif('demonTasks');
  }
  updateShenWeiTaskInfo(list: Payload<typeof Task, 102015>): void {
    const tasks = listOf(list, TaskType.Shenwei);
    this.shenweiTaskData = Object.fromEntries(tasks.map((task) => [task.id, task]));
    const running = tasks.findLast(({ state }) => state === TaskState.Accepted || state === TaskState.Finish);
    this.updateSlot(running ?? tasks.find(({ state }) => state !== TaskState.Committed && state !== TaskState.fangqi));
    this.sendNotif('mightTasks');
  }
  setCrystalTaskInfo(msg: Payload<typeof Task, 102019>): void {
    this.jingheSubmitData = msg;
    this.sendNotif('tasks');
  }
  updateCrystalTaskInfo(msg: Payload<typeof Task, 102020>): void {
    this.crystalTaskList = msg.crystalDataList;
    this.finishCount = msg.selfCount;
    this.guildFinishCount = msg.completeCount;
    this.crystalFreeCount = msg.refreshCount;
    this.sendNotif('crystalTasks');
  }
  updateGuozhanInfo(msg: Payload<typeof Task, 102026>): void {
    this.guozhanTaskList = listOf(msg.taskBean, TaskType.Guozhan);
    this.guozhanTaskNum = msg.doneTaskCnt;
    this.sendNotif('warTasks');
  }
  /** What the own camp asks for in the nation war. */
  get ownWarTasks(): TaskInfo[] {
    const camp = (emIns.firstPlayer as Player | null)?.playerObject.camp || gd.guozhan.zhengyinNum;
    return this.guozhanTaskList.filter(({ id }) => cm.task[id]?.taskgroupid === camp + 100);
  }

  /** The window of the running task's kind. */
  showpanel(): void {
    const panel = PANELS[this.ingTaskid?.type ?? 0];
    if (panel) uim.show(panel);
  }

  /** Walks to the task's NPC or to its first open goal; fighting begins there. */
  gotask(task = this.currentMainTask): void {
    if (!task || this.stopAutoTask) return;
    const place = this.run(task);
    if (!place || this.checkKill() || gd.map.gotoStagePoint(place.x, place.y, place.mapId)) return;
    // Nothing leads there: she stays, and looks for nobody.
    this.aim = undefined;
    gd.arpgInst.findNPCid = gd.arpgInst.findMonsterid = 0;
  }
  private run(task: TaskInfo): Place | undefined {
    this.ingTaskid = task;
    this.ingkill = false;
    this.hunt = undefined;
    this.aim = this.placeOf(task);
    if (this.aim) this.seek(this.aim);
    return this.aim;
  }
  private seek({ mapId, npc = 0, monster = 0 }: Place): void {
    gd.arpgInst.findNPCid = npc;
    gd.arpgInst.findMonsterid = monster;
    if (mapId === gd.map.curMapId) gd.arpgInst.seekLeader(monster);
  }
  private placeOf(task: TaskInfo): Place | undefined {
    const row = cm.task[task.id];
    if (task.state === TaskState.Accepted) {
      const goal = task.goalDataList.find(isOpen);
      const places = placesOf(cm.goals[goal?.goalId ?? 0]);
      return places.find(({ mapId }) => mapId === gd.map.curMapId) ?? places[0];
    }
    const npc = cm.mapnpc[(task.state === TaskState.Finish ? row?.tnpc : row?.fnpc) ?? 0];
    return npc && { mapId: npc.mapId, x: npc.x, y: npc.y, npc: npc.id };
  }
  /** The beasts that the running task asks for, 0 for none. */
  get quarry(): number {
    const task = this.ingTaskid ?? this.currentMainTask;
    return (task && this.placeOf(task)?.monster) || 0;
  }
  /** Leads to where the task is done, or gets what it has earned. */
  follow(task: TaskInfo): void {
    const accepted = task.state === TaskState.Accepted;
    if (accepted && cm.task[task.id]?.showboss && uim.has(UIType.taskBoss)) uim.show(UIType.taskBoss, new UIData(task));
    if (this.openWindow(task)) return;
    if (this.isElsewhere(task)) this.transForTask(task, false, this.h5TaskTouchbol);
    else if (accepted && task.id === COMBINED.task) useCombined();
    else if (task.type > DAILY && task.state === TaskState.Finish) {
      this.sendNotif('taskTapped');
      net.TaskModel.ins().claim(task.id, 1);
    } else this.transForTask(task, true);
  }
  /** What is next to do for it has no place, but a window: it opens, and the task's guide shows the way there. */
  openWindow(task: TaskInfo): boolean {
    const goal = task.state === TaskState.Accepted ? cm.goals[task.goalDataList.find(isOpen)?.goalId ?? 0] : undefined;
    if (!goal?.link || goal.mapId) return false;
    const [kind, uiType = 0, ...page] = splitNum(goal.link, '#');
    // Another window may lie over it, or it may show another page.
    if (kind === 1 && uim.getUI(uiType)?.visible) uim.show(uiType, new UIData(undefined, ...page));
    else Logic.checkLinkOpen2(goal.link);
    this.sendNotif('guide', task);
    return true;
  }
  /** What is next to do for it lies on another map. */
  isElsewhere(task: TaskInfo): boolean {
    const place = this.placeOf(task);
    return !!place && place.mapId !== gd.map.curMapId;
  }
  /** Teleports to the task's place, or walks there; with `asks` not without a question, which is the one about danger where some awaits her. */
  transForTask(task: TaskInfo, walk = false, asks = false): void {
    const begin = () => {
      this.stopAutoTask = false;
      this.isAutoGoTask = true;
    };
    const goes = () => {
      begin();
      this.gotask(task);
    };
    const fly = () => {
      begin();
      this.run(task);
      if (emIns.firstPlayer) emIns.firstPlayer.pathArr = null;
      const goal = task.state === TaskState.Accepted && task.goalDataList.find(isOpen);
      if (goal) net.TaskModel.ins().goTo(goal.goalId, 0, task.id);
      else net.TaskModel.ins().goTo(task.id, 1, 0);
    };
    const ask = () => {
      this.asksFor = task;
      askOnce(QuestionId.travelForTask, fly);
    };
    const place = this.placeOf(task);
    const sets = walk ? goes : fly;
    if (place) Logic.venture(place, sets, asks ? ask : sets);
    else sets();
  }
  /** The new map closes what is open, so the task's window waits for it. */
  transForJingHeTask(deliverId: number, window: number): void {
    this.stopAutoTask = false;
    this.isAutoGoTask = true;
    const { toMapId: mapId = 0, toX: x = 0, toY: y = 0 } = cm.deliver[deliverId] ?? {};
    this.setOutFor({ mapId, x, y, window });
    if (this.aim) net.DeliverModel.ins().travel(deliverId);
  }

  /** The player is on the way there, and to what waits for her. */
  setOutFor(place: Place): void {
    this.aim = place;
    const { firstPlayer } = emIns;
    if (firstPlayer && isNear(place, firstPlayer, BESIDE)) this.arrived();
  }
  /** The player has ended a way, or was brought somewhere: at the running task's place the work begins. */
  arrived(): void {
    if (this.asksFor && !this.isElsewhere(this.asksFor)) {
      this.asksFor = undefined;
      alertDlgManager.withdraw(QuestionId.travelForTask);
    }
    const { aim } = this;
    const player = emIns.firstPlayer;
    if (!player || aim?.mapId !== gd.map.curMapId || player.pathArr?.length) return;
    this.aim = undefined;
    if (!isNear(aim, player, BESIDE)) return;
    // A change of the map has forgotten what was sought.
    this.seek(aim);
    // A battle has its own ways, and ends where she hunted before.
    if (!gd.map.isInstance(aim.mapId)) this.hunt = aim.monster || aim.freely ? aim : undefined;
    if (aim.window) uim.show(aim.window);
    else if (aim.freely) gd.arpgInst.setAutoFight(1);
    else this.checkKill();
  }
  /** Back from a battle: on with the hunt that it broke off. */
  huntOn(): void {
    const { hunt } = this;
    if (hunt?.mapId !== gd.map.curMapId) return;
    this.aim = hunt;
    gd.map.gotoStagePoint(hunt.x, hunt.y);
    this.arrived();
  }
  /** The server has put the player on a cell. */
  checkChangePos(pos: { x: number; y: number; moveBack: number }): void {
    if (pos.moveBack !== 1)
      clock.after(100, () => {
        if (!emIns.firstPlayer) return;
        sceneEffectManager.addEntityEffect(emIns.firstPlayer, 451, -40, 130, 1);
        audioManager.playSound(10);
      });
    this.arrived();
    this.checkKill();
  }
  /** Starts fighting when the player stands where an open goal of the running task is reached. */
  private checkKill(): boolean {
    const player = emIns.firstPlayer;
    if (!player || !this.ingTaskid || !this.isAutoGoTask) return false;
    const here = (place: Place) => place.mapId === gd.map.curMapId && isNear(place, player, 1);
    if (!this.ingTaskid.goalDataList.some((goal) => isOpen(goal) && placesOf(cm.goals[goal.goalId]).some(here))) return false;
    gd.arpgInst.setAutoFight(1);
    this.ingkill = true;
    return true;
  }
}
