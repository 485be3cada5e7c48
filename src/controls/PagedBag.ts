// A bag of its own, page by page: books, cards. It says what lies where; the rest is alike.
import type { GridData } from '../data/items/GridData.ts';
import type { Note } from '../data/notifications.ts';
import { assign } from '../engine/assign.ts';
import { TP } from '../engine/touch.ts';
import { gd } from '../globals.ts';
import { button, label, list, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';
import { BagEquipRender } from './BagEquipRender.ts';

const PAGES = 4;
const FROM = 46;
const PagedBagSkin = skin(
  { width: 848, height: 460 },
  {
    itemContainer: list(BagEquipRender, { y: 16, gap: 12, virtual: false }),
    img_left: button('', { x: 334, y: 346, width: 40, height: 40, up: 'img_left', grid: 0 }),
    txt_page: label('', { x: 374, y: 356, width: 100, align: 'center' }),
    img_right: button('', { x: 474, y: 346, width: 40, height: 40, up: 'img_right', grid: 0 }),
    btn_zl: button('整 理', { x: 354, y: 404, width: 140, height: 42 }),
  },
);
export abstract class PagedBag extends skinned(UIBase, PagedBagSkin) {
  private lastSelectIndex = 0;
  protected abstract readonly columns: number;
  /** Cells of a page. */
  protected abstract readonly size: number;
  protected abstract readonly changed: Note;
  protected abstract get bag(): { bagDic: Record<string, { gridIndex: number }>; maxItemGridCount: number };
  protected abstract tidy(): void;

  protected override myCreated(): void {
    this.itemContainer.columns = this.columns;
    this.itemContainer.x = (this.width - this.columns * 72 + 12) / 2;
    this.btn_zl.on(TP, () => this.tidy());
    this.img_left.on(TP, () => this.turnTo(this.lastSelectIndex - 1));
    this.img_right.on(TP, () => this.turnTo(this.lastSelectIndex + 1));
  }
  protected override refr(): void {
    this.bindSubject(gd.juexue, gd.warrior, gd.bag);
    this.turnTo(0);
  }
  override update(id: Note): void {
    if (id === this.changed) this.turnTo(this.lastSelectIndex);
  }
  private turnTo(page: number): void {
    this.lastSelectIndex = page;
    this.img_left.visible = page > 0;
    this.img_right.visible = page < PAGES - 1;
    this.txt_page.text = `${page + 1}/${PAGES}`;
    const { bagDic, maxItemGridCount } = this.bag;
    const things = new Map(Object.values(bagDic).map((one) => [one.gridIndex, one]));
    this.itemContainer.items = Array.from({ length: this.size }, (_, i) => {
      const cell = page * this.size + i;
      const one = things.get(cell);
      if (one) return assign(gd.forge.cloneEquip(one as GridData), { from: FROM, showRed: true });
      return cell < maxItemGridCount ? { isNull: true } : { bagSuo: false };
    });
  }
}
