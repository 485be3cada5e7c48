// The shopping trolley: the more lies in it, the less the whole of it costs.
import { itemCell } from '../../controls/cells.ts';
import { itemName } from '../../controls/itemName.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, ncm, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, type SkinParts, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { TrolleyRow } from '../../tables/activities.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { UIEffect } from '../../ui/marks.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, below, PAGE, PAGE_TOP } from '../activity/activitySkin.ts';

type Entry = { trolleyId: number; count: number };
const inCart = (id: number): number => gd.activity.trolleyarr.myTrolleyList?.find((one) => one?.trolleyId === id)?.count ?? 0;

const rowSkin = <P extends SkinParts>(width: number, parts: P) =>
  skin(
    { width, height: 84 },
    {
      bg: image('cell', { width, height: 84, grid: 8 }),
      cell: itemCell({ x: 12, y: 12 }),
      txt_name: label('', { x: 84, y: 14, width: width - 200 }),
      txt_price: label('', { x: 84, y: 36, width: width - 200, size: 14, color: 'golden' }),
      txt_count: label('', { x: 84, y: 56, width: width - 200, size: 14, color: 'quiet' }),
      ...parts,
    },
  );
const GoodsSkin = rowSkin(348, { btn_buy: button('加入购物车', { x: 228, y: 24, width: 112 }) });
export class ActivityTrolleyRender extends skinned(Renderer<{ cfg: TrolleyRow }>, GoodsSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_buy.on(TP, () => net.ActivityModel.ins().putInTrolley(this.data.cfg.id, 1));
  }
  protected override dataChanged(): void {
    const { id, item: goods, price, limit } = this.data.cfg;
    const [item] = BoxUtil.getItemOrBox(goods);
    this.cell.data = item;
    assign(this.txt_name, itemName(item?.itemId));
    this.txt_price.text = `${price}灵符`;
    this.txt_count.text = `已加购：${inCart(id)}/${limit}`;
    this.btn_buy.enabled = inCart(id) < limit;
  }
}
const CART = { width: 460, height: 400 };
const EntrySkin = rowSkin(CART.width - 40, { btn_remove: button('移 除', { x: 328, y: 24, width: 80 }) });
export class ActivityTrolleyShopRender extends skinned(Renderer<{ arr: Entry; activityid: number }>, EntrySkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_remove.on(TP, () => net.ActivityModel.ins().putInTrolley(this.data.arr.trolleyId, -1));
  }
  protected override dataChanged(): void {
    const { arr, activityid } = this.data;
    const row = cm.trolley[activityid]?.[arr.trolleyId];
    const [item] = BoxUtil.getItemOrBox(row?.item);
    this.cell.data = item;
    assign(this.txt_name, itemName(item?.itemId));
    this.txt_price.text = row ? `${row.price}灵符 × ${arr.count}` : '';
    this.txt_count.text = row ? `小计：${row.price * arr.count}灵符` : '';
  }
}

const TrolleySkin = activitySkin({
  txt_cart: label('', { x: 4, y: PAGE_TOP + 9, width: 500 }),
  btn_shopping: button('购物车', { x: 588, y: PAGE_TOP, width: 116, height: 36 }),
  scro: scroller(below(PAGE_TOP + 44), { list: list(ActivityTrolleyRender, { columns: 2, gap: 8 }) }),
  show_shop: group(
    { width: PAGE.width, height: PAGE.height, visible: false, touchEnabled: true },
    {
      shade: image('shade', { width: PAGE.width, height: PAGE.height }),
      bg_shop: image('panel', { x: 122, y: 30, ...CART, grid: 48 }),
      txt_shop: label('购物车', { x: 122, y: 46, width: CART.width, align: 'center', size: 18, color: 'heading' }),
      closeBtn: button('', { x: 538, y: 38, width: 36, height: 36, up: 'btn-close' }),
      scro_shop: scroller(
        { x: 142, y: 82, width: CART.width - 24, height: 264 },
        { shoplist: list(ActivityTrolleyShopRender, { gap: 8 }) },
      ),
      txt_zj: label('', { x: 146, y: 362, width: 200 }),
      txt_zkzj: label('', { x: 146, y: 388, width: 200, color: 'golden' }),
      btn_inte: button('结 算', { main: true, x: 442, y: 368, width: 116, height: 40 }),
    },
  ),
});
export class ActivityTrolley extends skinned(ActivityPage, TrolleySkin) {
  protected override readonly redraws = new Set<Note>(['trolley']);
  private nowprice = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_shopping.on(TP, () => this.showCart(true));
    this.closeBtn.on(TP, () => this.showCart(false));
    this.btn_inte.on(TP, () => this.checkOut());
  }
  private showCart(on: boolean): void {
    this.show_shop.visible = on;
  }
  protected override updateInfo(): void {
    const { id: activityid } = this.actMsg;
    const rows = cm.trolley[activityid] ?? {};
    const goods = Object.values(rows).filter((row) => !!row && Logic.checkCondition(row.showCondition)) as TrolleyRow[];
    const entries = (gd.activity.trolleyarr.myTrolleyList ?? []).filter((one) => !!one);
    this.list.items = goods.sort((a, b) => a.index - b.index).map((cfg) => ({ cfg }));
    this.shoplist.items = entries.map((arr) => ({ arr, activityid }));
    this.nowprice = entries.reduce((sum, { trolleyId, count }) => sum + (rows[trolleyId]?.price ?? 0) * count, 0);
    const pieces = entries.reduce((sum, { count }) => sum + count, 0);
    this.txt_cart.markup = pieces ? `已加购${Html.str(pieces, 'good')}件商品` : '购物车还是空的';
    this.txt_zj.text = `当前总价:${this.nowprice}`;
    this.txt_zkzj.text = `折扣总价:${gd.activity.trolleyarr.discountPrice ?? 0}`;
    this.updateUIEff(this.btn_shopping, entries.length ? UIEffect.BUTTON_EFF_RED : null);
  }
  private checkOut(): void {
    const { discountPrice = 0 } = gd.activity.trolleyarr;
    if (!this.nowprice || !discountPrice) {
      ncm.err('购物车已清空，请加购后结算');
      return;
    }
    const tenths = Number(((discountPrice / this.nowprice) * 10).toFixed(2));
    alertDlgManager.showAlertById(
      QuestionId.checkOut,
      (answer) => {
        if (answer === 'AGREE') net.ActivityModel.ins().checkOutTrolley(this.actMsg.id);
      },
      [tenths, discountPrice],
    );
  }
}
