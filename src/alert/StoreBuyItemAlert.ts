// Buys one row of a shop: how many, and what they cost.
import { packName } from '../controls/itemName.ts';
import { assign } from '../engine/assign.ts';
import { TP } from '../engine/touch.ts';
import { cm, gd } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import { LimitKind, type StoreRow } from '../tables/shops.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { BoxUtil } from '../utils/BoxUtil.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { splitNum } from '../utils/packed.ts';
import { StoreBuyItemAlertSkin } from './StoreBuyItemAlert.skin.ts';

/** With what it opens. */
export type StoreByItemInfo = {
  storeId: number;
  initNum: number;
  /** The most that may be bought now; without it the shop's own limits say. */
  limitNum?: number;
  /** The quantity stays as it is. */
  noadd?: boolean;
};
const MOST = 999;
const ENOUGH = 50;
const SHORT = 49;

export class StoreBuyItemAlert extends skinned(PopUpBase, StoreBuyItemAlertSkin) {
  protected override modal = true;
  private get info(): StoreByItemInfo {
    return this.opd.data as StoreByItemInfo;
  }
  private get storeCfg(): StoreRow | undefined {
    return cm.store[this.info?.storeId];
  }

  protected override myCreated(): void {
    super.myCreated();
    this.buyNum.change.on(() => this.showBuyNum());
    this.buyNum.txt_input.change.on(() => this.showBuyNum());
    this.buyBtn.on(TP, () => {
      gd.store.commonBuy(this.storeCfg, this.buyNum.value);
      this.closeUI();
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.store, gd.bag);
    const { storeCfg } = this;
    const items = BoxUtil.getItemOrBox(storeCfg?.itemId);
    this.cell.data = items[0];
    assign(this.nameLabel, packName(items));
    this.img_money.source = storeCfg ? CommonUtils.getMoneyIcon(storeCfg.moneyType) : '';
    this.showLimit();
    this.buyNum.value = this.info?.initNum ?? 1;
    this.showBuyNum();
  }
  override update(): void {
    this.showLimit();
    this.showBuyNum();
  }
  private showLimit(): void {
    const { storeCfg, buyNum, info } = this;
    if (!storeCfg) return;
    const limits = [gd.store.getLimitCount(storeCfg), gd.store.getAllLimitCount(storeCfg)].filter((left) => left >= 0);
    const left = info.limitNum ?? Math.min(MOST, ...limits);
    // Each purchase of the day has a price of its own.
    const single = splitNum(storeCfg.singleLimit, '#')[0] === LimitKind.discount;
    buyNum.max = single ? Math.min(1, left) : left;
    buyNum.touchChildren = !info.noadd && !single;
    buyNum.alpha = buyNum.touchChildren ? 1 : 0.6;
    this.txt_limit.text = limits.length ? `还可购买${Math.min(...limits)}个` : '';
  }
  private showBuyNum(): void {
    const { storeCfg, buyNum, totalPrice } = this;
    this.buyBtn.enabled = !!storeCfg && buyNum.value > 0;
    if (!storeCfg) return;
    const total = gd.store.getTotal(storeCfg, buyNum.value);
    totalPrice.text = total;
    totalPrice.style = total > gd.bag.getCount(storeCfg.moneyType, { merge: true }) ? SHORT : ENOUGH;
  }
}
