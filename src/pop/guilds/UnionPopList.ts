// All guilds: who has none joins or applies here, officers make pacts and wars.
import { tessel } from '../../controls/TesselComponent.ts';
import type { Note } from '../../data/notifications.ts';
import type { Guild } from '../../data/UnionData.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { escapeMarkup } from '../../utils/markup.ts';
import { splitNum } from '../../utils/packed.ts';
import { headings } from './headings.ts';

const APPLIED = 2;
const OWNER = 0xf07241;
export const Relation = { war: 1, alliance: 2 } as const;
export const memberLimit = ({ unionLevel, augmentCount }: Pick<Guild, 'unionLevel' | 'augmentCount'>): number =>
  (cm.union[unionLevel]?.member ?? 0) + augmentCount * (splitNum(cm.global[GlobalId.guildExpansion]?.value, '&')[0] ?? 0);

const ROW = { width: 836, height: 46 };
const middle = { height: ROW.height, valign: 'middle' } as const;
const small = { y: 7, width: 72, height: 32 };
const UnionListSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  txt_name: label('', { x: 16, width: 190, ...middle }),
  txt_level: label('', { x: 212, width: 60, align: 'center', ...middle }),
  txt_leader: label('', { x: 282, width: 150, align: 'center', ...middle }),
  badge: tessel(),
  txt_num: label('', { x: 442, width: 80, align: 'center', ...middle }),
  txt_lv: label('', { x: 532, width: 100, align: 'center', ...middle }),
  txt_evTime: label('', { x: 640, width: 188, align: 'center', ...middle }),
  txt_ysq: label('已申请', { x: 726, width: 80, align: 'center', color: 'quiet', ...middle }),
  btn_apply: button('', { x: 720, ...small, width: 92 }),
  btn_jm: button('结盟', { x: 672, ...small }),
  btn_xz: button('宣战', { x: 752, ...small }),
});
export class UnionPopListRenderer extends skinned(Renderer<Guild>, UnionListSkin) {
  private left!: Countdown;

  protected override createChildren(): void {
    super.createChildren();
    this.left = new Countdown(
      this,
      (seconds) => {
        this.txt_evTime.text = `${this.relation === Relation.war ? '交战中' : '同盟中'} ${DateUtil.getLeftTimeStr2(seconds, 1)}`;
      },
      () => this.showRelation(),
    );
    this.btn_apply.on(TP, () => net.UnionModel.ins().askToJoin(this.data.unionId));
    this.btn_jm.on(TP, () => this.ask(Relation.alliance, '结盟'));
    this.btn_xz.on(TP, () => this.ask(Relation.war, '宣战'));
  }
  private ask(kind: number, name: string): void {
    const { unionId, unionName } = this.data;
    alertDlgManager.showAlert(`是否与${Html.str(unionName, 'heading')}${name}？`, name, undefined, (answer) => {
      if (answer.startsWith('AGREE')) net.UnionModel.ins().relate(unionId, kind);
    });
  }
  private relation = 0;

  protected override dataChanged(): void {
    const { unionName, unionLevel, leaderName, unionNum, enterLevel, autoEnter, applyState } = this.data;
    const owns = gd.union.voskLeaderBean?.unionName === unionName;
    this.txt_name.style = owns ? 46 : 43;
    if (owns) this.txt_name.markup = `${escapeMarkup(unionName)}${Html.str('【沙】', OWNER)}`;
    else this.txt_name.text = unionName;
    this.txt_level.text = unionLevel;
    this.txt_leader.text = leaderName;
    this.badge.follow(this.txt_leader, this.data);
    this.txt_num.text = `${unionNum}/${memberLimit(this.data)}`;
    this.txt_lv.text = `${Html.numToWan(enterLevel)}级`;
    this.txt_ysq.visible = false;
    this.left.stop();
    if (gd.union.haveUnion) {
      this.btn_apply.visible = false;
      this.showRelation();
      return;
    }
    this.btn_jm.visible = this.btn_xz.visible = this.txt_evTime.visible = false;
    if (autoEnter !== 1) this.txt_lv.text = '需要申请';
    this.btn_apply.label = autoEnter === 1 ? '加入' : '申请';
    this.btn_apply.visible = applyState !== APPLIED;
    this.txt_ysq.visible = applyState === APPLIED;
  }
  /** How the own guild stands to this one, and until when. */
  private showRelation(): void {
    const { unionWarList, unionAllianceList, unionInfo, isOfficer } = gd.union;
    const id = this.data.unionId.toString();
    const now = DateUtil.serverNow();
    const until = (pacts: typeof unionWarList) => pacts[id]?.time.toNumber() ?? 0;
    const war = until(unionWarList);
    const end = war > now ? war : until(unionAllianceList);
    this.relation = war > now ? Relation.war : end > now ? Relation.alliance : 0;
    const isOwn = !!unionInfo?.unionId.equals(this.data.unionId);
    this.txt_evTime.visible = !isOwn && this.relation > 0;
    this.txt_evTime.color = this.relation === Relation.war ? 'bad' : 'good';
    this.btn_jm.visible = this.btn_xz.visible = !isOwn && !this.relation && isOfficer;
    if (this.txt_evTime.visible) this.left.until(end / 1000);
  }
}

const UnionPopListSkin = skin(
  { width: 848, height: 460 },
  {
    heads: headings([
      [16, 190, '行会名称'],
      [212, 60, '等级'],
      [282, 150, '会长'],
      [442, 80, '人数'],
      [532, 100, '入会等级'],
    ]),
    scro: scroller(
      { y: 26, width: 848, height: 384 },
      { guilds: list(UnionPopListRenderer, { gap: 4, empty: '还没有行会，快来创建第一个' }) },
    ),
    txt_cd: label('', { x: 16, y: 428, color: 'quiet', size: 14 }),
    btn_history: button('攻城战史', { x: 740, y: 420, width: 100, height: 34, size: 15 }),
    btn_create: button('创建行会', { main: true, x: 364, y: 420 }),
  },
);
export class UnionPopList extends skinned(UIBase, UnionPopListSkin) {
  private readonly rest = new Countdown(this, (seconds) => {
    this.txt_cd.text = seconds && !gd.union.haveUnion ? `${DateUtil.getLeftTimeStr3(seconds)}后可加入其他行会` : '';
  });
  protected override myCreated(): void {
    this.btn_create.on(TP, () => uim.show(UIType.guildCreation));
    this.btn_history.on(TP, () => showRules(gd.union.voskHistory.map(escapeMarkup).join('<br>') || '还没有攻城战', '攻城战史'));
    this.asksAgain(() => net.UnionModel.ins().askList());
  }
  protected override refr(): void {
    this.bindSubject(gd.union);
    net.UnionModel.ins().askList();
    this.draw();
  }
  override update(id: Note): void {
    if (new Set<Note>(['nextGuild', 'guild', 'guildList', 'alliances', 'guildGrowth']).has(id)) this.draw();
  }
  private draw(): void {
    const { haveUnion, unionList, joinFrom } = gd.union;
    this.btn_create.visible = !haveUnion;
    this.rest.until(joinFrom);
    this.guilds.items = [...unionList];
  }
}
