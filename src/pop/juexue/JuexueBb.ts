// The bag of war-skill books, page by page.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net } from '../../globals.ts';
import { button, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';

const [PAGE, PAGES] = [40, 4];
const FROM = 46;
const JuexueBbSkin = skin(
  { width: 848, height: 460 },
  {
    itemContainer: list(BagEquipRender, { x: 64, y: 16, columns: 10, gap: 12, virtual: false }),
    img_left: button('', { x: 334, y: 330, width: 40, height: 40, up: 'img_left', grid: 0 }),
    txt_page: label('', { x: 374, y: 340, width: 100, align: 'center' }),
    img_right: button('', { x: 474, y: 330, width: 40, height: 40, up: 'img_right', grid: 0 }),
    btn_zl: button('整 理', { x: 354, y: 396, width: 140, height: 42 }),
  },
);
export class JuexueBb extends skinned(UIBase, JuexueBbSkin) {
  private lastSelectIndex = 0;

  protected override myCreated(): void {
    this.btn_zl.on(TP, () => net.BagModel.ins().send64());
    this.img_left.on(TP, () => this.turnTo(this.lastSelectIndex - 1));
    this.img_right.on(TP, () => this.turnTo(this.lastSelectIndex + 1));
  }
  protected override refr(): void {
    this.bindSubject(gd.juexue, gd.bag);
    this.turnTo(0);
  }
  override update(id: number): void {
    if (id === 585) this.turnTo(this.lastSelectIndex);
  }
  private turnTo(page: number): void {
    this.lastSelectIndex = page;
    this.img_left.visible = page > 0;
    this.img_right.visible = page < PAGES - 1;
    this.txt_page.text = `${page + 1}/${PAGES}`;
    const books = new Map(Object.values(gd.juexue.bagDic).map((book) => [book.gridIndex, book]));
    this.itemContainer.items = Array.from({ length: PAGE }, (_, i) => {
      const cell = page * PAGE + i;
      const book = books.get(cell);
      if (book) return Object.assign(gd.forge.cloneEquip(book as never), { from: FROM, showRed: true });
      return cell < gd.juexue.maxItemGridCount ? { isNull: true } : { bagSuo: false };
    });
  }
}
