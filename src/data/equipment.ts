// Data of what is worn and how it is improved.
import { DataBase } from './DataBase.ts';
import { reachedBy } from './numberedParts.ts';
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
const DRAGON_PARTS = ['角', '睛', '牙', '须', '鳞', '爪', '筋', '骨', '心', '珠'];
/** Dragon-emperor equipment, the hero's and the player's. */
export class HeroLongHuangData extends DataBase<'herolonghuang' | 'longhuang'> {
  longHuangIndexInfo: { index: number; level: number }[] = [];

  getPosName(part: number): string {
    return DRAGON_PARTS[part - 1] ? `龙${DRAGON_PARTS[part - 1]}` : '';
  }
  getSuitNum(): number {
    return this.longHuangIndexInfo.length;
  }
  /** The level that so many parts have reached. */
  getSuitLevel(count: number): number {
    return reachedBy(
      this.longHuangIndexInfo.map(({ level }) => level),
      count,
    );
  }
  checkSuitIsAct(part: number, level: number): boolean {
    return this.longHuangIndexInfo.some((one) => one.index === part && one.level >= level);
  }
}
export class LongHuangData extends HeroLongHuangData {}
export class RongLianData extends DataBase<'ronglian'> {}
export class ShenbaoData extends DataBase<'shenbao'> {}
export class ShenbingData extends DataBase<'shenbing'> {}
export class ShenXuanData extends DataBase<'shenxuan'> {}
export class ThorEquipData extends DataBase<'thor'> {}
export class ZhuxianPeishiEquipData extends DataBase<'zhuxainpeishi'> {}
