// The race on the fairy island: guilds hold its strongholds, where an NPC stands for each.
import { assign } from '../engine/assign.ts';
import { cm, emIns, gd, uim } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Fairyisland } from '../net/modules/fairyisland.ts';
import { Battlefield, type StrongholdRow } from '../tables/maps.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { Cell } from '../world/types.ts';
import { DataBase } from './DataBase.ts';

type Stronghold = NonNullable<Payload<typeof Fairyisland, 197004>[number]>;
/** Of a stronghold. */
const TAKEN = 2;
const [NOBODY, OWN, OTHERS] = [0xfcd123, 0x28ef01, 0xff0500];

export class XdRaceData extends DataBase<'xdRace'> {
  /** The strongholds by their row of `cm.xiandao`, state 2 is taken; and by their NPC. */
  XdRaceInfo: { [id: number]: Stronghold | undefined } = {};
  npcXdRaceInfo: { [mapNpcId: number]: Stronghold | undefined } = {};
  personScore = 0;
  hasReward: readonly number[] = [];
  unionInfos: Payload<typeof Fairyisland, 197001>['unionInfos'] = [];

  isXdNpc(mapNpcId: number): StrongholdRow | undefined {
    return Object.values(cm.xiandao).find((row) => row?.npcid === mapNpcId);
  }
  setXdRaceInfo(list: Payload<typeof Fairyisland, 197004>): void {
    for (const one of list) {
      if (!one) continue;
      this.XdRaceInfo[one.cfgId] = one;
      const { npcid } = cm.xiandao[one.cfgId] ?? {};
      if (npcid) this.npcXdRaceInfo[npcid] = one;
    }
    this.updateAllNpc();
    this.sendNotif('raceStrongholds');
    const taken = list.find((one) => one && !one.occupyTime.isZero());
    if (taken) uim.show(UIType.captureProgress, new UIData(taken));
    else uim.hide(UIType.captureProgress);
  }
  /** The stronghold in whose ring that cell lies, if the own guild holds it or the player is about to take it. */
  ringAt([x, y]: Cell): StrongholdRow | undefined {
    if (gd.map.config?.cls !== Battlefield.race) return undefined;
    return Object.values(cm.xiandao).find((row) => {
      const { state, unionId, occupyTime } = this.XdRaceInfo[row?.id ?? 0] ?? {};
      const isOwn = (state === TAKEN && !!unionId?.equals(gd.player.unionid)) || !(occupyTime?.isZero() ?? true);
      return !!row && isOwn && Math.max(Math.abs(row.posX - x), Math.abs(row.posY - y)) <= (row.round ?? 0);
    });
  }
  /** The next reward for points, and the last one that was claimed. */
  get steps() {
    const rows = cm.xiandaoreward[1] ?? {};
    const claimed = Math.max(0, ...this.hasReward);
    return { next: rows[claimed + 1], last: rows[claimed] };
  }
  get mayClaim(): boolean {
    const { next } = this.steps;
    return !!next && this.personScore >= next.param;
  }
  /** Name and ground of each say whose it is. */
  updateAllNpc(): void {
    for (const npc of Object.values(emIns.getAllNpc())) {
      const row = this.isXdNpc(npc.npcObject.mapnpcid);
      if (!row) continue;
      const { unionId, unionName } = this.npcXdRaceInfo[npc.npcObject.mapnpcid] ?? {};
      const owned = !!unionName && !!unionId && !unionId.isZero();
      const color = !owned ? NOBODY : gd.player.unionid.equals(unionId) ? OWN : OTHERS;
      npc._entityInfo?.removeEclipse();
      npc._entityInfo?.addEclipse(2 * (row.round ?? 1), color, 0.8);
      npc.updateGsName(owned ? `（${unionName}）` : '（无归属）', color);
    }
  }
  setPersonScore({ personScore, hasReward }: Payload<typeof Fairyisland, 197002>): void {
    assign(this as XdRaceData, { personScore, hasReward });
    this.sendNotif('raceScore');
  }
  updateUnionScore({ unionInfos, isEnd, rewardList }: Payload<typeof Fairyisland, 197001>): void {
    this.unionInfos = unionInfos;
    this.sendNotif('raceGuildScores');
    if (isEnd) uim.show(UIType.raceResult, new UIData(rewardList));
  }
}
