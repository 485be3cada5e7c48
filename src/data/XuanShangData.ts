// Bounties, where the leaders among the monsters are, and which of them the player has pinned.
import type { Payload } from '../net/module.ts';
import type { MapModule } from '../net/modules/map.ts';
import type { Xuanshang } from '../net/modules/xuanshang.ts';
import { DataBase } from './DataBase.ts';

type Reply<Id extends keyof (typeof Xuanshang)['replies']> = Payload<typeof Xuanshang, Id>;
type Bounty = NonNullable<Reply<108001>[number]>;
type Counts = NonNullable<Reply<108004>['countList'][number]>;
type Killed = NonNullable<Reply<108012>['countList'][number]>;
type Total = NonNullable<Reply<108007>[number]>;

const isThere = <T>(one: T | null | undefined): one is T => !!one;
const setOf = (ids: readonly number[]): Record<number, true | undefined> => Object.fromEntries(ids.map((id) => [id, true]));

export class XuanShangData extends DataBase<'xuanShang'> {
  /** Bounties by kind: which of their two monsters fell (1), and whether the reward was drawn. */
  allTypeData: { [type: number]: Bounty | undefined } = {};
  /** Kinds of leaders and dark halls that the player has put on top. */
  shoulingtoparr: readonly number[] = [];
  shoulingtopdic: Record<number, true | undefined> = {};
  andiantoparr: readonly number[] = [];
  andiantopdic: Record<number, true | undefined> = {};
  /** By kind of leader and map: how many there are, and how many of them live. */
  mapMonsterNum: { [type: number]: { [mapId: number]: Counts | undefined } | undefined } = {};
  /** When leaders are back, in server seconds, 0 while they live: by map and monster, and by monster on the player's map across servers. */
  mapMonsterTime: { [mapId: number]: { [monsterId: number]: number | undefined } | undefined } = {};
  mapMonster1Time: { [monsterId: number]: { reliveTime: number } | undefined } = {};
  /** Leaders of a kind on all maps. */
  allCsNumData: { [type: number]: Total | undefined } = {};
  /** Those that the player has killed, by kind. */
  typeNumData: { [type: number]: readonly Killed[] | undefined } = {};

  /** The first kind that is not done. */
  get minType(): number {
    return Math.min(...Object.values(this.allTypeData).flatMap((one) => (one && !one.hasDraw ? one.type : [])));
  }
  isXsAllComplete(): boolean {
    return Object.values(this.allTypeData).every((one) => one?.hasDraw);
  }
  /** A reward waits. */
  checkHint(): boolean {
    return Object.values(this.allTypeData).some((one) => one && !one.hasDraw && one.killInfoList.every((killed) => killed === 1));
  }

  setMapMonsterTimes(times: Payload<typeof MapModule, 67075>): void {
    this.mapMonster1Time = Object.fromEntries(times.flatMap((one) => (one ? [[one.monsterId, one]] : [])));
  }
  setBounties(bounties: Reply<108001>): void {
    this.allTypeData = Object.fromEntries(bounties.filter(isThere).map((one) => [one.type, one]));
    this.sendNotif('bounties');
  }
  setMapCounts({ type, countList }: Reply<108004>): void {
    this.mapMonsterNum[type] = Object.fromEntries(countList.filter(isThere).map((one) => [one.mapId, one]));
    this.sendNotif('leaderStates');
  }
  /** Of one kind: others may live on the same maps. */
  setReliveTimes(maps: Reply<108005>): void {
    for (const { mapId, bossInfo } of maps.filter(isThere)) {
      const times = Object.fromEntries(bossInfo.filter(isThere).map((one) => [one.monsterId, one.reliveTime]));
      this.mapMonsterTime[mapId] = { ...this.mapMonsterTime[mapId], ...times };
    }
  }
  setTotals(totals: Reply<108007>): void {
    for (const one of totals.filter(isThere)) this.allCsNumData[one.type] = one;
    this.sendNotif('leaderStates');
  }
  setshoulingtop({ sortTypeList, mapPlaySortTypeList }: Reply<108009>): void {
    this.shoulingtoparr = sortTypeList;
    this.shoulingtopdic = setOf(sortTypeList);
    this.andiantoparr = mapPlaySortTypeList;
    this.andiantopdic = setOf(mapPlaySortTypeList);
    this.sendNotif('pinnedKinds');
  }
  setKilled({ type, countList }: Reply<108012>): void {
    this.typeNumData[type] = countList.filter(isThere);
    this.sendNotif('leadersKilled');
  }
}
