// Bosses of all plays: where they are, whether they live, and how often the player can still win what they drop.
import { assign } from '../engine/assign.ts';
import { cm, gd, uim } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Bossdrop } from '../net/modules/bossdrop.ts';
import type { Duplicate } from '../net/modules/duplicate.ts';
import type { Holyland } from '../net/modules/holyland.ts';
import type { Play } from '../net/modules/play.ts';
import type { Tianguan } from '../net/modules/tianguan.ts';
import type { MapPlayRow } from '../tables/maps.ts';
import { GlobalId } from '../tables/names/global.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { splitNum } from '../utils/packed.ts';
import { leadsToBoss, reliveSeconds } from '../utils/rules/bosses.ts';
import { DataBase } from './DataBase.ts';

type Told = NonNullable<Payload<typeof Play, 73010>['bossList'][number]>;
/** The boss of a map. `dieState` 1 is dead; `surplusNum` rewards are left to the player, on all maps of its kind together. */
export type BossEntry = Pick<Told, 'surplusNum'> & Partial<Told> & { mapcfg: MapPlayRow; dieState: number };
type Drops = NonNullable<Payload<typeof Bossdrop, 30003>[number]>;
type Floors = Payload<typeof Duplicate, 71063>['gMTreasureItemBeans'];
type HolyPlace = Payload<typeof Holyland, 164006>;

/** The prompt that a boss is back opens on ordinary maps only, and for no boss of these kinds of maps. */
const ORDINARY = 1;
const SILENT = [3, 15];
const DARK_HALL = 35;

const byGroup = (all: Payload<typeof Bossdrop, 30003>) => Object.fromEntries(all.flatMap((one) => (one ? [[one.group, one]] : [])));

export class BossData extends DataBase<'boss'> {
  /** A kind of entry in the lists of plays: a play on a map. */
  static readonly Play_Arpg = 1;
  /** Kinds of maps that never prompt. */
  static readonly popMPTypeArr: readonly number[] = [];

  /** Whether the bar of activity buttons is open, and was before an instance hid it. */
  actBtnState = true;
  oldActBtnState = true;

  /** Of the field, by their map; by kind of map in the order of the server. */
  arpgBossInfoDic: { [mapId: number]: BossEntry | undefined } = {};
  arpgBossListDic: { [mapType: number]: readonly number[] | undefined } = {};
  /** When a boss is back, and when the next reward of a kind of maps comes, in server seconds; 0 when nothing is waited for. */
  arpgBossTimeDic: { [mapId: number]: number | undefined } = {};
  arpgMapTimeDic: { [mapType: number]: number | undefined } = {};
  /** 1: the player is told when this boss is back. */
  arpgBossSetDic: { [mapId: number]: number | undefined } = {};
  /** Rewards left and allowed, by kind of map. */
  arpgMapInfo: { [mapType: number]: { curNum: number; maxNum?: number } | undefined } = {};
  /** The prompt that a boss is back: whether it may show, and for which kind of map and which map it does. */
  isbossRemin = true;
  mapPlayType = 0;
  mapPlayId = 0;

  /** What is left for today: of instances, of material bosses by their row, and of the trials' passes. */
  dupCountData: { [duplicateId: number]: number | undefined } = {};
  brevodupNum = 0;
  materialbossdic: { [id: number]: { count: number } | undefined } = {};
  tianGuanData?: Payload<typeof Tianguan, 174001>;
  /** Challenges of the golden altar and of the world's garden: left, and bought today. */
  goldBossNum = 0;
  goldBossDayNum = 0;
  worldGardenBossNum = 0;
  worldGardenBossDayNum = 0;
  /** By group of monsters: drops won today, and those granted beyond the cap. */
  bossDropCount: { [group: number]: Drops | undefined } = {};
  bossDropAddCount: { [group: number]: Drops | undefined } = {};

  /** Of the magic tower: floors by kind, how many were cleared, whether entering asks first, and the floor with a welfare, 0 for none. */
  gmTreasure: { [type: number]: Floors | undefined } = {};
  gmTreasureGuan = 0;
  gmTreasureTips = true;
  gmTreasureFuli = 0;
  /** The holy places by their instance. */
  holyLandList: { [duplicateId: number]: HolyPlace | undefined } = {};

  // Bosses on maps

  updateARPGBoss({ mapType, curNum, maxNum, recoverTime, bossList }: Payload<typeof Play, 73010>): void {
    const maps: number[] = [];
    for (const one of bossList) {
      const mapcfg = one && cm.mapPlay[one.mapId];
      if (!mapcfg) continue;
      maps.push(one.mapId);
      this.arpgBossInfoDic[one.mapId] = { ...one, mapcfg, dieState: one.reliveTime ? 1 : 0 };
      this.arpgBossTimeDic[one.mapId] = one.reliveTime;
      this.arpgBossSetDic[one.mapId] = one.remind;
    }
    this.arpgBossListDic[mapType] = maps;
    this.arpgMapInfo[mapType] = { curNum, maxNum };
    this.arpgMapTimeDic[mapType] = recoverTime;
    this.sendNotif('playBosses', mapType);
  }
  /** Another number of rewards is left. */
  updateCount({ mapType, curNum, maxNum, recoverTime, leftEnterBuyCount }: Payload<typeof Play, 73021>): void {
    this.arpgMapInfo[mapType] = { curNum, maxNum };
    this.arpgMapTimeDic[mapType] = recoverTime;
    for (const entry of this.getBossListByType1(mapType)) assign(entry, { surplusNum: curNum, leftEnterBuyCount });
    this.sendNotif('playBoss', mapType);
  }
  setArpgBossSetInfo({ mapId, remind }: Payload<typeof Play, 73015>): void {
    this.arpgBossSetDic[mapId] = remind;
    this.changed(mapId);
  }
  /** The bosses of a kind of maps; none before their list is there. */
  getBossListByType1(mapType: number, _kind: number = BossData.Play_Arpg): BossEntry[] {
    return (this.arpgBossListDic[mapType] ?? []).flatMap((mapId) => this.arpgBossInfoDic[mapId] ?? []);
  }
  updateBossHp({ mapId, hp, totalHp }: Payload<typeof Play, 73025>): void {
    const entry = this.arpgBossInfoDic[mapId];
    if (entry) assign(entry, { hp, hpTotal: totalHp, dieState: hp.toNumber() > 0 ? 0 : 1 });
    this.sendNotif('bossLife', mapId);
  }
  getmonsterHp(monsterId: number): number | undefined {
    return Object.values(this.arpgBossInfoDic)
      .find((entry) => entry?.mapcfg.monsterId === monsterId)
      ?.hp?.toNumber();
  }
  died(mapId: number): void {
    const entry = this.arpgBossInfoDic[mapId];
    const away = reliveSeconds(entry?.mapcfg.monsterId ?? 0);
    this.arpgBossTimeDic[mapId] = away && Math.ceil(DateUtil.serverNow() / 1000 + away);
    if (entry) entry.dieState = 1;
    if (this.mapPlayId === mapId) uim.hide(UIType.bossPrompt);
    this.changed(mapId);
  }
  revived(mapId: number): void {
    const entry = this.arpgBossInfoDic[mapId];
    if (!entry) return;
    assign(entry, { dieState: 0, hp: entry.hpTotal, ownerName: '' });
    this.arpgBossTimeDic[mapId] = 0;
    this.changed(mapId);
    if (this.mayPrompt(entry)) uim.show(UIType.bossPrompt, new UIData(mapId, BossData.Play_Arpg));
  }
  private changed(mapId: number): void {
    const mapType = this.arpgBossInfoDic[mapId]?.mapcfg.mapType;
    if (mapType !== undefined) this.sendNotif('playBoss', mapType);
  }
  private mayPrompt({ mapcfg: { id, mapType }, surplusNum }: BossEntry): boolean {
    const { mainUIState } = gd.player;
    const undisturbed = (mainUIState === 0 && gd.inst.operateBool !== 2) || mainUIState === 3;
    const silent = BossData.popMPTypeArr.includes(mapType) || SILENT.includes(mapType) || (mapType === DARK_HALL && surplusNum < 1);
    return (
      gd.map.config?.cls === ORDINARY &&
      undisturbed &&
      !silent &&
      this.checkCanShowDialog(id) &&
      this.isbossRemin &&
      leadsToBoss(mapType, id)
    );
  }
  /** The player wants to hear of this one. */
  checkCanShowDialog(mapId: number): boolean {
    return this.arpgBossSetDic[mapId] === 1;
  }

  // What they drop

  setAllBossDropCount(all: Payload<typeof Bossdrop, 30003>): void {
    this.bossDropCount = byGroup(all);
    this.sendNotif('dropsAdded');
  }
  updateBossDropCount(one: Drops): void {
    this.bossDropCount[one.group] = one;
    this.sendNotif('dropsAdded');
  }
  setAllBossAddDropCount(all: Payload<typeof Bossdrop, 30005>): void {
    this.bossDropAddCount = byGroup(all);
    this.sendNotif('dropsAdded');
  }
  updateAllBossAddDropCount(one: Drops): void {
    this.bossDropAddCount[one.group] = one;
    this.sendNotif('dropsAdded');
  }
  /** How often a day the player can win what such a monster drops. */
  getBossMaxCountById(monsterId: number): number {
    const [group = 0, most = 0] = splitNum(cm.getMonsterConfig(monsterId)?.group, '#');
    return group ? most + (this.bossDropAddCount[group]?.count ?? 0) : 0;
  }
  getBossDropCount(monsterId: number): number | undefined {
    const [group] = splitNum(cm.getMonsterConfig(monsterId)?.group, '#');
    return group ? Math.min(this.bossDropCount[group]?.count ?? 0, this.getBossMaxCountById(monsterId)) : undefined;
  }
  getLeftCount(monsterId: number): number {
    return this.getBossMaxCountById(monsterId) - (this.getBossDropCount(monsterId) ?? 0);
  }
  /** Drops left of the place that a row of `cm.bossTiaoZhan` describes. */
  getYsValleyCount(id: number): number {
    return this.getLeftCount(splitNum(cm.bossTiaoZhan[id]?.showid, '#')[0] ?? 0);
  }
  getBXWDCount(): number {
    const bosses = String(cm.global[GlobalId.hallBosses]?.value ?? '').split('|');
    return bosses.reduce((sum, entry) => sum + this.getLeftCount(splitNum(entry.split('&')[1], '#')[0] ?? 0), 0);
  }

  // Instances

  setDuplicateCounts(all: Payload<typeof Duplicate, 71006>): void {
    for (const one of all) if (one) this.dupCountData[one.duplicateId] = one.count;
    this.sendNotif('instanceEntries');
  }
  updateDuplicateCount({ duplicateId, count }: Payload<typeof Duplicate, 71005>): void {
    this.dupCountData[duplicateId] = count;
    gd.angler.checkShenbinDupcateNumHint();
    this.sendNotif('instanceEntry');
  }
  setGmTreasure({ type, gMTreasureItemBeans: floors }: Payload<typeof Duplicate, 71063>): void {
    this.gmTreasure[type] = floors;
    this.gmTreasureGuan = floors.filter((floor) => floor?.state === 1).length;
    this.sendNotif('towerPrizes');
  }
  setGmTreasureFuli(floor: number): void {
    this.gmTreasureFuli = floor;
    this.sendNotif('welfareFloor');
  }
  setTianGuanData(stage: Payload<typeof Tianguan, 174001>): void {
    this.tianGuanData = stage;
    this.sendNotif('towerPrizes');
  }
  /** What the boss of a stage has left. */
  dealTianGuanBossDrop(won: Payload<typeof Tianguan, 174004>): void {
    uim.show(UIType.trialResult, new UIData(won));
  }
  setHolyLandInfo(places: Payload<typeof Holyland, 164001>): void {
    this.holyLandList = Object.fromEntries(places.flatMap((one) => (one ? [[one.duplicateId, one]] : [])));
    this.sendNotif('holyPlaces');
  }
  /** What the holy places have left. */
  get rewardCount(): number {
    return Object.values(this.holyLandList).reduce((sum, place) => sum + (place?.count ?? 0), 0);
  }
  updateHolyLandList(place: HolyPlace): void {
    if (this.holyLandList[place.duplicateId]) this.holyLandList[place.duplicateId] = place;
    this.sendNotif('holyPlaces', place);
  }
}
