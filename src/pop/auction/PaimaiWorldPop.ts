// What is on offer: to everybody, to the guild, what the player bids on and what she follows.
import { dropDown } from '../../controls/DropDown.ts';
import type { Note } from '../../data/notifications.ts';
import { PaimaiRadio, type Product } from '../../data/PaimaiData.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Logic } from '../../utils/Logic.ts';
import { type Category, categories, isIn } from './categories.ts';
import { PaimaiWorldRender, ROW_WIDTH } from './PaimaiWorldRender.ts';

const LEFT = 848 - ROW_WIDTH;
const TIERS = ['一', '二', '三', '四'];

const CategorySkin = skin(
  { width: LEFT - 8, height: 40 },
  { btn: button('', { width: LEFT - 8, height: 40, up: 'subtab', down: 'subtab-on' }) },
);
class CategoryRender extends skinned(Renderer<Category>, CategorySkin) {
  protected override dataChanged(): void {
    this.btn.label = this.data.name;
  }
  protected override selectedChanged(): void {
    this.btn.up = this.selected ? 'subtab-on' : 'subtab';
    this.btn.down = 'subtab-on';
  }
}

const head = (text: string, x: number, width: number) =>
  button(text, { x: LEFT + x, width, height: 32, up: 'subtab', down: 'subtab-on', size: 15 });
const PaimaiWorldPopSkin = skin(
  { width: 848, height: 418 },
  {
    big: scroller({ y: 0, width: LEFT - 8, height: 418, bar: false }, { bigRenderArr: list(CategoryRender, { gap: 4 }) }),
    group_time: head('剩余时间', 236, 110),
    group_now: head('当前价', 350, 92),
    group_once: head('一口价', 448, 92),
    scro: scroller(
      { x: LEFT, y: 38, width: ROW_WIDTH, height: 380 },
      { list_item: list(PaimaiWorldRender, { gap: 6, empty: '暂无商品' }) },
    ),
    txt_career: dropDown({ x: LEFT, width: 112 }),
    txt_rank: dropDown({ x: LEFT + 118, width: 112 }),
  },
);

type Measure = (product: Product) => number;
const timeLeft: Measure = (product) => gd.paimai.timesOf(product).ends;

export class PaimaiWorldPop extends skinned(UIBase, PaimaiWorldPopSkin) {
  protected readonly kind: number = PaimaiRadio.WORLD;
  private sorting: { by: Measure; up: boolean } | null = null;
  /** Which way each column sorts next. */
  private readonly ascends = new Map<Measure, boolean>();

  protected override myCreated(): void {
    super.myCreated();
    const columns = [
      [this.group_time, timeLeft],
      [this.group_now, ({ curBiddingPrice }: Product) => curBiddingPrice],
      [this.group_once, (product: Product) => gd.paimai.onceOf(product)],
    ] as const;
    for (const [column, by] of columns) column.on(TP, () => this.sort(by));
    this.txt_career.options = [0, 1, 2, 3].map((value) => ({ value, name: value ? Logic.getCareerName(value) : '全部职业' }));
    this.txt_rank.options = [{ value: 0, name: '全部阶级' }, ...TIERS.map((tier, i) => ({ value: i + 1, name: `${tier}阶` }))];
    this.txt_career.change.on((career) => {
      gd.paimai.curCareer = career;
      this.getPmList();
    });
    this.txt_rank.change.on((tier) => {
      gd.paimai.curRank = tier;
      this.getPmList();
    });
    this.bigRenderArr.choice.on(() => this.draw());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.paimai, gd.bag);
    gd.paimai.selectTab = this.kind;
    this.txt_career.value = gd.paimai.curCareer;
    this.txt_rank.value = gd.paimai.curRank;
    this.bigRenderArr.items = categories();
    this.bigRenderArr.selectedIndex = 0;
    net.BourseModel.ins().askList(PaimaiRadio.MyPuton, 0, 0);
    this.getPmList();
  }
  override update(id: Note): void {
    if (id === 'auctionGoods') this.draw();
  }
  private getPmList(): void {
    net.BourseModel.ins().askList(this.kind, gd.paimai.curCareer, gd.paimai.curRank);
    this.scro.scrollV = 0;
  }
  private sort(by: Measure): void {
    const up = this.ascends.get(by) ?? true;
    this.ascends.set(by, !up);
    this.sorting = { by, up };
    this.draw();
    this.scro.scrollV = 0;
  }
  private draw(): void {
    const { paimai } = gd;
    const category = this.bigRenderArr.selectedItem?.id ?? 0;
    const shown = (paimai.paimaiListData ?? []).filter(
      (one) =>
        paimai.isForConsignment(one.itemBean?.itemId ?? 0) === !!paimai.paimaiOrJishou &&
        isIn(one, category) &&
        (this.kind !== PaimaiRadio.Attention || one.followed),
    );
    const { sorting } = this;
    if (sorting) shown.sort((a, b) => (sorting.by(a) - sorting.by(b)) * (sorting.up ? 1 : -1) || timeLeft(a) - timeLeft(b));
    this.list_item.items = shown;
  }
}
const listOf = (kind: number): (new () => PaimaiWorldPop) =>
  class extends PaimaiWorldPop {
    protected override readonly kind = kind;
  };
export const GuildOffers = listOf(PaimaiRadio.UNION);
export const OwnBids = listOf(PaimaiRadio.MyJingpai);
export const Followed = listOf(PaimaiRadio.Attention);
