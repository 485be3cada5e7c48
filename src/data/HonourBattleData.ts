// Battles of players: who fights, who leads, and the bars that run while a place is taken or held.
import { emIns, gd, uim } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Gamepvp } from '../net/modules/gamepvp.ts';
import type { Stronghold } from '../net/modules/stronghold.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { DataBase } from './DataBase.ts';

type Fighter = NonNullable<Payload<typeof Gamepvp, 126021>['duplicateInfoBean'][number]>;
type Ranked = NonNullable<Payload<typeof Stronghold, 144006>['playerInfoBeans'][number]>;
const RESULT = 753;

export class HonourBattleData extends DataBase<'honourbattle'> {
  wzzbFightInfo?: Payload<typeof Gamepvp, 126021>;
  /** By the decimal id of the player, and again by the hero's. */
  wzzbrolearr: { [id: string]: Fighter | undefined } = {};
  allTeamInfo?: Payload<typeof Gamepvp, 126027>;
  /** The ranking of the strongholds by the decimal id of the player, and the own place in it. */
  qzjdrolearr: { [id: string]: Ranked | undefined } = {};
  qzjdmayinfo?: Ranked;
  nowqzjdkillnum = 0;

  updateWzzbFightInfo(fight: Payload<typeof Gamepvp, 126021>): void {
    this.wzzbFightInfo = fight;
    if (emIns.firstPlayer) {
      this.wzzbrolearr = {};
      for (const one of fight.duplicateInfoBean) {
        if (!one) continue;
        this.wzzbrolearr[one.rid.toString()] = one;
        if (!one.heroId.isZero()) this.wzzbrolearr[one.heroId.toString()] = one;
      }
    }
    this.sendNotif(529);
  }
  updateAllTeamInfo(teams: Payload<typeof Gamepvp, 126027>): void {
    this.allTeamInfo = teams;
    this.sendNotif(535, teams.PvpTeamBean);
  }
  updateQzjdRankInfo({ playerInfoBeans, end }: Payload<typeof Stronghold, 144006>): void {
    this.qzjdrolearr = {};
    for (const one of playerInfoBeans) {
      if (!one) continue;
      this.qzjdrolearr[one.rid.toString()] = one;
      if (!one.rid.equals(gd.player.uid)) continue;
      this.qzjdmayinfo = one;
      this.nowqzjdkillnum = one.killCount;
    }
    if (end) uim.show(RESULT);
    this.sendNotif(547, end);
  }

  startAddProcess({ belong, targetProcess, process }: Payload<typeof Stronghold, 144010>): void {
    this.closeAddProcess();
    gd.arpgInst.sendNotif(692, {
      totalTime: targetProcess / 1000,
      limitTime: (targetProcess - process) / 1000,
      typeStr: belong ? '镇压中' : '占领中',
      callback: () => this.wbCallBack(),
      digType: 0,
    });
  }
  closeAddProcess(): void {
    gd.arpgInst.sendNotif(693);
  }
  /** The bar's time is up. */
  wbCallBack(): void {
    this.closeAddProcess();
  }
  updateAddProcessInSP(end: number): void {
    this.updateStopAddProcessInSP();
    const left = Math.ceil(end - DateUtil.serverNow() / 1000);
    gd.arpgInst.sendNotif(695, { totalTime: left, limitTime: left, typeStr: '', callback: () => this.wbCallBack(), digType: 0 });
  }
  updateStopAddProcessInSP(): void {
    gd.arpgInst.sendNotif(696);
  }
}
