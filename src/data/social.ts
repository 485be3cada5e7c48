// Data of everything that players do together or against each other.
import { net } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { Anchor } from '../net/modules/anchor.ts';
import { DataBase } from './DataBase.ts';

type Acquaintance = { uid: Long };
export class AsuramData extends DataBase<'asuram'> {
  /** Who asks to join the faction. */
  asuramApplyList: Acquaintance[] = [];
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
/** The battles' tab of the window that several servers share, and the strongholds, which have no button there. */
export const DaKuafuyrzc = 1;
export const DaKuaqzjd = 2;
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
  leftCountList: Payload<typeof Anchor, 208003>['leftCountList'] = [];
  rewardHistoryList: Payload<typeof Anchor, 208003>['rewardHistoryList'] = [];
  /** The player hosts a live stream. */
  isAnchor = false;
  tips = true;

  setLiveAssistInfo(msg: Payload<typeof Anchor, 208003>): void {
    this.leftCountList = msg.leftCountList;
    this.rewardHistoryList = msg.rewardHistoryList;
    this.sendNotif(1013);
  }
}
