// A row of a shop that is bought with one tap, and used at once when the shop says so.
import { assign } from '../engine/assign.ts';
import { TP } from '../engine/touch.ts';
import { gd, net } from '../globals.ts';
import { Renderer } from '../kit/renderer.ts';
import { button, image, label, list, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import type { StoreRow } from '../tables/shops.ts';
import { BoxUtil } from '../utils/BoxUtil.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import type { IObserver } from '../utils/Subject.ts';
import { BagEquipRender42, itemCell } from './cells.ts';
import { itemName } from './itemName.ts';
import { runningText } from './RunningText.ts';

export const fastBuySkin = (width = 380) =>
  skin(
    { width, height: 104 },
    {
      bg: image('cell', { width, height: 104, grid: 8 }),
      cell: itemCell({ x: 12, y: 22 }),
      things: list(BagEquipRender42, { x: 12, y: 8, columns: Number.POSITIVE_INFINITY, gap: 6 }),
      txt_add: runningText({ x: 84, width: width - 200 }),
      txt_desc: label('', { width: width - 200, size: 14, color: 'plain' }),
      icon: image('', { width: 20, height: 20 }),
      txt_cost: label(''),
      txt_times: label('剩余次', { x: width - 112, y: 20, width: 100, size: 14, align: 'center' }),
      btn_buy: button('购买', { x: width - 112, y: 44, width: 100 }),
    },
  );
export const FastBuyStoreItemSkin = fastBuySkin();

export class StoreFastBuyRender extends skinned(Renderer<StoreRow>, FastBuyStoreItemSkin) implements IObserver {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_buy.on(TP, () => this.buy());
    gd.store.addObserver(this);
    this.owns(() => gd.store.removeObserver(this));
  }
  protected buy(): void {
    gd.store.commonBuy(this.data, 1);
  }
  override get data(): StoreRow {
    return super.data;
  }
  override set data(row: StoreRow) {
    if (row && row !== super.data) net.StoreModel.ins().askOffer(row.id);
    super.data = row;
  }
  /** Whatever the shop tells may concern its price and what is left. */
  update(): void {
    if (this.data) this.dataChanged();
  }
  protected override dataChanged(): void {
    const { data: row, txt_add, txt_desc, txt_cost, icon, txt_times } = this;
    const items = BoxUtil.getItemOrBox(row.itemId);
    const [item, ...more] = items;
    const isPack = more.length > 0;
    this.cell.visible = txt_add.visible = !isPack;
    this.cell.data = item;
    this.things.items = isPack ? items : [];
    this.btn_buy.label = row.autoUse ? '购买使用' : '购买';
    assign(txt_add, itemName(item?.itemId));
    txt_desc.markup = row.showText;
    txt_add.y = row.showText ? 16 : 28;
    txt_cost.y = isPack ? 78 : row.showText ? 68 : 56;
    txt_desc.y = isPack ? 56 : 43;
    txt_desc.x = icon.x = isPack ? 12 : 84;
    txt_cost.x = icon.x + 24;
    txt_cost.text = gd.store.getStoreItemPrice(row);
    assign(icon, { source: CommonUtils.getMoneyIcon(row.moneyType), y: txt_cost.y });
    // The player's own limit, or that of all.
    const limits = [gd.store.getLimitCount(row), gd.store.getAllLimitCount(row)].filter((left) => left >= 0);
    txt_times.text = limits.length ? `剩余${Math.min(...limits)}次` : '';
    this.btn_buy.enabled = !limits.includes(0);
  }
}
