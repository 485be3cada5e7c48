// The four sacred beasts: the tasks that open their equipment, how far its slots are strengthened, and their souls.
import { cm, gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { BeastTasks } from '../net/modules/beastTasks.ts';
import type { ShenxuanEquip } from '../net/modules/shenxuanEquip.ts';
import type { BeastSlotRow, BeastSoulRow } from '../tables/divine.ts';
import { GlobalId } from '../tables/names/global.ts';
import { byRole } from '../utils/byRole.ts';
import { Logic } from '../utils/Logic.ts';
import { pairs } from '../utils/packed.ts';
import { DataBase } from './DataBase.ts';
import type { GoalInfo } from './TaskData.ts';

export const BEASTS = [1, 2, 3, 4] as const;
/** Slots of a beast: ten in a family of its own, and one that opens later. */
export const beastFamily = (beast: number): number => 6 + beast;
export const extremeSlot = (beast: number): number => 140 + beast;
const beastOf = (slot: number): number => (slot <= 144 ? slot - 140 : Math.ceil((slot - 170) / 10));

const opened = (row: GlobalId, beast: number): boolean => Logic.checkCondition(cm.global[row]?.value.split('#')[beast - 1]);
export const extremeIsOpen = (beast: number): boolean => opened(GlobalId.beastBestSlot, beast);
export const strengtheningIsOpen = (beast: number): boolean => opened(GlobalId.beastStrengthening, beast);

type BeastTask = { state: number; goalDataList: readonly GoalInfo[] };
export class EquipTaskData extends DataBase<'equiptask'> {
  static readonly RUNNING = 2;
  static readonly DONE = 3;
  nowTaskId = 0;
  /** `state` 1 not yet begun, 2 running, 3 done. */
  taskdic: Record<number, BeastTask | undefined> = {};

  setTasks({ nowTaskId, taskList }: Payload<typeof BeastTasks, 240001>): void {
    this.nowTaskId = nowTaskId;
    this.taskdic = {};
    for (const task of taskList)
      if (task) this.taskdic[task.taskId] = { state: task.state, goalDataList: task.goalDataList.flatMap((goal) => goal ?? []) };
    this.sendNotif('beastTasks');
  }
  private statesOf(beast: number): number[] {
    return Object.values(cm.shenxuantask).flatMap((row) => (row?.type === beast ? (this.taskdic[row.id]?.state ?? 1) : []));
  }
  checkEquiptaskClear(beast: number): boolean {
    return this.statesOf(beast).every((state) => state === EquipTaskData.DONE);
  }
  /** Its tasks have begun: the beast before it is done. */
  checkOneTypeOpen(beast: number): boolean {
    const states = this.statesOf(beast);
    return !states.length || states.some((state) => state >= EquipTaskData.RUNNING);
  }
  /** Whether sacred-beast equipment of a slot may be worn: not before the tasks of its beast are done. */
  checkEquipClear(slot: number): boolean {
    return this.checkEquiptaskClear(beastOf(slot));
  }
}

type Told<Id extends keyof (typeof ShenxuanEquip)['replies']> = Payload<typeof ShenxuanEquip, Id>;
type Slots = { [beast: number]: { [slot: number]: { subType: number; level: number } } };
export class ShenXuanData extends DataBase<'shenxuan'> {
  /** Souls by role. */
  shenxuanZfInfo: { [role: number]: Told<169011> } = {};
  /** Strengthened slots; a level belongs to the slot, whatever lies in it. */
  shenxuanQHDic: Slots = {};
  heroshenxuanQHDicDic: Slots = {};
  shenxuanJfInfo: Told<169007> = { level: 0, fightPower: 0 };

  setShenxuanJfInfo(info: Told<169007>): void {
    this.shenxuanJfInfo = info;
  }
  getShenxuanJfInfo(): Told<169007> {
    return this.shenxuanJfInfo;
  }
  updateShenxuanJfInfo(info: Told<169009>): void {
    this.shenxuanJfInfo = info;
    this.sendNotif('beastReleased');
  }
  checkShenxuanJfUp(): boolean {
    const next = cm.shenxuanjiefang[this.shenxuanJfInfo.level + 1];
    return Logic.checkCondition(cm.shenxuanjiefang[1]?.condition) && !!next && Logic.checkCostItems(next.cost);
  }

  setShenxuanZfInfo(souls: Told<169011>): void {
    this.shenxuanZfInfo[souls.type] = souls;
    this.sendNotif('beastAmplified');
  }
  getShenxuanZfInfo(role: number, beast: number): { group: number; level: number } {
    return this.shenxuanZfInfo[role]?.increaseBeans.find((soul) => soul?.group === beast) ?? { group: beast, level: 0 };
  }

  private slotsOf(role: number): Slots {
    return byRole(role, this.shenxuanQHDic, this.heroshenxuanQHDicDic);
  }
  private keep(role: number, beast: number, slot: { subType: number; level: number } | undefined): void {
    if (slot) this.slotsOf(role)[beast] = { ...this.slotsOf(role)[beast], [slot.subType]: slot };
  }
  /** Here beasts are counted from 0. */
  setShenxuanQHInfo({ roleType, HolyBeastStrengthenBean: beasts }: Told<169012>): void {
    for (const beast of beasts) for (const slot of beast?.list ?? []) this.keep(roleType, (beast?.type ?? 0) + 1, slot);
    this.sendNotif('beastStrengthened');
  }
  updateShenxuanQHInfo({ roleType, group, holyBeastBean }: Told<169014>): void {
    this.keep(roleType, group, holyBeastBean);
    this.sendNotif('beastStrengthened');
  }
  levelOf(beast: number, slot: number, role: number): number {
    return this.slotsOf(role)[beast]?.[slot]?.level ?? 0;
  }
  /** What a slot has now and what it gets next. */
  stepOf(beast: number, slot: number, role: number): { now: BeastSlotRow | undefined; next: BeastSlotRow | undefined } {
    const level = this.levelOf(beast, slot, role);
    const rows = cm.shenxuanstrengthen[beast]?.[slot];
    return { now: rows?.[level], next: rows?.[level + 1] };
  }
  /** Whether a slot can be strengthened now. */
  checkSXPosHint(beast: number, slot: number, role = 1): boolean {
    const { next } = this.stepOf(beast, slot, role);
    const [cost] = pairs(next?.cost);
    if (!next || !cost || !Logic.checkCondition(byRole(role, next.condition, next.condition2))) return false;
    return gd.bag.getCount(cost[0], { merge: true }) >= cost[1];
  }
}

/** What a level of a soul asks of a role. */
export const soulAsks = (row: BeastSoulRow | undefined, role: number) => ({
  condition: byRole(role, row?.condition, row?.condition1),
  cost: byRole(role, row?.cost, row?.cost1),
});
/** The names of the beasts whose equipment can be shown by now. */
export const openBeasts = (): { data: string; beast: number }[] =>
  (cm.global[GlobalId.beastNames]?.value ?? '')
    .split('#')
    .flatMap((data, beast) => (beast && gd.equiptask.checkOneTypeOpen(beast) ? [{ data, beast }] : []));
