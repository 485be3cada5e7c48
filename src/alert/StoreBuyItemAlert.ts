// Buys one row of a shop: how many, and what they cost.
import { itemName } from '../controls/itemName.ts';
import { assign } from '../engine/assign.ts';
import { TP } from '../engine/touch.ts';
import { cm, gd, ncm } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import { LimitKind, type StoreRow } from '../tables/shops.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { BoxUtil } from '../utils/BoxUtil.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { splitNum } from '../utils/packed.ts';
import { priceOf } from '../utils/rules/prices.ts';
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
/** How often it can still be bought: beside a single thing, or beside the price. */
const SINGLE = { x: 124, y: 98 };
const PACK = { x: 240, y: 199 };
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

  /** Each purchase of the day has a price of its own. */
  private get isSingle(): boolean {
    return splitNum(this.storeCfg?.singleLimit, '#')[0] === LimitKind.discount;
  }

  private get owned(): number {
    return this.storeCfg ? gd.bag.getCount(this.storeCfg.moneyType, { merge: true }) : 0;
  }

  protected override myCreated(): void {
    super.myCreated();
    this.buyNum.all = () => this.countPayable();
    this.buyNum.change.on(() => this.showBuyNum());
    this.buyNum.txt_input.change.on(() => this.showBuyNum());
    this.buyNum.tooMany = (max) => void ncm.err(this.isSingle ? '价格随购买次数变化，每次只能购买1个' : `最多还可购买${max}个`);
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
    const isPack = items.length > 1;
    this.cell.data = items[0];
    assign(this.nameLabel, itemName(items[0]?.itemId));
    this.cell.visible = this.nameLabel.visible = !isPack;
    this.things.items = isPack ? items : [];
    this.things.x = (this.width - this.things.width) >> 1;
    this.txt_limit.position.copyFrom(isPack ? PACK : SINGLE);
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
    buyNum.max = this.isSingle ? Math.min(1, left) : left;
    buyNum.touchChildren = !info.noadd;
    buyNum.alpha = buyNum.touchChildren ? 1 : 0.6;
    this.txt_limit.text = left < MOST ? `还可购买${left}个${this.isSingle ? '，每次1个' : ''}` : '';
  }
  private countPayable(): number {
    const { storeCfg, owned } = this;
    let count = this.buyNum.max;
    while (storeCfg && count > 1 && gd.store.getTotal(storeCfg, count) > owned) count--;
    return count;
  }
  private showBuyNum(): void {
    const { storeCfg, buyNum, totalPrice } = this;
    this.buyBtn.enabled = !!storeCfg && buyNum.value > 0;
    if (!storeCfg) return;
    const total = gd.store.getTotal(storeCfg, buyNum.value);
    totalPrice.text = total;
    const bought = gd.store.storeInfoDic[storeCfg.id]?.dayBuyNum ?? 0;
    const risen = total > buyNum.value * priceOf(storeCfg, 1);
    this.txt_risen.text = !risen ? '' : bought ? `今日已购买${bought}个，价格随之上涨` : '每多买一个，价格都会上涨';
    totalPrice.style = total > this.owned ? SHORT : ENOUGH;
  }
}
