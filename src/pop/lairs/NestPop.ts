// Lairs, each with its master, and the teams that go there.
import { rewardList } from '../../controls/cells.ts';
import { monsterFigure } from '../../controls/MonsterFigure.ts';
import { PersonRow, personSkin } from '../../controls/PersonRow.ts';
import { showTeam, teamParts } from '../../controls/teams.ts';
import type { NestMember, NestTeam } from '../../data/NestData.ts';
import type { Note } from '../../data/notifications.ts';
import { present } from '../../data/present.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { DuplicateRow } from '../../tables/maps.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';

const KIND = 6;
const MOST = 5;

const ROW = { width: 200, height: 60 };
const NestItemSkin = skin(ROW, {
  bg: image('subtab', { ...ROW, grid: 8 }),
  txt_name: label('', { y: 10, width: ROW.width, align: 'center', size: 17 }),
  txt_count: label('', { y: 35, width: ROW.width, align: 'center', size: 13, color: 'quiet' }),
});
export class NestItemRender extends skinned(Renderer<DuplicateRow>, NestItemSkin) {
  protected override dataChanged(): void {
    const { id, name, condition } = this.data;
    const open = Logic.checkCondition(condition);
    this.txt_name.text = name;
    this.txt_count.text = open ? `已通关${gd.nest.killList[id] ?? 0}次` : Logic.getDiscontentCondition(condition);
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'subtab-on' : 'subtab';
  }
}
const NestPopSkin = skin(
  { width: 848, height: 460 },
  {
    scro: scroller({ width: 212, height: 460 }, { insList: list(NestItemRender, { gap: 6 }) }),
    bg_stage: image('cell', { x: 222, width: 626, height: 280, grid: 8 }),
    txt_name: label('', { x: 222, y: 14, width: 626, align: 'center', size: 20, bold: true, color: 'heading' }),
    figure: monsterFigure({ x: 535, y: 236 }),
    cap0: label('通关奖励', { x: 232, y: 294, color: 'caption' }),
    itemList: rewardList({ x: 232, y: 322 }),
    cap1: label('首领掉落', { x: 540, y: 294, color: 'caption' }),
    scro_drops: scroller({ x: 540, y: 322, width: 264, height: 68, horizontal: true, vertical: false }, { itemList0: rewardList() }),
    txt_left: label('', { x: 232, y: 416, color: 'quiet' }),
    btn_team: button('组队挑战', { main: true, x: 700, y: 406, width: 140, height: 44 }),
  },
);
export class NestPop extends skinned(UIBase, NestPopSkin) {
  protected override myCreated(): void {
    this.insList.items = (Object.values(cm.duplicate) as DuplicateRow[]).filter(({ duplicateType }) => duplicateType === KIND);
    this.insList.selectedIndex = 0;
    this.insList.itemTap.on(() => this.choose());
    this.btn_team.on(TP, () => uim.show(UIType.lairTeam, new UIData(this.insList.selectedItem)));
    this.owns(() => uim.hide(UIType.lairTeam));
  }
  protected override refr(): void {
    this.bindSubject(gd.nest, gd.angler);
    net.NestModel.ins().ask();
    this.choose();
  }
  override update(id: Note): void {
    if (id === 'dots') this.choose();
  }
  private choose(): void {
    const { monsterId = 0, name, showRewards, condition } = this.insList.selectedItem ?? {};
    const monster = cm.getMonsterConfig(monsterId);
    const most = splitNum(cm.global[GlobalId.lairRewards]?.value, '#')[1] ?? 0;
    this.txt_name.text = name;
    this.figure.stand(monsterId);
    this.itemList.items = BoxUtil.getItemOrBox(String(showRewards ?? ''));
    this.itemList0.items = splitNum(monster?.bossDrop, '#').map((itemId) => ({ itemId, count: 1 }));
    this.txt_left.text = `今日剩余奖励次数：${Math.max(0, most - gd.nest.rewardinfo)}/${most}`;
    this.btn_team.enabled = Logic.checkCondition(condition);
  }
}
export class NewNestPopC extends PopCommon {
  static override readonly traits = { leadsToMap: true } as const;
  protected override tabs: Record<number, Tab> = { 0: { name: '兽巢', page: NestPop } };
}

const WIDTH = 488;
const TeamSkin = personSkin(WIDTH, '加 入');
export class NestMatchRender extends PersonRow<NestTeam & { name: string; level: number; career: number }> {
  protected override get skin() {
    return TeamSkin;
  }
  protected override createChildren(): void {
    super.createChildren();
    this.btn_zs.on(TP, () => net.NestModel.ins().join(this.someone.teamId));
  }
  protected override dataChanged(): void {
    super.dataChanged();
    const { count } = this.someone;
    this.txt_about.text = `${count}/${MOST}人`;
    this.btn_zs.enabled = count < MOST;
  }
}
export class NestTeamRender extends PersonRow<NestMember> {
  protected override get skin() {
    return TeamSkin;
  }
  protected override dataChanged(): void {
    super.dataChanged();
    this.btn_zs.visible = false;
    this.txt_state.text = gd.nest.teamData?.leaderId.equals(this.someone.uid) ? '队长' : '队员';
    this.txt_state.color = 'heading';
  }
}
const bottom = (x: number) => ({ x, y: 384, width: 130 });
const NestTeamDialogSkin = popSkin(
  { title: '兽巢队伍', width: 536, height: 436 },
  {
    txt_head: label('', { y: 54, width: 536, align: 'center', color: 'heading' }),
    txt_warn: label('此地凶险，独自一人难以取胜，请结伴而行', { y: 78, width: 536, align: 'center', size: 14, color: 'bad' }),
    ...teamParts(
      { x: 20, y: 104, width: 500, height: 268 },
      {
        row: NestTeamRender,
        buttons: { btn_start: button('开始挑战', { ...bottom(128), main: true }), btn_quit: button('离开队伍', bottom(278)) },
      },
      {
        row: NestMatchRender,
        buttons: { btn_create: button('创建队伍', { ...bottom(128), main: true }), btn_refresh: button('刷 新', bottom(278)) },
      },
    ),
  },
);
/** Opens with the lair. */
export class NestTeamDialog extends skinned(PopUpBase, NestTeamDialogSkin) {
  static readonly traits = { leadsToMap: true } as const;
  private get lair(): DuplicateRow {
    return this.opd.data as DuplicateRow;
  }
  private get leads(): boolean {
    return !!gd.nest.teamData?.leaderId.equals(gd.player.uid);
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_create.on(TP, () => net.NestModel.ins().found(this.lair.id));
    this.btn_refresh.on(TP, () => net.NestModel.ins().askTeams(this.lair.id));
    this.btn_start.on(TP, () => net.NestModel.ins().start());
    this.btn_quit.on(TP, () => net.NestModel.ins().leave());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.nest);
    // Her team comes along to wherever she leads it.
    if (this.leads && gd.nest.teamData?.duplicateId !== this.lair.id) net.NestModel.ins().found(this.lair.id);
    net.NestModel.ins().askTeams(this.lair.id);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'lairTeamDissolved') net.NestModel.ins().askTeams(this.lair.id);
    if (id === 'lairTeamDissolved' || id === 'lairTeams') this.draw();
  }
  private draw(): void {
    const { teamData, teamList } = gd.nest;
    const teams = teamList.map((team) => ({ ...team, name: team.leaderName, level: 0, career: 1 }));
    showTeam(this, cm.duplicate[teamData?.duplicateId ?? this.lair.id]?.name ?? '', teamData && present(teamData.members), teams);
    this.txt_warn.visible = (teamData?.members.length ?? 0) < 2;
    this.btn_start.enabled = this.leads;
  }
}
