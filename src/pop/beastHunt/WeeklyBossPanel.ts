// The beast of this week's task, what it brings, and the team that goes after it.
import { rewardList } from '../../controls/cells.ts';
import { monsterFigure } from '../../controls/MonsterFigure.ts';
import type { Note } from '../../data/notifications.ts';
import type { HuntTeam } from '../../data/WeeklyBossData.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';

export const MOST = 3;
export type Member = NonNullable<HuntTeam['membersInfo'][number]>;

const SLOT = { width: 120, height: 112 };
const SlotSkin = skin(SLOT, {
  bg: image('cell', { ...SLOT, grid: 8 }),
  img_head: image('', { x: 28, y: 12, width: 64, height: 64 }),
  img_add: image('btn_add', { x: 40, y: 26, width: 40, height: 40 }),
  txt_name: label('', { y: 82, width: SLOT.width, align: 'center', size: 15 }),
});
/** A member, or the number of an empty place. */
class WeeklyBossTeamMember extends skinned(Renderer<Member | number>, SlotSkin) {
  protected override createChildren(): void {
    super.createChildren();
    const open = () => uim.show(UIType.huntTeam, new UIData({ dupId: gd.weeklyBoss.myTeam?.duplicateId ?? 0, lookOtherTeam: false }));
    this.touchEnabled = true;
    this.on(TP, () => void open());
  }
  protected override dataChanged(): void {
    const member = typeof this.data === 'number' ? undefined : this.data;
    this.img_head.source = member ? `head_${member.career}_${member.sex === 2 ? 0 : 1}` : '';
    this.txt_name.text = member?.nickName ?? '';
    this.img_add.visible = !member;
  }
}

const WeeklyBossPopSkin = skin(
  { width: 848, height: 460 },
  {
    bg: image('cell', { width: 400, height: 460, grid: 8 }),
    txt_name: label('', { y: 16, width: 400, align: 'center', size: 20, bold: true, color: 'heading' }),
    txt_desc: label('', { x: 40, y: 408, width: 320, align: 'center', size: 15, lineHeight: 22 }),
    figure: monsterFigure({ x: 200, y: 300 }),
    txt_first: label('首杀奖励', { x: 424, y: 8, size: 16, color: 'caption' }),
    first: rewardList({ x: 424, y: 36 }),
    txt_assist: label('协助奖励', { x: 424, y: 112, size: 16, color: 'caption' }),
    assist: rewardList({ x: 424, y: 140 }),
    txt_team: label('我的队伍', { x: 424, y: 220, size: 16, color: 'caption' }),
    slots: list(WeeklyBossTeamMember, { x: 424, y: 248, columns: MOST, gap: 12 }),
    txt_none: label('独行难敌异兽，先组建一支三人队伍吧。', { x: 424, y: 290, width: 400 }),
    btn_create: button('创建队伍', { x: 424, y: 400, width: 124, height: 44 }),
    btn_others: button('加入队伍', { x: 560, y: 400, width: 124, height: 44 }),
    btn_start: button('开始挑战', { main: true, x: 696, y: 400, width: 148, height: 44 }),
  },
);
export class WeeklyBossPanel extends skinned(UIBase, WeeklyBossPopSkin) {
  private get row() {
    return cm.yishoutiaozhan[gd.weeklyBoss.taskData.cfgId];
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_create.on(TP, () => this.row?.duplicate && net.WeektaskModel.ins().found(this.row.duplicate));
    this.btn_others.on(TP, () => void uim.show(UIType.huntTeam, new UIData({ dupId: this.row?.duplicate ?? 0, lookOtherTeam: true })));
    this.btn_start.on(TP, () => startHunt());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.weeklyBoss, gd.task);
    this.showBeast();
    this.showTeam();
  }
  override update(id: Note): void {
    if (id === 'huntTeam' || id === 'huntTeamGone') this.showTeam();
    if (id === 'tasks') this.showBeast();
  }
  private showBeast(): void {
    const { row } = this;
    const { state } = gd.weeklyBoss.taskData;
    this.txt_name.text = row?.name ?? '异兽无踪';
    const found = state ? '它已经倒下，可以协助队友再战。' : '它的下落已经查明，召齐队友就能出发。';
    this.txt_desc.text = row ? found : '去找围猎使领取本周的围剿任务。';
    this.figure.stand(cm.duplicate[row?.duplicate ?? 0]?.monsterId ?? 0);
    this.first.items = BoxUtil.getItemOrBox(row?.item1);
    this.assist.items = BoxUtil.getItemOrBox(row?.item2);
    for (const part of [this.txt_first, this.txt_assist, this.first, this.assist]) part.visible = !!row;
    this.showTeam();
  }
  private showTeam(): void {
    const { myTeam } = gd.weeklyBoss;
    const members = (myTeam?.membersInfo ?? []).filter((one) => one !== undefined);
    this.slots.items = Array.from({ length: MOST }, (_, i) => members[i] ?? i + 1);
    this.slots.visible = !!myTeam;
    this.txt_none.visible = !myTeam;
    this.btn_create.visible = this.btn_others.visible = !myTeam && !!this.row;
    this.btn_create.main = !myTeam;
    this.btn_start.main = !!myTeam;
    this.btn_start.enabled = !myTeam || gd.weeklyBoss.imCaptain;
  }
}
/** With fewer than three it asks first. */
export function startHunt(): void {
  const { myTeam } = gd.weeklyBoss;
  if (!myTeam) {
    alertDlgManager.showAlert('没有组建队伍！', '提示', ['确 定']);
    return;
  }
  const start = () => net.WeektaskModel.ins().start(myTeam.duplicateId, myTeam.teamId);
  if (myTeam.num >= MOST) start();
  else
    alertDlgManager.showAlert(
      '当前队伍少于3人，是否确认挑战？',
      '提示',
      ['拒绝', '接受'],
      (answer) => answer.startsWith('AGREE') && start(),
    );
}
