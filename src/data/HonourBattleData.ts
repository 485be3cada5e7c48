// Battles of players: who fights, who leads, and the bars that run while a place is taken or held.
import { cm, emIns, gd, ncm, uim } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Gamepvp } from '../net/modules/gamepvp.ts';
import type { Stronghold } from '../net/modules/stronghold.ts';
import { UIType } from '../ui/uiTypes.ts';
import { showResult } from '../ui/wayBack.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { splitNum } from '../utils/packed.ts';
import { DataBase } from './DataBase.ts';
import type { TeamMember } from './GroupData.ts';
import { present } from './present.ts';

const SEARCHING = 1;
export const DaKuafuType = { haidao: 1, wzzb: 2, qdjd: 3, qxzl: 4 } as const;
export type BattleAccount = Payload<typeof Gamepvp, 126018>;
export type BattleRank = NonNullable<Payload<typeof Gamepvp, 126025>['rankBean'][number]>;
type Fighter = NonNullable<Payload<typeof Gamepvp, 126021>['duplicateInfoBean'][number]>;
type Ranked = NonNullable<Payload<typeof Stronghold, 144006>['playerInfoBeans'][number]>;

export class HonourBattleData extends DataBase<'honourbattle'> {
  /** By type of battle: what is left for today and was won so far, and the ranking. */
  accounts: { [type: number]: BattleAccount | undefined } = {};
  ranks: { [type: number]: BattleRank[] | undefined } = {};
  /** The battle that goes on. */
  scoreInfo = { kills: 0, score: 0 };
  /** The battles are open. */
  isopen = false;
  /** Where the strongholds are, whose each is: a team, 0 for nobody. */
  strongholdarr: { lid: number; belong: number }[] = [];
  /** A blessing to be chosen. */
  myBuffPanelInfo?: Payload<typeof Gamepvp, 126038> | undefined;
  /** The blessing that was chosen. */
  blessing = 0;
  wzzbFightInfo?: Payload<typeof Gamepvp, 126021>;
  /** By the decimal id of the player, and again by the hero's. */
  wzzbrolearr: { [id: string]: Fighter | undefined } = {};
  allTeamInfo?: Payload<typeof Gamepvp, 126027>;
  /** The ranking of the strongholds by the decimal id of the player, and the own place in it. */
  qzjdrolearr: { [id: string]: Ranked | undefined } = {};
  qzjdmayinfo?: Ranked;
  nowqzjdkillnum = 0;
  /** What the battle for the strongholds has brought. */
  qzjdprizes: { itemId: number; count: number }[] = [];

  /** 1 while the player waits to be matched for the strongholds. */
  get qzjdmatchState(): number {
    return this.accounts[DaKuafuType.qdjd]?.matchState ?? 0;
  }
  get qzjdpanelinfo(): Payload<typeof Stronghold, 144008> | undefined {
    return this.accounts[DaKuafuType.qdjd] as Payload<typeof Stronghold, 144008> | undefined;
  }
  get wzzbCountInfo(): BattleAccount | undefined {
    return this.accounts[DaKuafuType.wzzb];
  }
  get wzzbRankInfo(): { rankBean: BattleRank[] } {
    return { rankBean: this.ranks[DaKuafuType.wzzb] ?? [] };
  }
  /** The party with which the player fights. */
  get teamInfo(): TeamMember[] {
    return Object.values(gd.group.teamMember);
  }
  updateMatchState({ type, state }: Payload<typeof Gamepvp, 126002>): void {
    const account = this.accounts[type];
    if (account) account.matchState = state;
    if (state === SEARCHING && !uim.getUI(UIType.sharedServers)) ncm.err('正在寻找对手');
    this.sendNotif('battleState');
  }
  updateAccount(type: number, account: BattleAccount): void {
    this.accounts[type] = account;
    this.sendNotif('battleState');
  }
  updateRanks(type: number, ranks: readonly (BattleRank | undefined)[]): void {
    this.ranks[type] = present(ranks);
    this.sendNotif('battleState');
  }
  updateScoreInfo(score: Payload<typeof Gamepvp, 126008>): void {
    this.scoreInfo = score;
    this.sendNotif('battleScore');
  }
  resultRank(result: Payload<typeof Gamepvp, 126009>): void {
    showResult(UIType.islandRanks, result);
    this.updateRanks(DaKuafuType.haidao, result.rankBean);
  }
  updateAllStrongHoldInfo(sites: Payload<typeof Stronghold, 144001>): void {
    this.strongholdarr = present(sites);
    this.sendNotif('battleScore');
  }
  /** Blessings are offered; one was chosen. */
  updateAllBuffPanelInfo(offer: Payload<typeof Gamepvp, 126038>): void {
    this.myBuffPanelInfo = offer;
    uim.show(UIType.battleBlessing);
  }
  /** The skill that the blessing lends until the battle is left, 0 for none. */
  get randomSkill(): number {
    return splitNum(cm.buffchoose[this.blessing]?.skillId, '#')[0] ?? 0;
  }
  forgetBlessing(): void {
    if (!this.blessing) return;
    delete gd.skill.skillCDs[this.randomSkill];
    this.blessing = 0;
    this.sendNotif('blessingGone');
  }
  setrandombuff(buffId: number): void {
    this.myBuffPanelInfo = undefined;
    this.blessing = buffId;
    this.sendNotif('blessingChosen', buffId);
  }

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
    this.sendNotif('battleTeam');
  }
  updateAllTeamInfo(teams: Payload<typeof Gamepvp, 126027>): void {
    this.allTeamInfo = teams;
    this.sendNotif('battleTeams', teams.PvpTeamBean);
  }
  updateQzjdRankInfo({ playerInfoBeans, end, itemBean }: Payload<typeof Stronghold, 144006>): void {
    this.qzjdrolearr = {};
    this.qzjdprizes = present(itemBean);
    for (const one of playerInfoBeans) {
      if (!one) continue;
      this.qzjdrolearr[one.rid.toString()] = one;
      if (!one.rid.equals(gd.player.uid)) continue;
      this.qzjdmayinfo = one;
      this.nowqzjdkillnum = one.killCount;
    }
    if (end) uim.show(UIType.strongholdResult);
    this.sendNotif('battleRanking', end);
  }

  startAddProcess({ belong, targetProcess, process }: Payload<typeof Stronghold, 144010>): void {
    this.closeAddProcess();
    gd.arpgInst.sendNotif('captureBar', {
      totalTime: targetProcess / 1000,
      limitTime: (targetProcess - process) / 1000,
      typeStr: belong ? '镇压中' : '占领中',
      callback: () => this.wbCallBack(),
      digType: 0,
    });
  }
  closeAddProcess(): void {
    gd.arpgInst.sendNotif('captureBarEnds');
  }
  /** The bar's time is up. */
  wbCallBack(): void {
    this.closeAddProcess();
  }
  updateAddProcessInSP(end: number): void {
    this.updateStopAddProcessInSP();
    const left = Math.ceil(end - DateUtil.serverNow() / 1000);
    gd.arpgInst.sendNotif('holdBar', { totalTime: left, limitTime: left, typeStr: '', callback: () => this.wbCallBack(), digType: 0 });
  }
  updateStopAddProcessInSP(): void {
    gd.arpgInst.sendNotif('holdBarEnds');
  }
}
