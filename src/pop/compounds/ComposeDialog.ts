// Three pieces of one rank become one of the next: the player taps them in a list, and takes them back from their places.
import type { ItemGridData } from '../../data/items/GridData.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import type { ItemRecord } from '../../data/items/records.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Long } from '../../net/Long.ts';
import { type ComposeRow, ItemCol } from '../../tables/items.ts';
import { UIEffect } from '../../ui/marks.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { pairs } from '../../utils/packed.ts';
import { ComposeDialogSkin } from './ComposeDialog.skin.ts';

const PLACES = 3;
const rankOf = (itemId = 0): number => cm.item[itemId]?.[ItemCol.rank] ?? 0;

export abstract class ComposeDialog extends skinned(PopUpBase, ComposeDialogSkin) {
  protected abstract readonly texts: {
    title: string;
    desc: string;
    tips: string;
    button: string /** A place is empty. */;
    missing: string;
  };
  /** Whose rows of `cm.compose` count. */
  protected abstract readonly recipeType: number;
  /** What the bag has of them. */
  protected abstract readonly candidates: readonly ItemRecord[];
  protected abstract compose(recipe: number, lids: readonly Long[]): void;

  /** What lies on the three places, each with its instance. */
  private placed: { itemId: number; lid: Long }[] = [];

  private get places() {
    return [this.item0, this.item1, this.item2];
  }
  private get recipe(): ComposeRow | undefined {
    const rank = rankOf(this.placed[0]?.itemId);
    return Object.values(cm.compose).find((row) => row?.type === this.recipeType && rankOf(pairs(row.needitem2)[0]?.[0]) === rank);
  }
  protected override myCreated(): void {
    super.myCreated();
    const { title, desc, tips, button } = this.texts;
    assign(this.txt_title, { text: title });
    assign(this.txt_desc, { text: desc });
    assign(this.txt_tips, { text: tips });
    this.btn_fight.label = button;
    this.btn_fight.on(TP, () => this.agree());
    this.list.itemTap.on((item) => this.place(item as ItemGridData));
    for (const [at, cell] of this.places.entries())
      cell.on(TP, () => {
        this.placed.splice(at, 1);
        this.draw();
      });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.bag);
    this.placed = [];
    this.draw();
  }
  override update(id: Note): void {
    if (id !== 'bag') return;
    this.placed = this.placed.filter(({ lid }) => gd.bag.bagDic[lid.toString()]);
    this.draw();
  }
  private place({ itemId = 0, lid, count = 0 }: ItemGridData): void {
    if (!count || !lid) return;
    if (this.placed.length === PLACES) {
      ncm.err('您已经选择了三个，当前无法继续选择');
      return;
    }
    this.placed.push({ itemId, lid });
    if (this.placed.length === 1) this.scro.scrollV = 0;
    this.draw();
  }
  /** After the first choice only pieces of its rank are left. */
  private draw(): void {
    const [first] = this.placed;
    const fitting = this.candidates.filter(({ itemId }) => !first || rankOf(itemId) === rankOf(first.itemId));
    this.list.items = fitting.map(({ itemId, lid, count }) => {
      const left = count - this.placed.filter((one) => one.lid.equals(lid)).length;
      // Taps choose; the mouse that rests on a piece sees its tooltip.
      return assign(GridFactory.createItemGridVo(itemId, lid, left), { from: 10, showRect: !left });
    });
    for (const [at, cell] of this.places.entries()) {
      const piece = this.placed[at];
      cell.data = piece ? assign(GridFactory.createItemGridVo(piece.itemId, piece.lid, 1), { from: 10 }) : { isNull: true };
    }
    const made = this.placed.length === PLACES ? this.recipe : undefined;
    this.item.data = made ? GridFactory.createItemGridVo(made.targetId, undefined, 1) : { isNull: true };
    this.updateUIEff(this.btn_fight, made && UIEffect.BUTTON_EFF_RED);
  }
  private agree(): void {
    if (this.placed.length < PLACES) ncm.err(this.texts.missing);
    else if (this.recipe)
      this.compose(
        this.recipe.id,
        this.placed.map(({ lid }) => lid),
      );
    else ncm.err('已是最高阶');
  }
  protected showSuccess(itemId: number): void {
    // Of a stack there may be more.
    this.placed = [];
    this.draw();
    uim.show(UIType.rewards, new UIData([{ itemId, count: 1 }]));
  }
}
