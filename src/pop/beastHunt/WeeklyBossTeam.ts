// The team of the hunt: who is in it, whom to call, and the teams of others.
import { showTeam, teamParts } from '../../controls/teams.ts';
import type { Note } from '../../data/notifications.ts';
import { Join } from '../../data/WeeklyBossData.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Long } from '../../net/Long.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { offerActions, type PlayerAction } from '../../ui/playerActions.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { escapeMarkup } from '../../utils/markup.ts';
import { splitNum } from '../../utils/packed.ts';
import { type Member, MOST } from './WeeklyBossPanel.ts';

const ROW = { width: 460, height: 56 };
const middle = { height: ROW.height, valign: 'middle' } as const;
const [POLL, REST] = [10_000, 10];
const [GUILD, WORLD] = [0, 1];
const ACTIONS: readonly PlayerAction[] = ['查看信息', '添加好友', '私聊', '组队', '交易'];

type Mate = { bean: Member; imCaptain: boolean; dupId: number; teamId: Long };
const MateSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  txt_name: label('', { x: 14, width: 180, touchEnabled: true, ...middle }),
  txt_level: label('', { x: 200, width: 80, style: 46, ...middle }),
  txt_career: label('', { x: 286, width: 50, style: 46, ...middle }),
  btn_remove: button('请 离', { x: 356, y: 11, width: 90, height: 34 }),
  btn_leave: button('离 开', { x: 356, y: 11, width: 90, height: 34 }),
});
export class WeeklyBossMatchRender extends skinned(Renderer<Mate>, MateSkin) {
  private get own(): boolean {
    return this.data.bean.id.equals(gd.player.uid);
  }
  protected override createChildren(): void {
    super.createChildren();
    this.btn_remove.on(TP, () => net.WeektaskModel.ins().remove(this.data.dupId, this.data.teamId, this.data.bean.id));
    this.btn_leave.on(TP, leaveTeam);
    this.txt_name.on(TP, () => {
      const { id, nickName } = this.data.bean;
      if (!this.own) offerActions(id, nickName, ACTIONS);
    });
  }
  protected override dataChanged(): void {
    const { nickName, rein, level, career } = this.data.bean;
    this.txt_name.markup = escapeMarkup(nickName) + (this.data.imCaptain ? Html.str(' (队长)', 'good') : '');
    this.txt_level.text = `${Logic.getReinLvStr(rein)}${level}级`;
    this.txt_career.text = Logic.getCareerName(career);
    this.btn_remove.visible = gd.weeklyBoss.imCaptain && !this.own;
    this.btn_leave.visible = gd.weeklyBoss.imCaptain && this.own;
  }
}
function leaveTeam(): void {
  const { myTeam } = gd.weeklyBoss;
  if (myTeam) net.WeektaskModel.ins().leave(myTeam.duplicateId, myTeam.teamId);
}

type Team = { duplicateId: number; teamId: Long; num: number; leaderName: string };
const TeamSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  txt_map: label('', { x: 14, width: 110, ...middle }),
  txt_num: label('', { x: 130, width: 50, ...middle }),
  txt_leader: label('', { x: 190, width: 160, ...middle }),
  btn_join: button('加 入', { x: 356, y: 11, width: 90, height: 34 }),
});
export class WeeklyBossTeamRender extends skinned(Renderer<Team>, TeamSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_join.on(TP, () => {
      const { duplicateId, teamId } = this.data;
      if (duplicateId > 0) gd.weeklyBoss.doJionIn(Join.team, duplicateId, teamId);
    });
  }
  protected override dataChanged(): void {
    const { duplicateId, num, leaderName } = this.data;
    const { mapId = 0, param, condition } = cm.duplicate[duplicateId] ?? {};
    this.txt_map.text = cm.map[mapId]?.name ?? '';
    this.txt_num.text = `${num}/${MOST}`;
    this.txt_leader.text = leaderName;
    const [closed = 0] = splitNum(param, '#');
    this.btn_join.visible = closed <= 0 && Logic.checkCondition(condition) && !gd.weeklyBoss.myTeam;
  }
}

const SIZE = { width: 660, height: 400 };
const side = (text: string, row: number, main = false) => button(text, { x: 500, y: 60 + 54 * row, width: 140, height: 42, main });
const WeeklyBossTeamSkin = popSkin(
  { title: '围剿队伍', ...SIZE },
  {
    txt_head: label('', { x: 24, y: 58, size: 16, color: 'caption' }),
    ...teamParts(
      { x: 20, y: 88, width: 468, height: 292 },
      {
        row: WeeklyBossMatchRender,
        buttons: {
          btn_guild: side('行会邀请', 0),
          btn_world: side('世界邀请', 1),
          btn_quit: side('退出队伍', 2),
          btn_start: side('开始挑战', 5),
        },
      },
      { row: WeeklyBossTeamRender, buttons: { btn_create: side('创建队伍', 0), btn_quick: side('快速加入', 1, true) } },
    ),
  },
);
export class WeeklyBossTeam extends skinned(PopUpBase, WeeklyBossTeamSkin) {
  static readonly traits = { leadsToMap: true } as const;
  private lookOtherTeam = false;
  private dupId = 0;
  private known: readonly Team[] = [];
  private poll = 0;
  /** Seconds until one can call again, by channel. */
  private readonly rests = [0, 0];

  protected override myCreated(): void {
    super.myCreated();
    this.btn_guild.on(TP, () => this.invite(GUILD));
    this.btn_world.on(TP, () => this.invite(WORLD));
    this.btn_start.on(TP, () => {
      const { myTeam } = gd.weeklyBoss;
      if (myTeam) net.WeektaskModel.ins().start(myTeam.duplicateId, myTeam.teamId);
    });
    this.btn_quit.on(TP, () => {
      leaveTeam();
      this.closeUI();
    });
    this.btn_create.on(TP, () => gd.weeklyBoss.doJionIn(Join.found, this.dupId));
    this.btn_quick.on(TP, () => gd.weeklyBoss.doJionIn(Join.any, this.dupId));
  }
  protected override refr(): void {
    super.refr();
    Object.assign(this, { lookOtherTeam: false, dupId: 0 }, this.opd.data);
    this.bindSubject(gd.weeklyBoss, gd.nest);
    this.ask();
    if (this.lookOtherTeam) this.poll ||= this.every(POLL, () => this.ask());
    this.showTeam();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'huntTeams') {
      this.lookOtherTeam = false;
      this.known = (payload as (Team | undefined)[]).filter((one) => one !== undefined);
    }
    if (id === 'huntTeams' || id === 'huntTeam') this.showTeam();
    if (id === 'lairTeamDissolved') this.ask();
  }
  private ask(): void {
    if (this.dupId > 0) net.WeektaskModel.ins().askTeams(this.dupId);
  }
  private showTeam(): void {
    const { myTeam } = gd.weeklyBoss;
    const mates = myTeam?.membersInfo.flatMap((bean) =>
      bean ? [{ bean, imCaptain: bean.id.equals(myTeam.leaderId), dupId: myTeam.duplicateId, teamId: myTeam.teamId }] : [],
    );
    // Until then she looks for mates.
    this.btn_start.main = myTeam?.num === MOST;
    this.btn_start.enabled = gd.weeklyBoss.imCaptain;
    showTeam(this, myTeam ? `我的队伍 ${myTeam.num}/${MOST}` : '其他队伍', mates, this.known);
  }
  private invite(channel: typeof GUILD | typeof WORLD): void {
    const { myTeam } = gd.weeklyBoss;
    if (channel === GUILD && !gd.union.haveUnion) ncm.err('请先加入一个行会!');
    else if (this.rests[channel]) ncm.err(`${this.rests[channel]}s后可邀请`);
    else if (myTeam) {
      this.rest(channel, REST);
      net.WeektaskModel.ins().invite(channel, myTeam.duplicateId, myTeam.teamId);
      ncm.show(channel === GUILD ? '已在行会频道发出邀请' : '已在世界频道发出邀请');
    }
  }
  private rest(channel: number, seconds: number): void {
    this.rests[channel] = seconds;
    if (seconds) this.after(1000, () => this.rest(channel, seconds - 1));
  }
}
