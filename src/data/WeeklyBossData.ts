// The weekly hunt: its step, the wandering NPC who knows the beast, and the team that goes there.
import { emIns, gameSceneManager, gd, net, uim } from '../globals.ts';
import { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { Weektask } from '../net/modules/weektask.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { DirectionType } from '../world/Direction.ts';
import { DataBase } from './DataBase.ts';

const WANDERER = 300025;
/** Beyond the places of the map's own NPCs. */
const PLACES = 1_000_000;

export type HuntTeam = Payload<typeof Weektask, 190006>;
/** Joins a team, founds one, or joins any that has room. */
export const Join = { team: 1, found: 2, any: 3 } as const;

export class WeeklyBossData extends DataBase<'weeklyBoss'> {
  /** The step of the weekly hunt; with `state` it is done, and the next one waits. */
  taskData: { cfgId: number; state: number } = { cfgId: 0, state: 0 };
  randNpcData?: { nid: number; mapNpcId: number; lid: Long; dir: number; mapId: number; x: number; y: number } | undefined;
  myTeam?: HuntTeam | undefined;
  imCaptain = false;
  /** The number of the wandering hunter: he keeps it when his place is told anew. */
  private mapNpcId = 0;

  updateTask({ cfgId, state }: Payload<typeof Weektask, 190002>): void {
    this.taskData = { cfgId, state: cfgId ? state : 1 };
    // Where the next beast's hunter waits is told afterwards.
    this.randNpcData = undefined;
    this.updateNpcView();
    gd.task.sendNotif('tasks');
  }
  updateTeams(teams: Payload<typeof Weektask, 190004>): void {
    this.sendNotif('huntTeams', teams);
  }
  updateTeamDetail(team: HuntTeam): void {
    this.myTeam = team;
    this.imCaptain = gd.player.uid.equals(team.leaderId);
    this.sendNotif('huntTeam');
  }
  onQuitTeam(): void {
    this.myTeam = undefined;
    this.imCaptain = false;
    uim.hide(UIType.huntTeam);
    this.sendNotif('huntTeamGone');
  }
  onDismissTeam(): void {
    this.onQuitTeam();
  }
  updateTeamReward(reward: Payload<typeof Weektask, 190016>): void {
    if (uim.has(UIType.lairResult)) uim.show(UIType.lairResult, new UIData(reward, gd.map.config?.cls));
  }
  updateRandomNpc(place: Payload<typeof Weektask, 190018>): void {
    this.mapNpcId ||= PLACES + Math.floor(Math.random() * PLACES);
    this.randNpcData = { nid: WANDERER, mapNpcId: this.mapNpcId, lid: Long.Zero, dir: DirectionType.DOWN, ...place };
    this.updateNpcView();
  }
  /** Puts the wandering NPC onto the current map, or takes it off. */
  updateNpcView(): void {
    const there = Object.values(emIns.getAllNpc()).find(({ npcObject }) => npcObject.npcid === WANDERER);
    const scene = gameSceneManager.curInstance;
    if (this.randNpcData?.mapId !== gd.map.curMapId) {
      if (there) scene?.exitView(there.gameObject.id);
    } else if (!there) scene?.addOwnNpc(this.randNpcData);
  }
  doJionIn(kind: number, duplicateId: number, teamId: Long = Long.Zero): void {
    const hunts = net.WeektaskModel.ins();
    if (kind === Join.team) hunts.join(duplicateId, teamId);
    else if (kind === Join.found) hunts.found(duplicateId);
    else if (kind === Join.any) hunts.joinAny(duplicateId);
  }
}
