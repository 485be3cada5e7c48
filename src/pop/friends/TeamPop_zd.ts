// The player's party, or the way to one; and whom one could invite.
import { PersonRow, personSkin } from '../../controls/PersonRow.ts';
import { showTeam, teamParts } from '../../controls/teams.ts';
import type { NearTeam, Person, TeamMember } from '../../data/GroupData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net, uim } from '../../globals.ts';
import { button, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { offerActions } from '../../ui/playerActions.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';

const WIDTH = 836;
const CHANGED = new Set<Note>(['team', 'teamGone', 'playersToInvite']);
const MemberSkin = personSkin(WIDTH, '请 离', '升队长');
export class ZTeamPersonRender extends PersonRow<TeamMember> {
  protected override get skin() {
    return MemberSkin;
  }
  protected override createChildren(): void {
    super.createChildren();
    const acts = (run: () => void) => (event: { stopPropagation(): void }) => {
      event.stopPropagation();
      run();
    };
    this.btn_zs.on(
      TP,
      acts(() => net.GroupModel.ins().remove(this.someone.uid)),
    );
    this.btn_no.on(
      TP,
      acts(() => net.GroupModel.ins().handOver(this.someone.uid)),
    );
  }
  protected override dataChanged(): void {
    super.dataChanged();
    const { uid, online } = this.someone;
    const leads = gd.group.myTeam?.captainId?.equals(uid);
    if (online) assign(this.txt_state, leads ? { text: '队长', color: 'heading' } : { text: '队员', color: 'plain' });
    this.btn_zs.visible = this.btn_no.visible = gd.group.isCaptain && !uid.equals(gd.player.uid);
  }
}
const TeamSkin = personSkin(WIDTH, '申 请');
export class TeamsRender extends PersonRow<NearTeam & { name: string; level: number; career: number }> {
  protected override get skin() {
    return TeamSkin;
  }
  protected override createChildren(): void {
    super.createChildren();
    this.btn_zs.on(TP, () => this.someone.captain && net.GroupModel.ins().askToJoin(this.someone.captain.uid));
  }
  protected override dataChanged(): void {
    super.dataChanged();
    this.txt_state.text = `${this.someone.count}/${gd.group.maxNumber}人`;
    this.txt_state.color = 'plain';
    this.btn_zs.enabled = this.someone.count < gd.group.maxNumber;
  }
}

const HUNTING = '等级相近的队友在附近击杀怪物时，你的\n任务同样推进，并获得一半经验。掉落归\n伤害最高者，在副本中由队员轮流分得。';
const bottom = (x: number) => ({ x, y: 414, width: 130, height: 40 });
const TeamPop_zdSkin = skin(
  { width: 848, height: 460 },
  {
    txt_head: label('', { y: 4, width: 848, align: 'center', size: 17, color: 'heading' }),
    txt_exp: label('', { x: 640, y: 4, visible: false }),
    txt_hunt: label(HUNTING, { y: 406, width: 280, size: 13, lineHeight: 18, color: 'quiet' }),
    ...teamParts(
      { y: 34, width: 848, height: 368 },
      {
        row: ZTeamPersonRender,
        buttons: { btn_invite: button('邀请玩家', bottom(290)), btn_leave: button('离开队伍', bottom(430)) },
      },
      {
        row: TeamsRender,
        buttons: { btn_create: button('创建队伍', { ...bottom(290), main: true }), btn_near: button('刷新队伍', bottom(430)) },
      },
    ),
  },
);
export class TeamPop_zd extends skinned(UIBase, TeamPop_zdSkin) {
  protected override myCreated(): void {
    this.btn_create.on(TP, () => net.GroupModel.ins().found());
    this.btn_near.on(TP, () => net.GroupModel.ins().askTeams());
    this.btn_invite.on(TP, () => uim.show(UIType.teamInvitation));
    this.btn_leave.on(TP, () => net.GroupModel.ins().leave());
    this.members.itemTap.on((one) => {
      const { uid, name } = one as TeamMember;
      if (!uid.equals(gd.player.uid)) offerActions(uid, name, ['查看信息', '私聊', '添加好友']);
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.group);
    net.GroupModel.ins().ask();
    net.GroupModel.ins().askTeams();
    this.draw();
  }
  override update(id: Note): void {
    if (CHANGED.has(id)) this.draw();
    // Somebody has joined a team, or left one.
    if (id === 'othersTeam') net.GroupModel.ins().askTeams();
  }
  private draw(): void {
    const { myTeam, teamMember, nearTeams, maxNumber } = gd.group;
    const members = Object.values(teamMember);
    const teams = nearTeams.map((team) => ({ name: '', level: 0, career: 1, ...team.captain, ...team }));
    showTeam(this, myTeam ? `我的队伍 ${members.length}/${maxNumber}` : '附近的队伍', myTeam && members, teams);
  }
}

const InviteSkin = personSkin(488, '邀 请');
export class TeamInviteRender extends PersonRow<Person> {
  protected override get skin() {
    return InviteSkin;
  }
  protected override createChildren(): void {
    super.createChildren();
    this.btn_zs.on(TP, () => net.GroupModel.ins().invite(this.someone.uid));
  }
}
const kind = (text: string, value: number) => radio(text, value, { x: (value - 1) * 130, width: 124 });
const TeamInviteDialogSkin = popSkin(
  { title: '邀请玩家', width: 536, height: 440 },
  {
    kinds: radioGroup({ x: 20, y: 56 }, { near: kind('附近', 1), friends: kind('好友', 2), guild: kind('行会', 3) }),
    scro: scroller(
      { x: 20, y: 102, width: 500, height: 320 },
      { invitable: list<unknown>(TeamInviteRender, { gap: 4, empty: '没有可以邀请的玩家' }) },
    ),
  },
);
const LISTS = { 1: 'nearPlayer', 2: 'myFriend', 3: 'unionMember' } as const;
export class TeamInviteDialog extends skinned(PopUpBase, TeamInviteDialogSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.kinds.selectedValue = 1;
    this.kinds.change.on(() => this.ask());
    this.asksAgain(() => this.ask());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.group);
    this.ask();
  }
  override update(id: Note): void {
    if (id === 'playersToInvite') this.draw();
  }
  private ask(): void {
    const model = net.GroupModel.ins();
    const ask = [() => model.askWhoIsHere(), () => model.askFriends(), () => model.askGuildMates()][this.kinds.selectedValue - 1];
    ask?.();
    this.draw();
  }
  private draw(): void {
    this.invitable.items = gd.group[LISTS[this.kinds.selectedValue as keyof typeof LISTS] ?? LISTS[1]];
  }
}
