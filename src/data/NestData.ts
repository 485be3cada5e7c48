// Lairs: what was cleared, teams that look for members, and the own team.
import { alertDlgManager, cm, net, uim } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Nest } from '../net/modules/nest.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Html } from '../utils/Html.ts';
import { DataBase } from './DataBase.ts';
import { present } from './present.ts';

type Given<Id extends keyof (typeof Nest)['replies']> = Payload<typeof Nest, Id>;
export type NestTeam = NonNullable<Given<83004>[number]>;
export type NestMember = NonNullable<Given<83006>['members'][number]>;

export class NestData extends DataBase<'nest'> {
  /** Rewards of lairs taken today. */
  rewardinfo = 0;
  /** How often each lair was cleared. */
  killList: { [duplicateId: number]: number } = {};
  teamList: NestTeam[] = [];
  teamData?: Given<83006> | undefined;

  setKillList(kills: Given<83002>): void {
    this.killList = Object.fromEntries(present(kills).map(({ duplicateId, count }) => [duplicateId, count]));
  }
  setTeamList(teams: Given<83004>): void {
    this.teamList = present(teams);
    this.sendNotif('lairTeams');
  }
  setTeamInfo(team: Given<83006>): void {
    this.teamData = team;
    this.sendNotif('lairTeams');
  }
  /** Whoever goes along waits for the start where she sees who comes. */
  invited(teams: Given<83010>): void {
    const requests = present(teams).map(({ teamId, duplicateId, leaderName }) => {
      const lair = cm.duplicate[duplicateId];
      return {
        by: `${teamId} ${duplicateId}`,
        text: `${Html.str(leaderName, 'heading')}邀请您同去${lair?.name}`,
        answer(agrees: boolean) {
          if (!agrees) return net.NestModel.ins().decline(teamId);
          net.NestModel.ins().join(teamId);
          uim.show(UIType.lairTeam, new UIData(lair));
        },
      };
    });
    alertDlgManager.showRequests('兽巢邀请', requests);
  }
}
