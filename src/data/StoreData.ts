// Shops: what was bought, what is left, prices, and the way to buy.
import { cm, gd, net } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Store } from '../net/modules/store.ts';
import { QuestionId } from '../tables/names/questions.ts';
import { LimitKind, type StoreRow } from '../tables/shops.ts';
import { askOnce } from '../ui/askOnce.ts';
import { priceAfter, splitNum } from '../utils/packed.ts';
import { priceOf } from '../utils/rules/prices.ts';
import { priceName } from '../utils/rules/wording.ts';
import { DataBase } from './DataBase.ts';

type Counts = NonNullable<Payload<typeof Store, 16004>>;
type Count = 'dayBuyNum' | 'weekBuyNum' | 'lifeBuyNum';
const COUNTS: Record<number, Count> = { [LimitKind.day]: 'dayBuyNum', [LimitKind.discount]: 'dayBuyNum', [LimitKind.week]: 'weekBuyNum' };
const NO_COUNTS = {
  dayBuyNum: 0,
  weekBuyNum: 0,
  lifeBuyNum: 0,
  serverDayBuyNum: 0,
  serverLifeBuyNum: 0,
  buyState: 0,
  isDiscount: 0,
};

export class StoreData extends DataBase<'store'> {
  static readonly Store_Prop = 1;
  static readonly Store_RYZC = 2;
  static readonly Store_JNTP = 3;
  static readonly Store_Union = 4;
  static readonly Store_Hanghui = 5;
  static readonly Store_XiaYi = 7;
  static readonly Store_Limit = 8;
  static readonly Store_Mystery = 9;
  static readonly Store_shenbin = 10;
  static readonly Store_shenbao = 11;
  static readonly Store_Npc = 12;
  /** With the first one they make up the mall. */
  static readonly Store_Tools = 13;
  static readonly Store_Materials = 14;
  static readonly Store_Relics = 15;
  static readonly Store_Looks = 16;
  /** Of the weekly hunt. */
  static readonly Store_Hunt = 34;

  /** Questions that the player may switch off. */
  storeBuyShowAlert = true;
  smStoreRefreshCostAlert = true;
  /** By shop row. */
  storeInfoDic: Record<number, Counts> = {};
  storeBargain: Record<number, number> = {};
  /** By shop: when it is filled anew. */
  storeTimeDic: Record<number, number> = {};
  /** 1: the mystery shop can be refreshed for free. */
  refreshState = 0;
  refreshCount = 0;
  refreshCountLimit = 100;

  updateStore({ storeClassId, state, nextFreshTime, storeInfo }: Payload<typeof Store, 16003>): void {
    // Its stock changes: what is not told of is not on sale.
    if (storeClassId === StoreData.Store_Mystery) for (const { id } of this.getStroeListById(storeClassId)) delete this.storeInfoDic[id];
    for (const counts of storeInfo) if (counts) this.storeInfoDic[counts.storeId] = counts;
    this.storeTimeDic[storeClassId] = nextFreshTime;
    if (storeClassId === StoreData.Store_Mystery) {
      this.refreshState = state;
      this.sendNotif('freeRefresh', state);
    }
    this.sendNotif('purchaseArrived', storeClassId);
  }
  /** After a purchase. */
  changeStore(counts: Payload<typeof Store, 16004>): void {
    if (!counts) return;
    this.storeInfoDic[counts.storeId] = counts;
    this.sendNotif('purchase');
  }
  /** How often a row was bought in the time of its limit. */
  changeStore2({ storeId, dayCount }: Payload<typeof Store, 16006>): void {
    const [kind = 0] = splitNum(cm.store[storeId]?.singleLimit, '#');
    const known = this.storeInfoDic[storeId] ?? { ...NO_COUNTS, storeId };
    this.storeInfoDic[storeId] = { ...known, [COUNTS[kind] ?? 'lifeBuyNum']: dayCount };
    this.sendNotif('purchaseArrived', cm.store[storeId]?.sellId ?? 0);
  }
  setBargain(bargain: Payload<typeof Store, 16010>): void {
    if (!bargain) return;
    this.storeBargain[bargain.storeId] = bargain.price;
    this.sendNotif('bargain', bargain);
    gd.angler.sendNotif('dots');
  }
  updataStoreBargain(bargains: Payload<typeof Store, 16012>): void {
    for (const one of bargains) if (one) this.storeBargain[one.storeId] = one.price;
    this.sendNotif('bargain');
  }
  updaterefreshCount({ hasRefreshTimes, refreshTimesLimit }: Payload<typeof Store, 16014>): void {
    this.refreshCount = hasRefreshTimes;
    this.refreshCountLimit = refreshTimesLimit;
    this.sendNotif('refreshesLeft');
  }

  getStroeListById(shop: number): StoreRow[] {
    return Object.values(cm.store).filter((row) => row?.sellId === shop) as StoreRow[];
  }
  /** Purchases left to the player; −1 without a limit. */
  getLimitCount(row: StoreRow): number {
    const [kind = 0, most] = splitNum(row.singleLimit, '#');
    return most === undefined ? -1 : Math.max(0, most - (this.storeInfoDic[row.id]?.[COUNTS[kind] ?? 'lifeBuyNum'] ?? 0));
  }
  /** Purchases left to all players together; −1 without a limit. */
  getAllLimitCount(row: StoreRow): number {
    const [kind, most] = splitNum(row.allLimit, '#');
    const bought = kind === LimitKind.day ? 'serverDayBuyNum' : 'serverLifeBuyNum';
    return most === undefined ? -1 : Math.max(0, most - (this.storeInfoDic[row.id]?.[bought] ?? 0));
  }
  /** Today's price of one. */
  getStoreItemPrice(row: StoreRow | undefined): number {
    return row ? this.storeBargain[row.id] || priceAfter(row.price, this.storeInfoDic[row.id]?.dayBuyNum ?? 0) : 0;
  }
  /** What so many cost together, as it will be charged. */
  getTotal(row: StoreRow, count: number): number {
    const bargain = this.storeBargain[row.id];
    return bargain ? bargain * count : priceOf(row, count, this.storeInfoDic[row.id]?.dayBuyNum);
  }

  /** Asks first when the row wants it. */
  commonBuy(storeCfg: StoreRow | undefined, count?: number): void {
    if (!storeCfg || count === undefined) return;
    const buy = () => this.toBuy({ storeCfg, count });
    const money = priceName(storeCfg.moneyType);
    if (storeCfg.remind)
      askOnce({ ask: QuestionId.buy, flag: [this, 'storeBuyShowAlert'] }, buy, this.getTotal(storeCfg, count || 1), money);
    else buy();
  }
  toBuy({ storeCfg, count }: { storeCfg: StoreRow; count: number }): void {
    net.StoreModel.ins().buy(storeCfg.id, count, 0);
  }
}
