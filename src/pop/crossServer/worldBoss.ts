// The boss of all servers: what is left of the day's attempts, the ranking, its rewards, and how a fight has ended.
import { rewardList } from '../../controls/cells.ts';
import { monsterFigure } from '../../controls/MonsterFigure.ts';
import type { MapEvents } from '../../data/mapEvents.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Worldrank } from '../../net/modules/worldrank.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { TextId } from '../../tables/names/texts.ts';
import type { BossRewardRow } from '../../tables/nationWar.ts';
import { showPlace } from '../../ui/listPop.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { leadsBack } from '../../ui/wayBack.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Lang } from '../../utils/Lang.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';

const Panel = { now: 1, last: 2 } as const;
const BUY = '确认花费{0}灵符购买1次世界BOSS挑战次数吗？\n 今日已购买次数：{1}/{2}';

type Ranking = NonNullable<MapEvents['worldBossRank']>;
type Striker = NonNullable<Ranking['rankBean'][number]>;
const hurtOf = (hurt: Striker['hurt'] | undefined): string => Html.numToWan3(hurt?.toNumber() ?? 0);

const PLACE = { width: 270, height: 30 };
const middle = (height: number) => ({ height, valign: 'middle' }) as const;
const KuafuWorldBossRankRenderSkin = skin(PLACE, {
  bg: image('cell', { ...PLACE, grid: 8 }),
  img_rank: image('', { x: 8, y: 2, width: 26, height: 26 }),
  txt_rank: label('', { x: 4, width: 34, align: 'center', color: 'heading', ...middle(30) }),
  txt_name: label('', { x: 42, width: 140, size: 15, ...middle(30) }),
  txt_hurt: label('', { x: 182, width: 80, align: 'right', size: 15, ...middle(30) }),
});
export class KuafuWorldBossRankRender extends skinned(Renderer<{ info?: Striker | undefined; num: number }>, KuafuWorldBossRankRenderSkin) {
  protected override dataChanged(): void {
    const { info, num } = this.data;
    showPlace(this, info?.rank ?? num);
    this.txt_name.text = info ? `${info.sid ? `S.${info.sid}` : ''}${info.roleName}` : '虚位以待';
    this.txt_hurt.text = info ? hurtOf(info.hurt) : '';
  }
}

const PAGE = { width: 848, height: 418 };
const PLACES = 10;
const KuafuWorldBossPopSkin = skin(PAGE, {
  bg: image('cell', { width: 548, height: 418, grid: 8 }),
  bg_rank: image('cell', { x: 556, width: 292, height: 418, grid: 8 }),
  img_boss: image('kf_worldboss', { x: 8, y: 8, width: 532, height: 246 }),
  img_zy: image('', { x: 16, y: 16 }),
  txt_boss: label('', { x: 20, y: 48, size: 18, bold: true, color: 'heading' }),
  figure: monsterFigure({ x: 276, y: 206 }),
  time: image('glass', { x: 164, y: 218, width: 220, height: 28, grid: 8 }),
  txt_time: label('', { y: 222, width: 548, align: 'center', color: 'good' }),
  cap: label('挑战奖励', { x: 16, y: 268, color: 'caption' }),
  rewards: rewardList({ x: 16, y: 294 }),
  txt_left: label('', { x: 16, y: 380 }),
  btn_add: button('', { width: 28, height: 28, up: 'btn-add' }),
  btn_qwts: button('前往讨伐', { main: true, x: 396, y: 360, width: 140, height: 46, size: 18 }),
  btn_tip: button('规 则', { x: 456, y: 16, width: 76, height: 32, size: 15 }),
  img_jcsx: button('首领加成', { x: 366, y: 16, width: 84, height: 32, size: 15 }),
  txt_rankTitle: label('讨伐排行', { x: 568, y: 10, size: 17, bold: true, color: 'heading' }),
  img_reword: button('排行奖励', { x: 752, y: 7, width: 88, height: 30, size: 14 }),
  ranks: list(KuafuWorldBossRankRender, { x: 567, y: 42, gap: 1 }),
  txt_myRank: label('', { x: 568, y: 362, size: 15 }),
  txt_myHurt: label('', { x: 568, y: 386, size: 15 }),
  img_none: label('暂无排行', { x: 556, y: 200, width: 292, align: 'center', color: 'quiet', visible: false }),
});
export class KuafuWorldBossPop extends skinned(UIBase, KuafuWorldBossPopSkin) {
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = `剩余时间：${DateUtil.getLeftTimeStr3(seconds)}`;
  });

  protected override myCreated(): void {
    // It is a giant.
    this.figure.scale.set(0.55);
    this.btn_qwts.on(TP, () => net.WorldrankModel.ins().strike());
    this.btn_add.on(TP, () => this.toBuy());
    this.btn_tip.on(TP, () => showRules(TextId.worldBoss));
    this.img_reword.on(TP, () => void uim.show(UIType.crossRewards));
    this.img_jcsx.on(TP, () => uim.showOrHide(UIType.worldBossBonus, new UIData({ group: gd.arpgInst.WorldAttributeGroup })));
  }
  protected override refr(): void {
    this.bindSubject(gd.player);
    net.WorldrankModel.ins().askRanking(Panel.now);
    net.WorldrankModel.ins().ask();
    this.showState();
  }
  override update(id: Note): void {
    if (id === 'worldBossState') this.showState();
    if (id === 'worldBossRanking') this.showRanking();
  }
  private showState(): void {
    const { WorldBossDuplicateId, WorldBossCountInfo, WorldBossEndTimes, worldBossZhiye, worldBossLook } = gd.arpgInst;
    const { limitTimes, showRewards } = cm.duplicate[WorldBossDuplicateId] ?? {};
    const left = Html.met(WorldBossCountInfo);
    this.txt_left.markup = `剩余挑战次数：${left}/${splitNum(limitTimes, '#')[1] ?? 0}`;
    this.txt_left.followedBy(this.btn_add);
    this.img_zy.source = worldBossZhiye ? `kf_worldboss_zy${worldBossZhiye}` : '';
    this.txt_boss.text = cm.monster[worldBossLook]?.name ?? '';
    this.figure.stand(worldBossLook);
    this.rewards.items = BoxUtil.getItemOrBox(String(showRewards ?? ''));
    if (WorldBossEndTimes) this.left.until(WorldBossEndTimes);
    this.showRanking();
  }
  private showRanking(): void {
    const { worldBossRank, todayWorldBossAllDamage } = gd.arpgInst;
    const all = worldBossRank?.rankBean ?? [];
    this.txt_myRank.text = `我的排名：${worldBossRank?.selfRank || '暂未排行'}`;
    this.txt_myHurt.text = `我的伤害：${Html.numToWan3(todayWorldBossAllDamage)}`;
    this.ranks.items = all.length ? Array.from({ length: PLACES }, (_, i) => ({ info: all[i], num: i + 1 })) : [];
    this.img_none.visible = !all.length;
  }
  private toBuy(): void {
    const { WorldBossDuplicateId, WorldBossBuyCountInfo: left } = gd.arpgInst;
    const tiers = (cm.duplicate[WorldBossDuplicateId]?.param ?? '').split('&').map((tier) => splitNum(tier, '#'));
    const [most = 0, dearest = 0] = tiers.at(-1) ?? [];
    const price = left ? (tiers.find(([count = 0]) => count >= most - left + 1)?.[1] ?? dearest) : dearest;
    const question = Lang.get(BUY, Html.str(price, Logic.getCol(105)), most - left, most);
    alertDlgManager.showAlert(
      question,
      '提示',
      ['取 消', '确 认'],
      (answer) => answer.startsWith('AGREE') && net.WorldrankModel.ins().buyStrike(),
    );
  }
}

// Rewards of the ranking

const ROW = { width: 640, height: 76 };
const BAND = 101;
const KFWorldBossRenderSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_rank: image('', { x: 18, y: 18, width: 40, height: 40 }),
  txt_rank: label('', { x: 4, width: 72, align: 'center', size: 17, ...middle(76) }),
  txt_name: label('', { x: 84, y: 8, width: 170, size: 15, lineHeight: 20 }),
  txt_hurt: label('', { x: 84, y: 50, width: 170, size: 14 }),
  rewards: rewardList({ x: 262, y: 8 }),
});
type Prize = { row: BossRewardRow; now: boolean };
const ranked = (now: boolean): Ranking | undefined => (now ? gd.arpgInst.worldBossRank : gd.arpgInst.lastworldBossRank);
export class KFWorldBossRender extends skinned(Renderer<Prize>, KFWorldBossRenderSkin) {
  protected override dataChanged(): void {
    const { row, now } = this.data;
    const band = row.rank === BAND;
    const medal = row.id <= 3;
    const one = band ? undefined : ranked(now)?.rankBean[row.id - 1];
    this.img_rank.source = medal ? `acti_rank${row.id}` : '';
    this.txt_rank.text = band ? '101-500' : medal ? '' : row.id;
    this.txt_name.text = band ? '' : one ? [one.serverName, one.roleName].filter(Boolean).join('\n') : '暂无玩家';
    this.txt_name.color = Logic.getCol(one || medal ? 57 : 46);
    this.txt_hurt.text = one ? `伤害值：${hurtOf(one.hurt)}` : '';
    this.rewards.items = BoxUtil.getItemOrBox(row.item);
  }
}
const tab = (text: string, value: number, x: number) => radio(text, value, { x, y: 54, width: 130, height: 36 });
const KuafuWorldBossRewardDialogSkin = popSkin(
  { title: '世界BOSS排行奖励', width: 680, height: 500 },
  {
    periods: radioGroup({}, { radio_now: tab('本期排行', 1, 20), radio_last: tab('上期排行', 0, 156) }),
    scro: scroller({ x: 20, y: 98, width: ROW.width, height: 346 }, { prizes: list(KFWorldBossRender, { gap: 4 }) }),
    txt_hurt: label('', { x: 24, y: 458 }),
    txt_rank: label('', { x: 320, y: 458 }),
  },
);
export class KuafuRewardDialog extends skinned(PopUpBase, KuafuWorldBossRewardDialogSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.periods.change.on(() => this.ask());
  }
  protected override refr(): void {
    this.bindSubject(gd.player);
    this.periods.selectedValue = 1;
    this.ask();
  }
  override update(id: Note): void {
    if (id === 'worldBossRanking') this.showList();
  }
  private get now(): boolean {
    return this.periods.selectedValue === 1;
  }
  private ask(): void {
    net.WorldrankModel.ins().askRanking(this.now ? Panel.now : Panel.last);
    this.scro.scrollV = 0;
  }
  private showList(): void {
    const { now } = this;
    const rows = Object.values(cm.worldBossReward).flatMap((row) => row ?? []);
    const places = rows.filter(({ rank }) => rank !== BAND).slice(0, BAND - 1);
    this.prizes.items = [...places, ...rows.filter(({ rank }) => rank === BAND)].map((row) => ({ row, now }));
    const ranking = ranked(now);
    this.txt_hurt.text = `我的伤害：${hurtOf(ranking?.selfHurt)}`;
    this.txt_rank.text = `排名：${ranking && ranking.selfRank > 0 ? ranking.selfRank : '未上榜'}`;
  }
}

// What strengthens the boss

const KuafuWorldBossInfomationSkin = popSkin(
  { title: '首领加成', width: 320, height: 120 },
  { txt_attr: label('', { x: 24, y: 56, lineHeight: 24 }) },
);
/** Opens with the group of worlds. */
export class KuafuWorldBossInfomation extends skinned(PopUpBase, KuafuWorldBossInfomationSkin) {
  protected override refr(): void {
    this.bindSubject(gd.player);
    this.setView();
  }
  override update(id: Note): void {
    if (id === 'worldBossState') this.setView();
  }
  private setView(): void {
    const { group = 0 } = (this.opd.data ?? {}) as { group?: number };
    const bonuses = String(cm.global[GlobalId.worldBossBonuses]?.value ?? '')
      .split('-')
      .map((entry) => entry.split('&'))
      .sort(([, a], [, b]) => Number(a) - Number(b));
    const [attributes = ''] = (group && bonuses.find(([, most]) => Number(most) >= group)) || [];
    this.txt_attr.markup = attributes ? CommonUtils.getAttr(attributes) : '暂无加成';
    this.topBg.height = this.height = this.txt_attr.y + this.txt_attr.textHeight + 20;
  }
}

// The end of a fight

const WIDTH = 560;
const FIRST_ROW = 7;
const KuafuWorldBossResultPopSkin = skin(
  { width: WIDTH, height: 340 },
  {
    bg: image('panel', { width: WIDTH, height: 340, grid: 48, touchEnabled: true }),
    txt_title: label('讨伐结束', { y: 20, width: WIDTH, align: 'center', size: 26, bold: true, color: 'heading' }),
    txt_hurt: label('', { y: 66, width: WIDTH, align: 'center', size: 19 }),
    first: rewardList({ y: 112 }),
    second: rewardList({ y: 188 }),
    btn_go: button('确 定', { main: true, x: 210, y: 276, width: 140, height: 42, size: 18 }),
  },
);
/** Opens with the result; the way back leads to the page of the boss. */
export class KuafuWorldBossResultPop extends skinned(PopUpBase, KuafuWorldBossResultPopSkin) {
  protected override modal = true;
  protected override myCreated(): void {
    super.myCreated();
    leadsBack(this, this.btn_go, () => uim.show(UIType.sharedServers, new UIData(undefined, 1, 7)));
  }
  protected override refr(): void {
    const { hurt, itemBean = [] } = (this.opd.data ?? {}) as Partial<Payload<typeof Worldrank, 206004>>;
    const won = itemBean.flatMap((one) => one ?? []);
    this.txt_hurt.markup = `本轮伤害：${Html.str(hurtOf(hurt), Logic.getCol(50))}`;
    this.first.items = won.slice(0, FIRST_ROW);
    this.second.items = won.slice(FIRST_ROW);
    for (const row of [this.first, this.second]) row.x = (WIDTH - row.contentWidth) >> 1;
  }
}
