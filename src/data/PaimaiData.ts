// The auction house: what is on offer, the own listings and deals, and how they are looked at.
import { cm, gd, ncm } from '../globals.ts';
import type { Read } from '../net/fields.ts';
import type { Payload } from '../net/module.ts';
import type { Bourse, product } from '../net/modules/bourse.ts';
import { ItemCol } from '../tables/items.ts';
import { GlobalId } from '../tables/names/global.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { splitNum } from '../utils/packed.ts';
import { DataBase } from './DataBase.ts';

/** The lists of the auction house. */
export const PaimaiRadio = {
  WORLD: 1,
  UNION: 2,
  MyJingpai: 3,
  MyPuton: 4,
  Record: 5,
  Attention: 6,
  YLT: 7,
  KFP: 8,
} as const;
/** The places of an item's parameters. A step marks what can only be consigned. */
export const AuctionParam = { ready: 1, price: 2, step: 3, once: 4, minutes: 5, protect: 6, coin: 7, free: 8 } as const;

export type Product = Read<typeof product> & { /** The player has bid on it. */ hasjoin?: boolean };
export type myPutonProduct = { type: number; info: Product };
export type Deal = NonNullable<Payload<typeof Bourse, 131008>['records'][number]>;
type Change = Payload<typeof Bourse, 131003>;

const LISTED = 2;
const GONE = 1;

export class PaimaiData extends DataBase<'paimai'> {
  static readonly BUY_TYPE_1 = 1;
  static readonly BUY_TYPE_2 = 2;

  paimaiListData?: Product[];
  myPutonListData?: myPutonProduct[];
  records: Deal[] = [];
  /** The records that concern the player. */
  myDealRecordIdList: string[] = [];
  /** The list shown. */
  selectTab = -1;
  /** 0 for all. */
  curCareer = 0;
  curRank = 0;
  /** 0 auction, 1 consignment. */
  paimaiOrJishou = 0;
  /** Asks before a bid across servers. */
  kfTips = true;
  paimaiUnionHit = false;
  open_kf = false;
  /** By item. */
  LimitSmelt: Record<number, number> = {};

  private joined(list: readonly (Product | undefined)[]): Product[] {
    return list.flatMap((one) => (one ? { ...one, hasjoin: one.bidderList.some((bidder) => bidder.equals(gd.player.uid)) } : []));
  }
  setPaimaiList({ type, productList }: Payload<typeof Bourse, 131002>): void {
    const products = this.joined(productList);
    if (type === PaimaiRadio.MyPuton) this.myPutonListData = products.map((info) => ({ type: LISTED, info }));
    else this.paimaiListData = products;
    this.sendNotif('auctionGoods');
  }
  updateSingleData({ type, productInfo }: Change): void {
    const { paimaiListData: known } = this;
    const [changed] = this.joined([productInfo]);
    if (!known || !changed) return;
    const same = (one: Product) => one.productId.equals(changed.productId);
    this.paimaiListData = type === GONE ? known.filter((one) => !same(one)) : known.map((one) => (same(one) ? changed : one));
    this.sendNotif('auctionGoods');
  }
  updatePutonProductInfo({ type, productInfo }: Change): void {
    const [info] = this.joined([productInfo]);
    if (!info) return;
    const known = this.myPutonListData ?? [];
    const at = known.findIndex((one) => one.info.productId.equals(info.productId));
    const now = type === GONE ? [] : [{ type: LISTED, info }];
    this.myPutonListData = at < 0 ? [...known, ...now] : known.toSpliced(at, 1, ...now);
    this.sendNotif('auctionGoods');
  }
  setPaimaiRecordList({ records, myDealRecordIdList }: Payload<typeof Bourse, 131008>): void {
    this.records = records.flatMap((one) => one ?? []);
    this.myDealRecordIdList = myDealRecordIdList.map(String);
    this.sendNotif('auctionGoods');
  }
  CostBackTip({ itemId, coin, count }: Payload<typeof Bourse, 131019>): void {
    const name = (id: number) => cm.item[id]?.[ItemCol.name] ?? '';
    ncm.tell(`您对${name(itemId)}的出价已被超过，返还${count}${name(coin)}`);
  }
  setUnionHit(state: number): void {
    const on = state === 1;
    if ((!on && state !== 2) || on === this.paimaiUnionHit) return;
    this.paimaiUnionHit = on;
    this.sendNotif('guildAuction');
  }
  setLimitSmelt(limits: Payload<typeof Bourse, 131025>): void {
    if (!limits.length) this.LimitSmelt = {};
    for (const limit of limits) if (limit) this.LimitSmelt[limit.itemId] = limit.count;
    this.sendNotif('smeltingLimits');
  }

  /** When the auction across servers begins and ends, in server seconds. */
  get sharedTimes(): number[] {
    return splitNum(cm.global[GlobalId.sharedAuction]?.value, '#');
  }
  checkKFPaimai(): void {
    const now = DateUtil.serverNow() / 1000;
    const [start = 0, end = 0] = this.sharedTimes;
    this.open_kf = start < now && now < end;
  }
  /** The player sells it herself. */
  isOwn({ productId }: Product): boolean {
    return !!this.myPutonListData?.some(({ info }) => info.productId.equals(productId));
  }
  /** By `AuctionParam`; absent for what cannot be offered. */
  getItemPaimaiparam(itemId: number, joinType = 0): number[] | undefined {
    const ways = cm.item[itemId]?.[ItemCol.auction]?.split('|');
    return ways && splitNum(ways[joinType] ?? ways[0], '#');
  }
  isForConsignment(itemId: number): boolean {
    return !!this.getItemPaimaiparam(itemId)?.[AuctionParam.step];
  }
  /** When bids begin, when they end and for how long before it is nearly over, in server seconds. */
  timesOf({ itemBean, joinType, putOnSecStamp }: Product): { opens: number; ends: number; protect: number } {
    const param = this.getItemPaimaiparam(itemBean?.itemId ?? 0, joinType) ?? [];
    const opens = putOnSecStamp + (param[AuctionParam.ready] ?? 0);
    return { opens, ends: opens + 60 * (param[AuctionParam.minutes] ?? 0), protect: param[AuctionParam.protect] ?? 0 };
  }
  /** What it costs to have it at once; 0 when it can only be won. */
  onceOf({ itemBean, joinType, banPrice }: Product): number {
    return banPrice || (this.getItemPaimaiparam(itemBean?.itemId ?? 0, joinType)?.[AuctionParam.once] ?? 0);
  }
  coinOf({ itemBean, joinType, buyCostItemId }: Product): number {
    return buyCostItemId || (this.getItemPaimaiparam(itemBean?.itemId ?? 0, joinType)?.[AuctionParam.coin] ?? 0);
  }
}
