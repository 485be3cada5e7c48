// The trial tower: groups of leaders, stage after stage, each to be beaten with up to three stars.
import { BagEquipRenderJingHe, type SignedCell } from '../../controls/BagEquipRenderJingHe.ts';
import { monsterFigure } from '../../controls/MonsterFigure.ts';
import type { Note } from '../../data/notifications.ts';
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, partOf, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { TrialStageRow } from '../../tables/contests.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

const STARS = 3;
/** Stages in view, and the space between two of them. */
const [IN_VIEW, GAP] = [8, 30];
const POINT = { width: 50, height: 76 };
const STRIP = IN_VIEW * POINT.width + (IN_VIEW - 1) * GAP;

const current = () => gd.boss.tianGuanData?.storey ?? 1;
const starsOf = ({ id }: TrialStageRow) => gd.boss.tianGuanData?.stars[id - 1] ?? 0;

const StarSkin = skin({ width: 22, height: 22 }, { img: image('', { width: 22, height: 22 }) });
class TianGuanStarItem extends skinned(Renderer<boolean>, StarSkin) {
  protected override dataChanged(): void {
    this.img.source = this.data ? 'star_0' : 'star_empty';
  }
}
const stars = (count: number) => Array.from({ length: STARS }, (_, i) => i < count);

type Group = { key: number; rows: readonly TrialStageRow[] };
const GROUP = { width: 164, height: 64 };
const GroupSkin = skin(GROUP, {
  bg: image('cell', { ...GROUP, grid: 8 }),
  img_select: image('cell-on', { ...GROUP, grid: 8, visible: false }),
  txt_name: label('', { y: 10, width: GROUP.width, align: 'center', size: 17, color: 'heading' }),
  txt_state: label('', { y: 36, width: GROUP.width, align: 'center', size: 14 }),
});
class TianGuanBossListRender extends skinned(Renderer<Group>, GroupSkin) {
  protected override selectedChanged(): void {
    this.img_select.visible = this.selected;
  }
  protected override dataChanged(): void {
    const { key, rows } = this.data;
    const won = rows.reduce((sum, row) => sum + starsOf(row), 0);
    this.txt_name.text = `第${Logic.SectionToChinese(key)}重试炼`;
    const open = Logic.checkCondition(rows[0]?.condition);
    this.txt_state.markup = open ? `星数：${won}/${STARS * rows.length}` : Html.str('未开启', 'faded');
  }
}

const PointSkin = skin(POINT, {
  img_select: image('cell-on', { width: 50, height: 50, grid: 8, visible: false }),
  img_point: image('trial_point', { x: 3, y: 3, width: 44, height: 44 }),
  txt_number: label('', { width: 50, height: 50, align: 'center', valign: 'middle', size: 17, bold: true }),
  stars: list(TianGuanStarItem, { x: -3, y: 52, columns: STARS, gap: -4 }),
});
class TianGuanPoingItem extends skinned(Renderer<TrialStageRow>, PointSkin) {
  protected override selectedChanged(): void {
    this.img_select.visible = this.selected;
  }
  protected override dataChanged(): void {
    const reached = this.data.id <= current();
    this.txt_number.text = this.data.id;
    this.img_point.filters = reached ? null : [grey()];
    this.stars.visible = this.data.id < current();
    this.stars.items = stars(starsOf(this.data));
  }
}

class TianGuanRewardItem extends BagEquipRenderJingHe {}
const CENTRE = { width: 670, height: 296 };
const CentreSkin = skin(CENTRE, {
  bg: image('cell', { ...CENTRE, grid: 8 }),
  figure: monsterFigure({ x: 150, y: 230 }),
  txt_name: label('', { x: 310, y: 24, width: 340, size: 20, bold: true, color: 'heading' }),
  stars: list(TianGuanStarItem, { x: 310, y: 58, columns: STARS, gap: 4 }),
  txt_desc: label('击败首领即可过关，越快得到的星越多；首次三星通关另有奖励。', { x: 310, y: 90, width: 340, size: 15, lineHeight: 23 }),
  txt_rewards: label('通关奖励', { x: 310, y: 146, size: 15, color: 'caption' }),
  rewards: list(TianGuanRewardItem, { x: 310, y: 170, columns: Number.POSITIVE_INFINITY, gap: 8 }),
  btn_go: button('', { main: true, x: 510, y: 244, width: 140, height: 42 }),
});
/** What waits on a stage. */
class TianGuanCenPop extends skinned(UIBase, CentreSkin) {
  private stage: TrialStageRow | undefined;
  protected override createChildren(): void {
    super.createChildren();
    this.btn_go.on(TP, () => this.stage && net.TianguanModel.ins().enter(this.stage.id));
  }
  showStage(stage: TrialStageRow): void {
    this.stage = stage;
    const { id, monsterId, reward, reward3 } = stage;
    this.figure.stand(monsterId);
    this.txt_name.text = `第${id}关　${cm.getMonsterConfig(monsterId)?.name ?? ''}`;
    this.stars.items = stars(starsOf(stage));
    const more = BoxUtil.getItemOrBox(reward3).map(({ itemId, count }): SignedCell => ({ itemId, count: count ?? 1, sign: 'trial_stars' }));
    this.rewards.items = [...BoxUtil.getItemOrBox(reward), ...more];
    const reached = id <= current();
    this.btn_go.label = reached ? (id < current() ? '再次挑战' : '开始挑战') : '尚未到达';
    this.btn_go.filters = reached ? null : [grey()];
    this.btn_go.touchEnabled = reached;
  }
}

const RIGHT = 178;
const PanelSkin = skin(
  { width: 848, height: 460 },
  {
    scro_groups: scroller({ width: GROUP.width + 8, height: 420 }, { groups: list(TianGuanBossListRender, { gap: 6 }) }),
    txt_count: label('', { y: 432, size: 14 }),
    centre: partOf(TianGuanCenPop)({ x: RIGHT }),
    btn_left: button('', { x: RIGHT, y: 336, width: 26, height: 40, up: 'arrow_left' }),
    btn_right: button('', { x: 822, y: 336, width: 26, height: 40, up: 'arrow_right' }),
    scro_points: scroller(
      { x: RIGHT + 30, y: 328, width: STRIP, height: 100, horizontal: true, vertical: false, bar: false },
      { points: list(TianGuanPoingItem, { columns: Number.POSITIVE_INFINITY, gap: GAP }) },
    ),
  },
);
export class TianGuanPanel extends skinned(UIBase, PanelSkin) {
  private chosen = 0;
  private page = 0;
  private drawn = false;
  /** How far she had come when a stage was last chosen for her. */
  private reached = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.groups.itemTap.on((_group, index) => this.selectGroup(index));
    this.points.itemTap.on((stage, index) => {
      this.points.selectedIndex = index;
      this.centre.showStage(stage);
    });
    this.btn_left.on(TP, () => this.turn(-1));
    this.btn_right.on(TP, () => this.turn(1));
    this.scro_points.scroll.on(() => this.showArrows());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.boss);
    this.showTower();
  }
  override update(id: Note): void {
    if (id === 'towerPrizes') this.showTower();
  }
  private showTower(): void {
    if (!gd.boss.tianGuanData) return;
    this.groups.items = Object.entries(cm.tianguan).flatMap(([key, rows]) => (rows ? [{ key: Number(key), rows }] : []));
    const count = `${gd.boss.tianGuanData.leftCount}/${cm.global[GlobalId.trialTowerClears]?.value}`;
    this.txt_count.markup = `今日三星通关次数：${Html.str(count, Logic.getCol(90))}`;
    if (this.drawn) {
      this.selectGroup(this.chosen, this.page);
      return;
    }
    this.drawn = true;
    const first = this.groups.items.source.findIndex(({ rows }) => rows.some(({ id }) => id === current()));
    this.after(0, () => this.selectGroup(Math.max(0, first), this.page));
  }
  /** With a page it is the window's own choice, which needs no word. */
  private selectGroup(index: number, page?: number): void {
    const { source } = this.groups.items;
    const at = source[index] ? index : 0;
    const [first] = source[at]?.rows ?? [];
    if (Logic.checkCondition(first?.condition)) {
      this.chosen = at;
      this.page = page ?? 0;
    } else if (page === undefined) ncm.err(first?.txt ?? '');
    this.groups.selectedIndex = this.chosen;
    this.showStages();
  }
  private showStages(): void {
    const rows = this.groups.items.source[this.chosen]?.rows ?? [];
    const looked = this.points.selectedItem;
    this.points.items = rows;
    if (looked && rows.includes(looked) && this.reached === current()) {
      this.centre.showStage(looked);
      return;
    }
    this.reached = current();
    const at = rows.findIndex(({ id }) => id === current());
    const stage = Math.max(at, 0);
    this.points.selectedIndex = stage;
    if (rows[stage]) this.centre.showStage(rows[stage]);
    this.scrollTo(Math.floor(stage / IN_VIEW));
  }
  private scrollTo(page: number): void {
    this.scro_points.scrollH = Math.min(Math.max(0, page * (STRIP + GAP)), this.scro_points.maxH);
    this.showArrows();
  }
  private turn(by: number): void {
    this.scrollTo(Math.round(this.scro_points.scrollH / (STRIP + GAP)) + by);
  }
  private showArrows(): void {
    const { scrollH, maxH } = this.scro_points;
    this.btn_left.visible = scrollH > 0;
    this.btn_right.visible = scrollH < maxH;
  }
}
export class TianGuanPop extends PopCommon {
  static override readonly traits = { leadsToMap: true } as const;
  protected override tabs: Record<number, Tab> = { 0: { name: '', title: '试炼之塔', page: TianGuanPanel } };
}
