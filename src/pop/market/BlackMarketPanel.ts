// The black market: equipment for renown, page by page.
import { itemCell } from '../../controls/cells.ts';
import { dropDown } from '../../controls/DropDown.ts';
import { itemName } from '../../controls/itemName.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Bourse } from '../../net/modules/bourse.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { CAREERS, careerOf } from '../../utils/careers.ts';
import { Logic } from '../../utils/Logic.ts';

const RENOWN = 13;
const PAGES = 30;
const [ENOUGH, SHORT] = [50, 49];
/** The player's and the hero's careers together. */
const BOTH = 4;
const TYPES = ['全部类型', '常规', '特戒', '圣灵', '生肖', '其他'];

type Page = Payload<typeof Bourse, 131023>;
type Entry = { equiptype: number; page: number; sel1: number; sel2: number; dat: NonNullable<Page['itemList'][number]> };

const SIZE = { width: 274, height: 92 };
const BlackMarketRenderSkin = skin(SIZE, {
  bg: image('cell', { ...SIZE, grid: 8 }),
  cell: itemCell({ x: 12, y: 16 }),
  txt_name: label('', { x: 84, y: 12, width: 182, height: 22 }),
  icon: image('', { x: 84, y: 40, width: 20, height: 20 }),
  txt_price: label('', { x: 108, y: 39 }),
  txt_left: label('', { x: 84, y: 64, size: 14, color: 'quiet' }),
  btn_buy: button('兑 换', { x: 178, y: 50, width: 84, height: 32 }),
});
class BlackMarketRender extends skinned(Renderer<Entry>, BlackMarketRenderSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_buy.on(TP, () => net.BourseModel.ins().buyFromBlackMarket(this.data.equiptype, this.data.dat.id));
  }
  protected override dataChanged(): void {
    const { itemId, count, price, left } = this.data.dat;
    this.cell.data = { itemId, count };
    assign(this.txt_name, itemName(itemId));
    this.icon.source = CommonUtils.getMoneyIcon(RENOWN);
    this.txt_price.text = price;
    this.txt_price.color = Logic.getCol(gd.bag.getCount(RENOWN, { merge: true }) >= price ? ENOUGH : SHORT);
    this.txt_left.text = `今日剩余${left}`;
    this.btn_buy.enabled = left > 0;
  }
}

const BlackMarketPanelSkin = skin(
  { width: 848, height: 460 },
  {
    kinds: radioGroup(
      {},
      { btn_com: radio('普 通', 1, { width: 100, height: 34 }), btn_native: radio('珍 品', 2, { x: 106, width: 100, height: 34 }) },
    ),
    txt_my: label('', { x: 500, y: 6, width: 200, align: 'right' }),
    txt_way: button('获取积分', { x: 712, width: 136, height: 34 }),
    scro: scroller(
      { y: 44, width: 848, height: 370 },
      { itemList: list(BlackMarketRender, { columns: 3, gap: 10, empty: '这一页没有商品' }) },
    ),
    btn_left: button('上一页', { x: 280, y: 424, width: 92, height: 34 }),
    txt_page: label('', { x: 380, y: 424, width: 88, height: 34, align: 'center', valign: 'middle' }),
    btn_right: button('下一页', { x: 476, y: 424, width: 92, height: 34 }),
    txt_career: dropDown({ x: 222, y: 1, width: 116 }),
    txt_equip: dropDown({ x: 344, y: 1, width: 116 }),
  },
);
export class BlackMarketPanel extends skinned(UIBase, BlackMarketPanelSkin) {
  equiptype = 1;
  private page = 1;
  private sel1 = 0;
  private sel2 = 0;
  private curlist: Page | null = null;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_left.on(TP, () => this.turn(this.page - 1));
    this.btn_right.on(TP, () => this.turn(this.page + 1));
    this.txt_way.on(TP, () => CommonUtils.quickGetItem(RENOWN));
    this.kinds.change.on((kind) => {
      this.equiptype = kind;
      this.sendMsg();
    });
    this.txt_career.change.on((career) => {
      this.sel1 = career === BOTH ? bothCareers() : career;
      this.sendMsg();
    });
    this.txt_equip.change.on((type) => {
      this.sel2 = type;
      this.sendMsg();
    });
    this.txt_equip.options = TYPES.map((name, value) => ({ name, value }));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.paimai, gd.bag);
    this.kinds.selectedValue = this.equiptype = 1;
    const careers = CAREERS.map(({ name, id: value }) => ({ name, value }));
    const both = { name: ` ${careerOf(gd.player.career).short}+${careerOf(gd.hero.career).short}`, value: BOTH };
    this.txt_career.options = [{ name: '全部职业', value: 0 }, ...careers, ...(Logic.haveHero() ? [both] : [])];
    this.updateIcon();
    this.sendMsg();
    if (!gd.angler.firstBlackHint) return;
    gd.angler.firstBlackHint = false;
    gd.angler.sendNotif('dots');
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'bidAnswer') this.curlist = payload as Page;
    if (id === 'currencies') this.updateIcon();
    if (id === 'bidAnswer' || id === 'currencies') this.updateInfor();
  }
  private turn(page: number): void {
    if (page < 1 || page > PAGES) return;
    this.page = page;
    this.scro.scrollV = 0;
    this.sendMsg();
  }
  private sendMsg(): void {
    const { equiptype, page, sel1, sel2 } = this;
    this.txt_page.text = `${page}/${PAGES}`;
    this.btn_left.enabled = page > 1;
    this.btn_right.enabled = page < PAGES;
    net.BourseModel.ins().askBlackMarket(equiptype, page, sel1, sel2);
  }
  private updateInfor(): void {
    const { equiptype, page, sel1, sel2 } = this;
    this.itemList.items = (this.curlist?.itemList ?? []).flatMap((dat) => (dat ? { equiptype, page, sel1, sel2, dat } : []));
  }
  private updateIcon(): void {
    this.txt_my.text = `我的积分：${gd.bag.getCount(RENOWN, { merge: true })}`;
  }
}
/** "13" for the careers 1 and 3. */
function bothCareers(): number {
  const [one, other] = [gd.player.career, gd.hero.career].sort((a, b) => a - b) as [number, number];
  return 10 * one + other;
}
