// Data of everything that players do together or against each other.
import { net } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import { DataBase } from './DataBase.ts';

type Acquaintance = { uid: Long };
export class AsuramData extends DataBase<'asuram'> {
  /** Who asks to join the faction. */
  asuramApplyList: Acquaintance[] = [];
}
export class EmailData extends DataBase<'email'> {}
export class FriendData extends DataBase<'friend'> {
  friendList: Acquaintance[] = [];
  /** Recent contacts, blacklist, enemies, and who asks to be a friend. */
  zuijinList: Acquaintance[] = [];
  hmdList: Acquaintance[] = [];
  choudiList: Acquaintance[] = [];
  applyList: Acquaintance[] = [];

  isInHeiMingDan(uid: Long): boolean {
    return this.hmdList.some((one) => one.uid.equals(uid));
  }
  isInChouDi(uid: Long): boolean {
    return this.choudiList.some((one) => one.uid.equals(uid));
  }
}
export class GuozhanData extends DataBase<'guozhan'> {
  /** Which camp owns the monster that everybody fights for. */
  curMonsterOwnInfo?: { lid: Long; ownerCamp: number } | undefined;
  /** Monsters that were called onto the map, and their cells. */
  CallMonsterInfo: readonly { monsterId: number; x: number; y: number }[] = [];
}
export class InstanceData extends DataBase<'inst'> {
  /** How often the items with a limit were used. */
  itemUseMark: Record<number, number> = {};
  /** The player's part in the castle siege. */
  voskScore?: { personScore: number; hasReward: boolean };
  /** 2: nothing may interrupt the player. */
  operateBool = 0;

  /** Asks to be let onto a map. */
  sendReqEnterArpgMapMessaged(mapId: number): void {
    net.MapModel.ins().send31(mapId);
  }
}
export class KuafuData extends DataBase<'kuafu'> {
  /** Pages of its window. */
  static readonly Kuafuzz = 1;
  static readonly bossSky = 2;
  bossList: readonly unknown[] = [];
  /** The player is on a map that several servers share. */
  iskuafu = false;
  loginState = false;
}
export class LiveAssistData extends DataBase<'liveassist'> {
  leftCountList: unknown[] = [];
  rewardHistoryList: unknown[] = [];
  /** The player hosts a live stream. */
  isAnchor = false;
  tips = true;

  setLiveAssistInfo(msg: { leftCountList: unknown[]; rewardHistoryList: unknown[] }): void {
    this.leftCountList = msg.leftCountList;
    this.rewardHistoryList = msg.rewardHistoryList;
    this.sendNotif(1013);
  }
}
export class NestData extends DataBase<'nest'> {
  /** Rewards of lairs taken today. */
  rewardinfo = 0;
}
export class UnionData extends DataBase<'union'> {
  /** How often the player has helped today, by kind of play. */
  renownList: { [assistType: number]: number } = {};
  haveUnion = false;
  /** The guild's quiz runs; the player has closed its window, and on which map. */
  openDati = false;
  closeDaTiPanel = false;
  closeDaTiPanelMap = 0;
  /** The player has closed the notice of the next event. */
  closeActivityAvce = false;
  /** When the castle war begins, in server seconds; 0 for none. */
  voskStartTime = 0;
  /** The guild's own boss, which has its life from the guild. */
  checkIsUnionLzBoss(_monsterId: number): boolean {
    return false;
  }
  getUnionBossTrueHp(maxHp: number): number {
    return maxHp;
  }
  unionRedPackList: { isGet: boolean; isNull: boolean }[] = [];
  /** By the decimal text of a guild's id. */
  unionWarList: { [unionId: string]: object } = {};
  unionAllianceList: { [unionId: string]: object } = {};
}
