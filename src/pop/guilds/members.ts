// Who is in the guild, what can be done with them, and sending several away at once.
import { tessel } from '../../controls/TesselComponent.ts';
import type { Note } from '../../data/notifications.ts';
import type { GuildMember } from '../../data/UnionData.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, checkBox, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { offerActions, type PlayerAction } from '../../ui/playerActions.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { fresh } from '../../utils/fresh.ts';
import { Logic } from '../../utils/Logic.ts';
import { headings } from './headings.ts';

const OFFICES = ['', '成员', '长老', '副会长', '会长'];
const [HERE, AWAY] = [50, 46];
const DAY = 86_400;
const MOST_DAYS = 29;

/** How long ago, in the largest unit that fits. */
export function awayText(seconds: number): string {
  if (seconds < 60) return '离线：1分钟';
  const [days, hours, minutes] = [DAY, 3600, 60].map((unit) => Math.floor(seconds / unit)) as [number, number, number];
  if (days > MOST_DAYS) return '离线：超过1个月';
  return `离线：${(days && `${days}天`) || (hours && `${hours}小时`) || `${minutes}分钟`}`;
}
function presence({ offlineTime }: GuildMember): { text: string; style: number } {
  if (offlineTime.isZero()) return { text: '在线', style: HERE };
  return { text: awayText(Math.floor(DateUtil.serverNow() / 1000) - offlineTime.toNumber()), style: AWAY };
}

const ROW = { width: 836, height: 42 };
const middle = { height: ROW.height, valign: 'middle' } as const;
const column = (x: number, width: number) => label('', { x, width, align: 'center', ...middle });

const UnionPopMemberRendererSkin = skin(ROW, {
  grp_all: group({}, { bg: image('cell', { ...ROW, grid: 8 }) }),
  img_head: image('', { x: 10, y: 4, width: 34, height: 34 }),
  txt_name: label('', { x: 54, width: 160, ...middle }),
  badge: tessel(),
  txt_level: column(220, 80),
  txt_career: column(310, 80),
  txt_office: column(400, 110),
  txt_gave: column(520, 120),
  txt_state: column(650, 170),
});
export class UnionPopMemberRenderer extends skinned(Renderer<GuildMember>, UnionPopMemberRendererSkin) {
  protected override dataChanged(): void {
    const { data } = this;
    this.img_head.source = `killR_wjtx${data.career || 1}`;
    this.txt_name.text = data.memberName;
    this.badge.follow(this.txt_name, data);
    this.txt_level.text = `${data.memberLevel}级`;
    this.txt_career.text = Logic.getCareerName(data.career);
    this.txt_office.text = OFFICES[data.position] ?? '';
    this.txt_office.color = data.position >= gd.union.UNION_FHZ ? 'heading' : 'plain';
    this.txt_gave.text = data.contribution;
    assign(this.txt_state, presence(data));
  }
}
const WITH_ANYBODY: readonly PlayerAction[] = ['查看信息', '私聊', '添加好友', '邀请组队'];
const FOR_LEADERS: readonly PlayerAction[] = ['转让会长', '任命副会长', '任命长老', '降为成员'];
const UnionPopMemberSkin = skin(
  { width: 848, height: 460 },
  {
    heads: headings([
      [54, 160, '玩家'],
      [220, 80, '等级'],
      [310, 80, '职业'],
      [400, 110, '职位'],
      [520, 120, '贡献'],
      [650, 170, '状态'],
    ]),
    scro: scroller({ y: 26, width: 848, height: 384 }, { members: list(UnionPopMemberRenderer, { gap: 4 }) }),
    txt_num: label('', { x: 16, y: 428, color: 'quiet' }),
    btn_batch: button('批量移除', { x: 708, y: 420 }),
  },
);
export class UnionPopMember extends skinned(UIBase, UnionPopMemberSkin) {
  protected override myCreated(): void {
    this.members.itemTap.on((member) => this.offer(member));
    this.btn_batch.on(TP, () => uim.show(UIType.batchRemoval));
  }
  protected override refr(): void {
    this.bindSubject(gd.union);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'guild') this.draw();
  }
  private draw(): void {
    const all = gd.union.unionMemberList;
    this.members.items = [...all].sort(
      (a, b) => b.position - a.position || Number(!a.offlineTime.isZero()) - Number(!b.offlineTime.isZero()),
    );
    this.txt_num.text = `在线 ${all.filter(({ offlineTime }) => offlineTime.isZero()).length} / ${all.length}`;
    this.btn_batch.visible = gd.union.isOfficer;
  }
  private offer({ id, memberName, position }: GuildMember): void {
    if (id.equals(gd.player.uid)) return;
    const office = gd.union.getUnionPosition();
    const offered: PlayerAction[] = [
      ...WITH_ANYBODY,
      ...(office === gd.union.UNION_HZ ? FOR_LEADERS : []),
      ...(gd.union.isOfficer && office > position ? (['逐出行会'] as const) : []),
    ];
    offerActions(id, memberName, offered);
  }
}

/** Who is ticked, by id text; all pages of a run share it. */
const chosen = fresh((): Record<string, GuildMember['id'] | null> => ({}));
/** Keeps those of them who can still be sent away. */
function keepChosen(members: readonly GuildMember[]): void {
  const kept = new Set(members.filter(mayGo).map(({ id }) => id.toString()));
  for (const id of Object.keys(chosen)) if (!kept.has(id)) delete chosen[id];
}
function mayGo({ position }: GuildMember): boolean {
  const { UNION_HZ, UNION_FHZ } = gd.union;
  return position !== UNION_HZ && (position !== UNION_FHZ || gd.union.getUnionPosition() > UNION_FHZ);
}
const SMALL = { width: 520, height: 40 };
const inRow = { height: SMALL.height, valign: 'middle' } as const;
const UnionBatchDelRenderSkin = skin(SMALL, {
  bg: image('cell', { ...SMALL, grid: 8 }),
  cb_del: checkBox('', { x: 12, y: 8 }),
  txt_name: label('', { x: 48, width: 150, ...inRow }),
  txt_level: label('', { x: 204, width: 70, align: 'center', ...inRow }),
  txt_career: label('', { x: 280, width: 60, align: 'center', ...inRow }),
  txt_state: label('', { x: 346, width: 166, align: 'center', ...inRow }),
});
export class UnionBatchDelRender extends skinned(Renderer<GuildMember>, UnionBatchDelRenderSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.cb_del.change.on((on) => {
      chosen[this.data.id.toString()] = on ? this.data.id : null;
    });
  }
  protected override dataChanged(): void {
    const { data, cb_del } = this;
    this.txt_name.text = data.memberName;
    this.txt_level.text = `${data.memberLevel}级`;
    this.txt_career.text = Logic.getCareerName(data.career);
    assign(this.txt_state, presence(data));
    cb_del.enabled = mayGo(data);
    cb_del.selected = !!chosen[data.id.toString()];
  }
}
const UnionBatchDelPopSkin = popSkin(
  { title: '批量移除', width: 560, height: 440 },
  {
    scro: scroller({ x: 20, y: 56, width: 528, height: 316 }, { members: list(UnionBatchDelRender, { gap: 4 }) }),
    btn_all: button('移 除', { x: 220, y: 388 }),
  },
);
export class UnionBatchDelPop extends skinned(PopUpBase, UnionBatchDelPopSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_all.on(TP, () => net.UnionModel.ins().removeMembers(Object.values(chosen).flatMap((id) => id ?? [])));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.union);
    keepChosen([]);
    this.load();
  }
  override update(id: Note): void {
    if (id === 'guild') this.load();
  }
  private load(): void {
    const others = gd.union.unionMemberList.filter(({ id }) => !id.equals(gd.player.uid));
    keepChosen(others);
    this.members.items = others;
  }
}
