// Data of what is worn and how it is improved.
import { gd, ncm } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import type { BagData } from './BagData.ts';
import { DataBase } from './DataBase.ts';
import type { GridData } from './items/GridData.ts';
import type { GoalInfo } from './TaskData.ts';
import { byIndex, type Seen } from './viewedRole.ts';

export class BaoshiData extends DataBase<'baoshi'> {}
const DEVOUR_PLACES = 36;
export class DevourData extends DataBase<'devourdata'> {
  /** What is put in to be devoured, by item id. */
  EatDevlist: Record<number, { itemId: number; count: number }> = {};
  /** A count of 0 takes it out again. */
  PutDevItem({ itemId = 0, count = 0 }: Pick<GridData, 'itemId' | 'count'>): void {
    if (!(itemId in this.EatDevlist) && Object.keys(this.EatDevlist).length >= DEVOUR_PLACES) {
      ncm.err('吞噬列表已满');
      return;
    }
    if (count) this.EatDevlist[itemId] = { itemId, count };
    else delete this.EatDevlist[itemId];
    this.sendNotif(974);
  }
}
export class EquipTaskData extends DataBase<'equiptask'> {
  nowTaskId = 0;
  /** `state` 1 locked, 2 running, 3 done. */
  taskdic: Record<number, { state: number; goalDataList: GoalInfo[] }> = {};
  /** Whether sacred-beast equipment of a slot may be worn: not before its tasks are done. */
  checkEquipClear(_slot: number): boolean {
    return false;
  }
}
export class HeroLongHuangData extends DataBase<'herolonghuang'> {}
export class InsureData extends DataBase<'insure'> {
  /** How often a piece is insured, by the decimal text of its instance: the player's and the hero's. */
  insureEquip: Record<string, number> = {};
  insureEquip2: Record<string, number> = {};
  /** Ask before a piece is insured, and before that is taken back. */
  tips = true;
  tips1 = true;
  isInsureEquip(lid: Long): boolean {
    const key = lid.toString();
    return key in this.insureEquip || key in this.insureEquip2;
  }
}
export class LianhunEquipData extends DataBase<'lianhunEq'> {}
export class LingbaoData extends DataBase<'lingbao'> {}
export class LongHuangData extends DataBase<'longhuang'> {}
export class MingWenData extends DataBase<'mingwen'> {
  /** What is chosen in the inscriptions' recycle window, by the decimal text of its instance. */
  recycleListArr: Record<string, BagData['MingwenList'][number]> = {};
  recycleIn({ lid }: Pick<GridData, 'lid'>): void {
    const chosen = gd.bag.MingwenList.find((one) => lid?.equals(one.lid));
    if (chosen) this.recycleListArr[chosen.lid.toString()] = chosen;
    this.sendNotif(476, true);
  }
  recycleOut({ lid }: Pick<GridData, 'lid'>): void {
    delete this.recycleListArr[String(lid)];
    this.sendNotif(476, true);
  }
  /** How many inscriptions a piece carries. */
  checkHaveMingWen(piece: Pick<GridData, 'mingWenListBean'>): number {
    return Object.values(piece.mingWenListBean ?? {}).filter((hole) => hole?.mingWenId).length;
  }
}
export class NiepanData extends DataBase<'niepan'> {
  /** Nirvana levels by slot: the player's and the hero's, and those of another player who is looked at. */
  NiePanDic: { [slot: number]: { level: number } | undefined } = {};
  heroNiePanDic: { [slot: number]: { level: number } | undefined } = {};
  otherNiePanDic: { [slot: number]: { level: number } | undefined } = {};
  otherHeroNiePanDic: { [slot: number]: { level: number } | undefined } = {};
  /** What amplifies them, by slot. */
  zengfuDic: { [slot: number]: number } = {};
  zengfuDicHero: { [slot: number]: number } = {};
  otherZengfuDic: { [slot: number]: number } = {};
  otherZengfuDicHero: { [slot: number]: number } = {};

  setOtherNiePanInfo(list: Seen['niePanInfoList'], side: number): void {
    this[side === 1 ? 'otherNiePanDic' : 'otherHeroNiePanDic'] = byIndex(list, 'subType');
  }
  getOtherZengfuInfo(list: Seen['niePanZengFuBeans'], side: number): void {
    const levels = Object.fromEntries(list.flatMap((one) => (one ? [[one.subType, one.level]] : [])));
    this[side === 1 ? 'otherZengfuDic' : 'otherZengfuDicHero'] = levels;
  }
}
export class RongLianData extends DataBase<'ronglian'> {}
export class ShenbaoData extends DataBase<'shenbao'> {}
export class ShenbingData extends DataBase<'shenbing'> {}
export class ShenXuanData extends DataBase<'shenxuan'> {}
export class ThorEquipData extends DataBase<'thor'> {}
export class TreasureData extends DataBase<'trea'> {
  /** Rows of `cm.treasure` by type: 1 the blood demon body, 2 the diamond body. */
  resureIdByType: { [type: number]: number } = {};
  heroresureIdByType: { [type: number]: number } = {};
}
export class ZhuxianPeishiEquipData extends DataBase<'zhuxainpeishi'> {}
