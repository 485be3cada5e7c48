// Three books of a level are exchanged for another one; and all skills of a page with what they give.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { itemCell } from '../../controls/cells.ts';
import { itemName } from '../../controls/itemName.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Long } from '../../net/Long.ts';
import { ItemCol } from '../../tables/items.ts';
import { UIEffect } from '../../ui/marks.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { OWN_TAPS } from './JuexueIcon.ts';

type Row = { itemId: number; count: number; from: number };
/** The message that names the new book. */
const MADE = 31007;
const WIDTH = 560;
const chosen = (at: number) => itemCell({ x: 90 + at * 84, y: 70 });
const JuexueComposeSkin = popSkin(
  { title: '战技兑换', width: WIDTH, height: 460 },
  {
    ...{ item0: chosen(0), item1: chosen(1), item2: chosen(2) },
    img_arrow: image('img_right', { x: 346, y: 84, width: 32, height: 32 }),
    item: itemCell({ x: 400, y: 70 }),
    txt_how: label('放入三本同级战技，兑换一本新的战技', { y: 146, width: WIDTH, align: 'center', size: 13, color: 'quiet' }),
    scro: scroller({ x: 26, y: 174, width: 510, height: 214 }, { list: list(BagEquipRender, { columns: 7, gap: 12, virtual: false }) }),
    btn_fight: button('兑 换', { x: WIDTH / 2 - 75, y: 402, width: 150, height: 42 }),
  },
);
export class JuexueComposeDialog extends skinned(PopUpBase, JuexueComposeSkin) {
  private iconArr: number[] = [];

  private get places() {
    return [this.item0, this.item1, this.item2];
  }
  protected override myCreated(): void {
    super.myCreated();
    this.list.itemTap.on((cell) => cell?.itemId && this.choose(cell.itemId, cell.count ?? 0));
    for (const [at, place] of this.places.entries()) place.on(TP, () => this.takeBack(at));
    this.btn_fight.on(TP, () => this.exchange());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.juexue, net.CompoundModel.ins());
    this.takeBack(-1);
  }
  override update(id: Note | number, payload?: unknown): void {
    if (id === 'bookBag') this.changeView();
    if (id !== MADE) return;
    this.takeBack(-1);
    uim.show(UIType.rewards, new UIData([{ itemId: Number(payload), count: 1 }]));
  }
  private get level(): number {
    return cm.wushu[this.iconArr[0] ?? 0]?.lv ?? 0;
  }
  /** What is left of the books; once one was chosen, only those of its level. */
  private rows(): Row[] {
    const left = new Map<number, number>();
    for (const { itemId, count } of gd.juexue.getDataFromBag()) left.set(itemId, (left.get(itemId) ?? 0) + count);
    for (const id of this.iconArr) left.set(id, (left.get(id) ?? 0) - 1);
    return [...left].flatMap(([itemId, count]) =>
      !this.level || cm.wushu[itemId]?.lv === this.level ? [{ itemId, count, from: OWN_TAPS }] : [],
    );
  }
  private choose(id: number, count: number): void {
    if (count < 1) ncm.err('当前背包已无此战技');
    else if (this.iconArr.length >= this.places.length) ncm.err('您已经选择了三个，当前无法继续选择');
    else {
      this.iconArr.push(id);
      this.changeView();
    }
  }
  /** One, or with −1 all of them. */
  private takeBack(at: number): void {
    this.iconArr = at < 0 ? [] : this.iconArr.filter((_, i) => i !== at);
    this.changeView();
  }
  private get recipe() {
    return this.iconArr.length === this.places.length ? cm.wushucompose[this.level] : undefined;
  }
  private changeView(): void {
    for (const [at, place] of this.places.entries()) {
      const itemId = this.iconArr[at];
      place.data = itemId ? { itemId, count: 1, from: OWN_TAPS } : { isNull: true };
    }
    const { recipe } = this;
    this.item.data = recipe ? { itemId: recipe.targetId, count: 1 } : { isNull: true };
    this.updateUIEff(this.btn_fight, recipe ? UIEffect.BUTTON_EFF_RED : null);
    this.list.items = this.rows();
  }
  private exchange(): void {
    const { recipe } = this;
    if (this.iconArr.length < this.places.length) ncm.err('请先放置战技');
    else if (!recipe) ncm.err('该等级的战技无法兑换');
    else
      net.CompoundModel.ins().composeBook(
        recipe.id,
        this.iconArr.map((id) => Long.from(id)),
      );
  }
}

const PreviewRowSkin = skin(
  { width: 440, height: 64 },
  {
    bg: image('cell', { width: 440, height: 64, grid: 8 }),
    cell: itemCell({ x: 2, y: 2 }),
    txt_name: label('', { x: 76, y: 10, size: 17 }),
    txt_attr: label('', { x: 76, y: 36, size: 14 }),
  },
);
class JuexuePreviewRender extends skinned(Renderer<number>, PreviewRowSkin) {
  protected override dataChanged(): void {
    this.cell.data = { itemId: this.data, count: 1 };
    assign(this.txt_name, itemName(this.data));
    this.txt_attr.markup = CommonUtils.getAttr(cm.item[this.data]?.[ItemCol.attributes], { perLine: 3, padTo: 20 });
  }
}
const PreviewSkin = popSkin(
  { title: '战技总览', width: 492, height: 440 },
  {
    scro: scroller(
      { x: 26, y: 60, width: 444, height: 360 },
      { list_learned: list(JuexuePreviewRender, { gap: 6, empty: '尚未修炼战技' }) },
    ),
  },
);
/** Opened with a page and a role. */
export class JuexuePreviewDialog extends skinned(PopUpBase, PreviewSkin) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.juexue);
    this.draw();
  }
  override update(): void {
    this.draw();
  }
  private draw(): void {
    const slots = gd.juexue.getJuexueList(Number(this.opd.data) || 1, this.opd.num(0) || 1);
    this.list_learned.items = Object.values(slots).map(({ id }) => id);
  }
}
