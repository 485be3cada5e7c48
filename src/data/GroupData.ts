// The player's team, who wants to join it, who invites, and whom one could invite.
import { alertDlgManager, gd, net } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { Group } from '../net/modules/group.ts';
import { Html } from '../utils/Html.ts';
import { DataBase } from './DataBase.ts';
import { present } from './present.ts';

type Given<Id extends keyof (typeof Group)['replies']> = NonNullable<Payload<typeof Group, Id>>;
type Team = NonNullable<Given<101008>['groupBean']>;
export type TeamMember = NonNullable<Team['members'][number]>;
export type Person = NonNullable<Given<101018>[number]>;
export type NearTeam = NonNullable<Given<101013>[number]>;
export type MemberPlace = NonNullable<Given<101026>[number]>;

/** Players to invite, and what tells of each list. */
const INVITABLE = { nearPlayer: 1, myFriend: 2, unionMember: 3 } as const;

export class GroupData extends DataBase<'group'> {
  myTeam?: Pick<Team, 'groupId'> & { captainId?: Long };
  /** Who is in it, by id text. */
  teamMember: { [uid: string]: TeamMember } = {};
  /** Where they are, as far as asked for. */
  allteamMember: MemberPlace[] = [];
  readonly maxNumber = 5;
  applyInfor: Person[] = [];
  invitations: Person[] = [];
  nearTeams: NearTeam[] = [];
  nearPlayer: Person[] = [];
  myFriend: Person[] = [];
  unionMember: Person[] = [];
  /** Whose invitation to accept once the own team is known. */
  fromId?: Long | undefined;
  /** The teams of players who were seen, by id text. */
  private readonly teams = new Map<string, Long>();

  get isCaptain(): boolean {
    return this.myTeam?.captainId?.equals(gd.player.uid) ?? false;
  }
  /** The others of the team who are on the own map. */
  get matesHere(): MemberPlace[] {
    return this.allteamMember.filter(
      ({ uid, mapId }) => mapId === gd.map.curMapId && this.isTeamMenber(uid.toString()) && !uid.equals(gd.player.uid),
    );
  }
  /** Whoever goes alone has nobody to look for. */
  askPlaces(): void {
    if (Object.keys(this.teamMember).length > 1) net.GroupModel.ins().askPlaces();
  }
  isTeamMenber(uid: string): boolean {
    return uid in this.teamMember;
  }

  setTeam(team: Team | undefined): void {
    if (!team) {
      delete this.myTeam;
      this.teamMember = {};
      this.forgetApplicants();
      this.sendNotif('teamGone');
      return;
    }
    this.myTeamUpdate(team);
    const { fromId } = this;
    this.fromId = undefined;
    if (fromId) net.GroupModel.ins().accept(fromId);
  }
  private myTeamUpdate(team: Team): void {
    this.myTeam = team;
    this.teamMember = Object.fromEntries(present(team.members).map((member) => [member.uid.toString(), member]));
    if (!this.isCaptain) this.forgetApplicants();
    this.sendNotif('team');
  }
  /** The captain is asked about each of them. */
  applyInforUpdate(people: Given<101011>): void {
    this.applyInfor = present(people);
    this.ask('入队申请', this.applyInfor, '申请加入您的队伍', (uid, welcome) => net.GroupModel.ins().answerApplicant(uid, welcome));
    this.sendNotif(people.length ? 'teamApplicant' : 'noApplications');
  }
  private forgetApplicants(): void {
    if (this.applyInfor.length) this.applyInforUpdate([]);
  }
  invitationsUpdate(people: Given<101016>): void {
    this.invitations = present(people);
    this.ask('组队邀请', this.invitations, '邀请您加入队伍', (uid, agrees) => {
      if (agrees) net.GroupModel.ins().accept(uid);
      else net.GroupModel.ins().decline(uid);
    });
    this.sendNotif('teamInvitation');
  }
  private ask(title: string, people: readonly Person[], wants: string, answer: (uid: Long, yes: boolean) => void): void {
    const requests = people.map(({ uid, name, level }) => ({
      by: uid.toString(),
      text: `${Html.str(name, 'heading')}（${level}级）${wants}`,
      answer: (yes: boolean) => answer(uid, yes),
    }));
    alertDlgManager.showRequests(title, requests);
  }
  nearTeamUpdate(teams: Given<101013>): void {
    this.nearTeams = present(teams);
    this.sendNotif('playersToInvite', 0);
  }
  setInvitable(list: keyof typeof INVITABLE, people: Given<101018>): void {
    this[list] = present(people);
    this.sendNotif('playersToInvite', INVITABLE[list]);
  }
  updateOtherPlayerGroupid(change: Given<101024>): void {
    this.teams.set(change.uid.toString(), change.groupId);
    this.sendNotif('othersTeam', change);
  }
  setallteamMember(places: Given<101026>): void {
    this.allteamMember = present(places);
    this.sendNotif('teamPlaces', this.allteamMember);
  }
}
