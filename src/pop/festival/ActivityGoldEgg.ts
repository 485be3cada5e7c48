// Golden eggs: each hides a reward of the pool, and each further one costs more.
import { BagEquipRender48 } from '../../controls/cells.ts';
import { costIcon } from '../../controls/costIcon.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { NameMovieClip } from '../../engine/movie.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, net, uim } from '../../globals.ts';
import { Group } from '../../kit/group.ts';
import { Label } from '../../kit/label.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { WheelRow } from '../../tables/activities.ts';
import { ItemCol } from '../../tables/items.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { Awaited } from '../../ui/Awaited.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { type Pair, pairs } from '../../utils/packed.ts';
import { openForm } from '../../utils/rules/prices.ts';
import { UISceneEffectAnimation } from '../../world/animation/UISceneEffectAnimation.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, PAGE_TOP } from '../activity/activitySkin.ts';

const DAY = 86_400;
const [WHOLE, BROKEN] = ['act_egg0', 'act_egg1'];
const WOBBLE = [
  [20, 120],
  [-20, 120],
  [20, 120],
  [-20, 120],
  [10, 90],
  [-10, 60],
  [10, 60],
  [0, 30],
] as const;

/** `first`: the page has just opened. */
type Egg = { row: WheelRow; activityId: number; first: boolean };

const wheelOf = (activityId: number): WheelRow[] =>
  (Object.values(cm.fuliwheel[activityId] ?? {}) as WheelRow[]).filter((row) => !!row).sort((a, b) => a.index - b.index);
/** What the next smash costs, none when all eggs are smashed. */
const nextOf = (activityId: number): WheelRow | undefined =>
  cm.fuliwheel[activityId]?.[Object.keys(gd.activity.eggs.goldEggInfor[activityId] ?? {}).length + 1];
const affordable = ([itemId, count]: Pair): boolean => gd.bag.getCount(itemId, { merge: true }) >= count;
/** The way of the two in which it will be paid: the second one only when the player lacks the first. */
function paidBy(row: WheelRow | undefined): Pair {
  const [first = [0, 0], second] = pairs(row?.cost, '|');
  return !affordable(first) && second && affordable(second) ? second : first;
}

/** What the player has of both ways to pay. */
export class UseConsumptionEgg extends Group {
  show(row: WheelRow | undefined): void {
    for (const line of [...this.children]) (line as Group).dispose();
    assign(this as UseConsumptionEgg, { columns: Number.POSITIVE_INFINITY, gapX: 24 });
    for (const cost of pairs(row?.cost, '|')) this.addChild(lineOf(cost));
    this.arrange();
  }
}
function lineOf(cost: Pair): Group {
  const line = assign(new Group(), { columns: Number.POSITIVE_INFINITY, gapX: 4 });
  const [title, owned] = [new Label(), new Label()];
  title.style = owned.style = 47;
  title.text = '剩余';
  owned.markup = Html.met(gd.bag.getCount(cost[0], { merge: true }), affordable(cost));
  line.addChild(title, costIcon(openForm(cost[0])), owned);
  line.arrange();
  return line;
}

const EggSkin = skin(
  { width: 82, height: 112 },
  {
    mianGro: group(
      { x: 41, y: 100, width: 82, height: 100 },
      {
        img_egg: image('', { x: -38, y: -84, width: 76, height: 88 }),
        img_icon: image('', { x: -22, y: -74, width: 44, height: 44 }),
      },
    ),
  },
);
export class ActivityGoldEggRender extends skinned(Renderer<Egg>, EggSkin) {
  private busy = false;
  /** A refused egg is whole again. */
  private readonly smashed = new Awaited(this, () => this.dataChanged());
  private readonly prize = new UISceneEffectAnimation();

  protected override createChildren(): void {
    super.createChildren();
    this.touchEnabled = true;
    this.on(TP, () => this.onClickHandler());
    this.owns(() => this.prize.dispose());
  }
  protected override dataChanged(): void {
    const { row, activityId, first } = this.data;
    this.prize.die();
    this.smashed.end();
    this.img_egg.visible = true;
    this.busy = false;
    const reward = gd.activity.eggs.goldEggInfor[activityId]?.[row.index];
    if (reward === undefined) {
      this.img_egg.source = WHOLE;
      this.img_icon.source = '';
    } else this.showReward(cm.fuliwheel[activityId]?.[reward]);
    if (!first) return;
    this.data.first = false;
    this.mianGro.rotation = -20;
    const wobble = clock.tween(this.mianGro);
    for (const [rotation, ms] of WOBBLE) wobble.to({ rotation }, ms);
  }
  private showReward(row: WheelRow | undefined): void {
    const item = cm.item[pairs(row?.item)[0]?.[0] ?? 0];
    if (!item) return;
    const effect = Number(item[ItemCol.animatedIcon]);
    if (effect) this.prize.init(this.mianGro, effect, 66);
    this.img_icon.source = effect ? '' : ResUrl.url(item[ItemCol.icon] ?? '', 8);
    this.img_egg.source = BROKEN;
  }
  private onClickHandler(): void {
    const { activityId, row } = this.data;
    const next = nextOf(activityId);
    if (this.busy || this.img_egg.source !== WHOLE || !next) return;
    const [itemId, count] = paidBy(next);
    // The server says what is missing.
    if (!affordable([itemId, count])) net.ActivityModel.ins().smashEgg(activityId, row.index);
    else askOnce(QuestionId.smashEgg, () => this.playEffEff(activityId, row.index), `${Logic.priceName(itemId)}*${count}`);
  }
  private playEffEff(activityId: number, egg: number): void {
    if (this.busy) return;
    this.busy = true;
    this.img_egg.visible = false;
    const smash = this.mianGro.addChild(assign(new NameMovieClip(), { source: 'eggEff', x: -42, y: -82, measurable: false }));
    smash.play(1);
    // Once, whether or not its pictures came.
    this.after(600, () => {
      smash.dispose();
      this.smashed.begin();
      net.ActivityModel.ins().smashEgg(activityId, egg);
    });
  }
}

const GoldEggSkin = activitySkin({
  txt_pool: label('奖 池', { x: 8, y: PAGE_TOP + 18, width: 60, color: 'heading' }),
  list_item: list(BagEquipRender48, { x: 76, y: PAGE_TOP + 6, columns: Number.POSITIVE_INFINITY, gap: 12 }),
  img_desc: button('规 则', { x: 620, y: PAGE_TOP + 8, width: 84, height: 32 }),
  panel: image('cell', { y: 178, width: 704, height: 176, grid: 8 }),
  list_eggItem: list(ActivityGoldEggRender, { x: 10, y: 214, columns: 8, gap: 4 }),
  txt_next: label('点击金蛋，消耗', { x: 220, y: 376, width: 120, align: 'right' }),
  img_icon: image('', { x: 346, y: 370, width: 30, height: 30 }),
  txt_need: label('', { x: 380, y: 376, width: 120 }),
});
export class ActivityGoldEgg extends skinned(ActivityPage, GoldEggSkin) {
  private readonly cost = new UseConsumptionEgg();

  protected override get endless(): number {
    return 999 * DAY;
  }

  protected override myCreated(): void {
    super.myCreated();
    this.addChild(this.cost);
    this.img_desc.on(TP, () => uim.showOrHide(UIType.rules, new UIData(0, this.actMsg.description)));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.bag);
    this.updateInfor(true);
  }
  override update(id: Note): void {
    if (id === 'goldenEggs') this.updateInfor();
    if (id === 'bag') this.updateCost();
  }
  protected override updateInfo(): void {}
  updateInfor(first = false): void {
    const { id } = this.actMsg;
    const rows = wheelOf(id);
    this.list_item.items = rows.flatMap((row) => {
      const [cell] = BoxUtil.getItemOrBox(row.item);
      return cell ? [assign(cell, { taken: row.index in (gd.activity.eggs.EggIndexInfor[id] ?? {}) })] : [];
    });
    this.list_eggItem.items = rows.map((row) => ({ row, activityId: id, first }));
    this.updateCost();
  }
  updateCost(): void {
    const next = nextOf(this.actMsg.id);
    const row = next ?? wheelOf(this.actMsg.id)[0];
    if (!row) return;
    const [itemId, count] = next ? paidBy(next) : (pairs(row.cost, '|')[0] ?? [0, 0]);
    this.img_icon.source = ResUrl.url(cm.item[itemId]?.[ItemCol.icon] ?? '', 8);
    this.txt_need.text = `：${next ? count : 0}个`;
    this.cost.show(row);
    this.cost.position.set((this.width - this.cost.width) >> 1, 426);
  }
}
