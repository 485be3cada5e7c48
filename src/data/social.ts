// Data of everything that players do together or against each other.
import { net } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { Escort } from '../net/modules/escort.ts';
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
export class TianTiData extends DataBase<'tianti'> {
  /** The animation that looks for an opponent runs: no window opens or closes. */
  tweening = false;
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
export class WeeklyBossData extends DataBase<'weeklyBoss'> {
  /** The step of the weekly hunt; with `state` it is done, and the next one waits. */
  taskData: { cfgId: number; state: number } = { cfgId: 0, state: 0 };
  /** The wandering NPC who gives the next one. */
  randNpcData?: { mapNpcId: number; mapId: number; x: number; y: number } | undefined;

  /** Puts the wandering NPC of the weekly task onto the current map, or takes it off. */
  updateNpcView(): void {}
}
export class XdRaceData extends DataBase<'xdRace'> {
  /** The strongholds by their row of `cm.xiandao`; state 2 is taken. */
  XdRaceInfo: { [id: number]: { state: number; unionName: string } | undefined } = {};
}
export class YaBiaoData extends DataBase<'yabiao'> {
  /** The cart that the player escorts, and the cell where it was last seen. */
  lid?: Long | undefined;
  carGridX?: number | undefined;
  carGridY?: number | undefined;
  /** The beast-taming manual is active. */
  isYspActive = false;
  /** 1 on the own server, 2 across servers. */
  emsType = 0;
  /** Escorts done and allowed today, here and across servers. */
  emsNum = 0;
  emsMaxNum = 0;
  emsNumKf = 0;
  emsMaxNumKf = 0;

  updateEms({ type, count, maxCount }: Payload<typeof Escort, 105001>): void {
    Object.assign(this, type === 2 ? { emsNumKf: count, emsMaxNumKf: maxCount } : { emsNum: count, emsMaxNum: maxCount });
    this.sendNotif(616);
  }
  activateManual(active: boolean): void {
    this.isYspActive = active;
    this.sendNotif(683);
  }
}
