// Leaders whom one fights alone, a few times a day; whoever is strong enough can have it done at once.
import { rewardList } from '../../controls/cells.ts';
import { monsterFigure } from '../../controls/MonsterFigure.ts';
import type { Note } from '../../data/notifications.ts';
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, ncm, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { DuplicateRow } from '../../tables/maps.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { TextId } from '../../tables/names/texts.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { type Pair, pairs } from '../../utils/packed.ts';

const PERSONAL = 43;
const HEADS = 57;
const ROOM = 6;
const REBIRTH_POINTS = 11;
/** The rows above the first one that needs scrolling. */
const IN_VIEW = 4;
const ROW = { width: 250, height: 87 };
const STEP = 95;

const leftToday = ({ id }: DuplicateRow) => gd.boss.dupCountData[id] ?? 0;
const owned = (itemId: number) => (itemId === REBIRTH_POINTS ? gd.player.curRepair : gd.bag.getCount(itemId, { merge: true }));
const costOf = (packed: string | undefined): Pair | undefined => pairs(packed)[0];

const PersonalBossListSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_select: image('cell-on', { ...ROW, grid: 8, visible: false }),
  img_head: image('', { x: 12, y: 13, width: 60, height: 60 }),
  txt_name: label('', { x: 84, y: 16, width: 160, size: 16, color: 'heading' }),
  txt_count: label('', { x: 84, y: 46, width: 160, size: 14 }),
});
class PersonalBossListRender extends skinned(Renderer<DuplicateRow>, PersonalBossListSkin) {
  protected override selectedChanged(): void {
    this.img_select.visible = this.selected;
  }
  protected override dataChanged(): void {
    const { monsterId = 0, name, condition } = this.data;
    const count = leftToday(this.data);
    const open = Logic.checkCondition(condition);
    this.img_head.source = ResUrl.url(cm.getMonsterConfig(monsterId)?.head ?? '', HEADS);
    this.txt_name.text = name;
    this.txt_count.markup = open ? `今日次数：${Html.met(count)}` : Html.wrap(Logic.getDiscontentCondition(condition), 'bad');
  }
}

const STAGE = { x: 262, width: 586 };
const PersonalBossSkin = skin(
  { width: 848, height: 460 },
  {
    scro: scroller(
      { width: ROW.width, height: 460 },
      { bosses: list(PersonalBossListRender, { gap: STEP - ROW.height, empty: '暂无个人首领' }) },
    ),
    bg: image('cell', { ...STAGE, height: 460, grid: 8 }),
    // The tallest have horns, which the name leaves free.
    figure: monsterFigure({ x: 555, y: 208, scaleX: 0.68, scaleY: 0.68 }),
    txt_name: label('', { x: STAGE.x + 20, y: 16, size: 19, bold: true, color: 'heading' }),
    img_rules: image('help', { x: 806, y: 12, width: 28, height: 28, touchEnabled: true }),
    txt_rewards: label('奖励预览', { ...STAGE, y: 234, align: 'center', size: 15, color: 'caption' }),
    grp_rewards: group({ ...STAGE, y: 258, height: 60 }, { rewards: rewardList() }),
    btn_go: button('挑 战', { main: true, x: 485, y: 404, width: 140, height: 42 }),
    btn_finish: button('立即完成', { x: 640, y: 404, width: 140, height: 42 }),
  },
);
export class PersonalBossPop extends skinned(UIBase, PersonalBossSkin) {
  private listData: DuplicateRow[] = [];
  private selIndex = 0;
  private firstIndex = true;
  private isFirst = true;

  private get nowInfo(): DuplicateRow | undefined {
    return this.listData[this.selIndex];
  }
  protected override myCreated(): void {
    super.myCreated();
    this.bosses.itemTap.on((_row, index) => {
      this.selIndex = index;
      this.firstIndex = false;
      this.showBossData();
    });
    this.btn_go.on(TP, () => this.nowInfo && net.DuplicateModel.ins().enter(this.nowInfo.id));
    this.btn_finish.on(TP, () => this.complete());
    this.img_rules.on(TP, () => showRules(TextId.personalBosses));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.boss, gd.bag);
    this.showInfo();
  }
  override update(id: Note): void {
    if (id === 'instanceEntries' || id === 'instanceEntry') {
      this.showInfo();
      this.firstIndex = false;
    }
    if (id === 'bag') this.showBossData();
  }
  private showInfo(): void {
    const offered = (row: DuplicateRow | undefined): row is DuplicateRow =>
      row?.duplicateType === PERSONAL &&
      Logic.checkCondition(String(row.showCondition ?? '')) &&
      !(!Logic.mayBuy() && row.showText?.includes('充值'));
    this.listData = Object.values(cm.duplicate).filter(offered);
    if (this.firstIndex)
      this.selIndex = Math.max(
        0,
        this.listData.findIndex((row) => leftToday(row) > 0 && Logic.checkCondition(row.condition)),
      );
    this.bosses.items = this.listData;
    this.bosses.selectedIndex = this.selIndex;
    if (this.isFirst && this.selIndex > IN_VIEW) {
      this.isFirst = false;
      clock.tween(this.scro).to({ scrollV: STEP * (this.selIndex - IN_VIEW) }, 100);
    }
    this.showBossData();
  }
  private showBossData(): void {
    const { monsterId = 0, showRewards = 0, condition, param, consume } = this.nowInfo ?? {};
    this.figure.stand(monsterId);
    this.txt_name.text = cm.getMonsterConfig(monsterId)?.name ?? '';
    this.rewards.items = BoxUtil.getBoxList(showRewards, ';', -1, -1) ?? [];
    this.rewards.x = (STAGE.width - this.rewards.contentWidth) / 2;
    this.btn_go.filters = Logic.checkCondition(condition) ? null : [grey()];
    const atOnce = Logic.checkCondition(String(cm.global[GlobalId.personalBossAtOnce]?.value ?? ''));
    this.btn_finish.visible = atOnce;
    this.btn_go.x = atOnce ? 330 : 485;
    this.showCost(1, '挑战消耗：', param);
    this.showCost(2, '立即完成消耗：', atOnce ? consume : undefined);
  }
  private showCost(slot: number, costStr: string, cost: string | undefined): void {
    this.addUseConsumption(cost ? { cost, costStr, addbol: true, needShowAll: true } : null, 440, 304 + 30 * slot, true, 0, slot);
  }

  /** What stands against completing it at once, besides its costs. */
  private refusal(row: DuplicateRow): string {
    if (!Logic.checkCondition(row.condition)) return Logic.getDiscontentCondition(row.condition);
    if (leftToday(row) < 1) return '今日次数已用完';
    return gd.bag.emptyItemGridCount < ROOM ? '背包格子不足6个，不能使用' : '';
  }
  private complete(): void {
    const row = this.nowInfo;
    if (!row) return;
    const refusal = this.refusal(row);
    const [entry, finish] = [costOf(row.param), costOf(row.consume)];
    const short = [entry, finish].find((cost) => cost && owned(cost[0]) < cost[1]);
    const send = () => net.DuplicateModel.ins().completeAtOnce(row.id);
    if (refusal) ncm.err(refusal);
    else if (!entry || !finish) return;
    else if (short) gd.bag.showLack(short[0]);
    else
      askOnce({ ask: QuestionId.finishBossAtOnce, flag: [gd.activity, 'PerbossTips'] }, send, `${Logic.priceName(finish[0])}*${finish[1]}`);
  }
}
