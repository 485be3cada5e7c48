// Data of what is worn and how it is improved.
import { DataBase } from './DataBase.ts';
import type { GoalInfo } from './TaskData.ts';

export class EquipTaskData extends DataBase<'equiptask'> {
  nowTaskId = 0;
  /** `state` 1 locked, 2 running, 3 done. */
  taskdic: Record<number, { state: number; goalDataList: GoalInfo[] }> = {};
  /** Whether sacred-beast equipment of a slot may be worn: not before its tasks are done. */
  checkEquipClear(_slot: number): boolean {
    return false;
  }
}
export class RongLianData extends DataBase<'ronglian'> {}
export class ShenbaoData extends DataBase<'shenbao'> {}
export class ShenbingData extends DataBase<'shenbing'> {}
export class ShenXuanData extends DataBase<'shenxuan'> {}
export class ZhuxianPeishiEquipData extends DataBase<'zhuxainpeishi'> {}
