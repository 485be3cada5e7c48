// What the account has paid, and what it has bought with money.

import { assign } from '../engine/assign.ts';
import { cm, gameEventCenter, gd } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import type { Payload } from '../net/module.ts';
import type { Recharge } from '../net/modules/recharge.ts';
import { GlobalId } from '../tables/names/global.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import { DataBase } from './DataBase.ts';

type Purchase = NonNullable<Payload<typeof Recharge, 39011>[number]>;
export type TailoredPack = NonNullable<Payload<typeof Recharge, 39017>[number]>;

const FIRST_BUTTON = 1025;

export class RechargeData extends DataBase<'recharge'> {
  /** The account's recharges in all, how many there were, and today's in hundredths. */
  allChargeState = 0;
  RechargeCnt = 0;
  dayTotalRecharge = 0;
  /** Rewards for today's payments, by row of `cm.dailypay`: 1 to be claimed, 2 claimed. */
  dayPayRewards: Record<number, { state: number } | undefined> = {};
  /** Seconds left of the first purchase's offer, 0 for none. */
  DaoJiShitime = 0;
  /** 1 once the account has paid; then a gift a day, with a bit for each that was claimed. */
  firstChargeState = 0;
  firstChargeDay = 0;
  firstTotalGetBol = 0;
  /** Its end in server seconds. */
  offerEnds = 0;
  /** By offer. */
  PurchaseInfo: Record<number, Purchase | undefined> = {};
  /** 1 when all offers of the first purchase were bought and drawn. */
  newFirstzhigou = 0;
  /** What was bought and drawn of the VIP welfare, by recharge. */
  vipfuliInfo: { [rechargeId: number]: { hasBuyTimes: number; state: number } | undefined } = {};
  /** Packs that the player has begun to put together, by activity and pack. */
  personalTailorInfo: Record<number, Record<number, TailoredPack | undefined> | undefined> = {};

  setFirstCharge({ day, ...msg }: Payload<typeof Recharge, 39003>): void {
    Object.assign(this, msg, { firstChargeDay: day });
    this.sendNotif('firstChargeGifts');
    gd.angler.checkFirstCharge();
  }
  /** Of the first charge's gifts: 0 not yet, 1 to be claimed, 2 claimed. */
  firstGift(day: number): 0 | 1 | 2 {
    if (this.firstTotalGetBol & (1 << day)) return 2;
    return this.firstChargeState && day <= this.firstChargeDay ? 1 : 0;
  }
  /** The activity whose offers are the first purchases, and whether it is the one for some platforms. */
  firstPurchases(): { id: number; elsewhere: boolean } {
    const [platforms, other] = String(cm.global[GlobalId.firstPurchasesElsewhere]?.value ?? '').split('&');
    const elsewhere = !!other && splitNum(platforms, '#').includes(Number(gameVars.platform));
    return { id: Number(elsewhere ? other : cm.global[GlobalId.firstPurchases]?.value) || 0, elsewhere };
  }
  updataPurchaseInfo(purchases: readonly (Purchase | undefined)[]): void {
    if (!purchases.length) this.PurchaseInfo = {};
    for (const one of purchases) if (one) this.PurchaseInfo[one.cfgId] = one;
    this.sendNotif('purchases', purchases);
    gd.angler.checkFirstzhigou();
    const { id } = this.firstPurchases();
    const offers = Object.values(cm.purchase[id] ?? {});
    this.newFirstzhigou = Number(!!cm.activitys[id] && offers.every((row) => !row || !!this.PurchaseInfo[row.id]?.hasDrawCount));
    if (this.newFirstzhigou) gameEventCenter.dispatcher(7, FIRST_BUTTON);
  }
  setDayPayRewards(gifts: Payload<typeof Recharge, 39006>): void {
    for (const gift of gifts) if (gift) this.dayPayRewards[gift.sequence] = gift;
    gd.angler.checkDailyCharge();
    this.sendNotif('dailyGifts');
  }
  setVipPacks(packs: Payload<typeof Recharge, 39013>): void {
    for (const one of packs) if (one) this.vipfuliInfo[one.cfgId] = one;
    this.sendNotif('vipPacks');
    gd.angler.checkVipPacks();
  }
  setTailoredPacks(packs: Payload<typeof Recharge, 39017>): void {
    for (const [activityId, rows] of Object.entries(cm.pickgift))
      for (const pack of packs)
        if (pack && Object.values(rows ?? {}).some((row) => row?.id === pack.packId))
          this.personalTailorInfo[Number(activityId)] = { ...this.personalTailorInfo[Number(activityId)], [pack.packId]: pack };
    this.sendNotif('personalPacks');
  }
  setAccount(account: Payload<typeof Recharge, 39001>): void {
    assign(this as RechargeData, account);
    this.sendNotif('recharged');
    this.checkShouChongDJS();
    gd.angler.checkDailyCharge();
  }
  /** The first purchase's offer runs for some hours after the login; 0 once it is over. */
  checkShouChongDJS(): void {
    const left = Math.ceil(this.offerEnds - DateUtil.serverNow() / 1000);
    this.DaoJiShitime = this.newFirstzhigou ? 0 : Math.max(0, left);
    if (this.DaoJiShitime) this.sendNotif('firstChargeBubble');
  }
  /** Something of a direct purchase can be bought, and its page was not opened yet. */
  checkShowHint(activityId: number): boolean {
    if (gd.activity.isFirstOpenLim[activityId]) return false;
    return Object.values(cm.purchase[activityId] ?? {}).some(
      (row) => !!row && Logic.checkCondition(row.show) && (this.PurchaseInfo[row.id]?.count ?? 0) < row.time,
    );
  }
}
