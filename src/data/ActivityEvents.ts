// Single events of the operating activities: eggs, dials, carts, the ark, chests, cards … What their pages show, and when a dot calls for them.
import { assign } from '../engine/assign.ts';
import { cm, gd, uim } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Activity } from '../net/modules/activity.ts';
import type { Fullservicehelp } from '../net/modules/fullservicehelp.ts';
import type { ActivityRow } from '../tables/activities.ts';
import { ShowType } from '../tables/names/showTypes.ts';
import { tellNews } from '../ui/news.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Logic } from '../utils/Logic.ts';
import { pairs, splitNum } from '../utils/packed.ts';
import { DataBase } from './DataBase.ts';
import { isOffered } from './offered.ts';

type Message<Id extends keyof typeof Activity.replies> = Payload<typeof Activity, Id>;
type ByActivity<T> = Record<number, T | undefined>;
type Listed<List extends readonly unknown[]> = NonNullable<List[number]>;
type ArkEntry = Listed<Message<4130>['fangZhouInfoList']>;
type Chest = Listed<Message<4149>['baoXiaBeans']>;
type ChosenPrize = Listed<Message<4151>['specialBaoXiaBeans']>;
type Card = Listed<Message<4139>['cardInfoList']>;

const ADVENTURE_ON_WAY = 3;
/** The gift in the window of the battles between servers. */
const GIFT = 324069;
/** Those that are there, by one of their fields. */
const by = <T extends object, K extends keyof T>(list: readonly (T | undefined)[], key: K): Record<number, T> =>
  Object.fromEntries(list.flatMap((one) => (one ? [[Number(one[key]), one] as const] : [])));
const held = (item: string | undefined): boolean => {
  const [[id, count] = [0, 0]] = pairs(item);
  return id > 0 && gd.bag.getCount(id, { merge: true }) >= count;
};

export class ActivityEvents extends DataBase<'activity'> {
  /** Pages that were opened in this run, by activity; windows with several of them by their number. */
  isFirstOpenLim: Record<number, true | undefined> = {};
  dailyGifts = {
    dayGiftBean: {} as ByActivity<Record<number, Listed<Message<4023>['giftBean']>>>,
    dayTokenBean: {} as ByActivity<Record<number, number>>,
    buyGiftDay: 0,
  };
  trolleyarr: Partial<Message<4137>> = {};
  /** By the decimal text of the box's instance. */
  QiLinBoxDic: Record<string, number> = {};
  /** By activity: what lay under each egg, and which rewards are gone. */
  eggs = { goldEggInfor: {} as ByActivity<Record<number, number>>, EggIndexInfor: {} as ByActivity<Record<number, 1>> };
  /** Where the piece stands, and the activity that is played. */
  adventure: { adventureInfor?: Message<4143> | undefined; curAdCfg?: ActivityRow | undefined } = {};
  /** Who was the first to find what, by goal; and the last one. */
  firstPieces = { singleLimitArr: {} as Record<number, Message<4024>>, lastFirstGetMsg: undefined as Message<4024> | undefined };
  ark = { fangzhouTotalScore: 0, fangzhouInfoArr: [] as ArkEntry[] };
  /** 1 the week's card, 2 the month's. */
  MonthCardDic: Record<number, Card | undefined> = {};
  /** The page of the whole server's help still waits to be opened. */
  help = { isFirstOpenAllserhelp: true, allSerHelpInfo: undefined as Payload<typeof Fullservicehelp, 204001> | undefined };
  casket = {
    /** The storey, its chests by their places, whether a special one is among them, and those to choose from. */
    Mystics: 1,
    Mysticallist: {} as Record<number, Chest>,
    MysticalState: false,
    Mystiselectlist: [] as ChosenPrize[],
    /** The place that the player has just opened, until its prize is known. */
    Mystiindex: -1,
    /** Boxes open without turning. */
    Mysticalose: false,
    /** Whether to ask before opening, before leading on, and before opening once the way up is found. */
    MysticalRewardShow: true,
    MysticalInteShow: true,
    MysticalClickShow: true,
  };
  /** Values that a race compares and the client can't know. */
  races = { suitPowers: {} as ByActivity<readonly number[]>, ShenBingPowers: {} as ByActivity<readonly number[]>, yupeiLv: 0 };
  /** Its dot, and when it was last asked anew, on the clock. */
  hall = { HOFHint: true, HOFLastF5TS: undefined as number | undefined };
  naming: {
    qufuGuanmingInfo?: Message<4155>;
    qufuGuanmingMoneyInfo?: Message<4172>;
    qufuGuanmingMoneyInfoArr?: Message<4158>;
  } = {};

  // One message each, by activity.
  xydialReward: ByActivity<Message<4026>> = {};
  oneRechargeInfor: ByActivity<Record<number, Listed<Message<4125>['infoList']>>> = {};
  LuxuryExchargeDic: ByActivity<Message<4128>['beanList']> = {};
  dialData: ByActivity<Message<4033>> = {};
  fuliWheelInfo: ByActivity<Message<4034>> = {};
  dailyRebateDays: Record<number, number> = {};
  RechargeDoubleInfo: ByActivity<Message<4041>> = {};
  aDiscountInfo: ByActivity<Message<4040>> = {};
  lianzhiDic: ByActivity<{ times: number }> = {};
  /** Kinds of play whose rewards were taken today without playing. */
  burdenTaken: ByActivity<readonly number[]> = {};
  /** Investments that were made. */
  touZiAlreadyBought: Record<number, true | undefined> = {};

  Yuan1First = true;
  maxLianzhiNum = 5;
  ContractLevel = 0;
  /** Hunts that the weekend's master has made. */
  xunbaoCount = 0;
  KillBossInfo: Message<4039> | undefined;
  /** Recharge activities that share a picture share a tab: by group and picture. */
  charge3to4: Record<number, Record<string, ActivityRow[]>> = {};

  /** A page is open for the first time: the dot that called for it goes out. */
  markOpened(key: number): void {
    if (this.isFirstOpenLim[key]) return;
    this.isFirstOpenLim[key] = true;
    gd.angler.sendNotif('dots');
  }

  updateEveryDayGift({ activityId, totalCount, giftBean, tokenBean }: Message<4023>): void {
    this.dailyGifts.dayGiftBean = { [activityId]: by(giftBean, 'cfgId') };
    this.dailyGifts.dayTokenBean = { [activityId]: Object.fromEntries(tokenBean.flatMap((one) => (one ? [[one.cfgId, one.state]] : []))) };
    this.dailyGifts.buyGiftDay = totalCount;
    this.sendNotif('dailyTokens', activityId);
    gd.angler.sendNotif('dots');
  }
  updatetrolleyarr(cart: Message<4137>): void {
    this.trolleyarr = cart;
    this.sendNotif('trolley', cart);
    gd.angler.sendNotif('dots');
  }
  setQilinBoxState(boxes: Message<4021> | undefined): void {
    for (const box of boxes ?? []) if (box) this.QiLinBoxDic[box.lid.toString()] = box.state;
  }

  setGoldEgg({ activityId, rewardList }: Message<4134>): void {
    this.eggs.goldEggInfor[activityId] = {};
    this.eggs.EggIndexInfor[activityId] = {};
    for (const egg of rewardList) if (egg) this.fileEgg(activityId, egg);
    this.sendNotif('goldenEggs');
  }
  updateGoldEgg(egg: Message<4133>): void {
    this.fileEgg(egg.activityId, egg);
    this.sendNotif('goldenEggs');
  }
  private fileEgg(activityId: number, { eggPos, rewardIndex }: { eggPos: number; rewardIndex: number }): void {
    this.eggs.goldEggInfor[activityId] = { ...this.eggs.goldEggInfor[activityId], [eggPos]: rewardIndex };
    this.eggs.EggIndexInfor[activityId] = { ...this.eggs.EggIndexInfor[activityId], [rewardIndex]: 1 };
  }
  /** The next egg can be paid in one of two ways. */
  checkEggHint(activityId: number): boolean {
    const next = Object.keys(this.eggs.goldEggInfor[activityId] ?? {}).length + 1;
    return !!cm.fuliwheel[activityId]?.[next]?.cost?.split('|').some(held);
  }

  checkGratitudeHint(activityId: number): boolean {
    return !this.isFirstOpenLim[activityId] || this.checkHasCost(activityId);
  }
  /** What is to be handed over; behind it stands what comes back. */
  checkHasCost(activityId: number): boolean {
    const [cost] = cm.activitys[activityId]?.param?.split('&') ?? [];
    return !!cost && Logic.checkCostItems(cost);
  }

  /** The adventure that is offered now. */
  checkAdventureOpen(): boolean {
    if (!isOffered(this.adventure.curAdCfg))
      this.adventure.curAdCfg = Object.keys(cm.travelground)
        .map((id) => cm.activitys[id])
        .find(isOffered);
    return !!this.adventure.curAdCfg;
  }
  updateAdventure({ curIndex, curEvent, totalPace, plugNum, type }: Message<4145>): void {
    if (!this.adventure.adventureInfor) return;
    const tianping = this.adventure.adventureInfor.curIndex === curIndex && plugNum !== 0;
    assign(this.adventure.adventureInfor, { curIndex, curEvent, totalPace });
    this.sendNotif('adventureRoll', { plugNum, tianping, type });
    gd.angler.sendNotif('dots');
  }
  checkAdventureHint(): boolean {
    const info = this.adventure.adventureInfor;
    if (!info || !this.checkAdventureOpen()) return false;
    const { id = 0, param } = this.adventure.curAdCfg ?? {};
    if (splitNum(param, '#').some((die) => gd.bag.getCount(die, { merge: true }) > 0)) return true;
    const rewards = Object.values(cm.travelreward[id]?.[info.curWheel] ?? {}).flatMap((one) => one ?? []);
    const reached = (one: (typeof rewards)[number]) => one.point <= info.totalPace;
    // Behind those on the way stand the end's, of which one is taken.
    const end = rewards.slice(ADVENTURE_ON_WAY);
    const onWay = rewards.slice(0, ADVENTURE_ON_WAY);
    return (
      onWay.some((one) => reached(one) && !info.paceRewardList.includes(one.id)) ||
      (end.some(reached) && !end.some((one) => info.rewardBoxList.includes(one.id)))
    );
  }

  setXyDialRewardInfo(reward: Message<4026>): void {
    this.xydialReward[reward.activityId] = reward;
    this.sendNotif('luckyDial', reward);
  }
  /** Somebody was the first to get a piece. */
  changeSingleLimitInfo(first: Message<4024>): void {
    const { equipFirstGetTips } = gd.bag;
    this.firstPieces.lastFirstGetMsg = first;
    if (first.status === 1 && equipFirstGetTips) tellNews(() => uim.show(UIType.firstPiece, new UIData(first)));
    this.sendNotif('firstPieceGot', equipFirstGetTips);
    this.firstPieces.singleLimitArr[first.recycleCfgId] = first;
    this.sendNotif('firstPieces', first);
  }
  updateOneRecharge({ activityId, infoList }: Message<4125>): void {
    this.oneRechargeInfor[activityId] = by(infoList, 'id');
    this.sendNotif('treasurePlates');
    gd.angler.sendNotif('dots');
  }
  checkOneRechargeHint(): boolean {
    return Object.values(this.oneRechargeInfor).some((rows) => Object.values(rows ?? {}).some(({ CanReward }) => CanReward));
  }
  updateLuxuryExcharge(exchange: Message<4128>): void {
    this.LuxuryExchargeDic[exchange.activityId] = exchange.beanList;
    this.sendNotif('treasurePlate', exchange);
  }

  setFangzhouInfo({ totalScore, fangZhouInfoList }: Message<4130>): void {
    this.ark.fangzhouTotalScore = totalScore;
    this.ark.fangzhouInfoArr = fangZhouInfoList.filter((one) => !!one);
    this.sendNotif('serverHelpPoints');
  }
  updateFangzhouInfo({ totalScore, fangZhouInfoBean: changed }: Message<4131>): void {
    this.ark.fangzhouTotalScore = totalScore;
    if (changed) this.ark.fangzhouInfoArr = this.ark.fangzhouInfoArr.map((one) => (one.index === changed.index ? changed : one));
    this.sendNotif('serverHelpPoints');
  }
  setMonthCardInfo({ cardInfoList }: Message<4139>): void {
    assign(this.MonthCardDic, by(cardInfoList, 'type'));
    gd.angler.checkMonthCardHint();
    this.sendNotif('monthCardRewards');
  }
  updateAllSerHelp(help: Payload<typeof Fullservicehelp, 204001>): void {
    this.help.allSerHelpInfo = help;
    gd.angler.checkAllSerHelpHint();
    this.sendNotif('serverHelp');
  }
  setMysticalReward({ storey, baoXiaBeans }: Message<4149>): void {
    this.casket.Mystics = storey;
    this.casket.Mysticallist = by(baoXiaBeans, 'index');
    this.casket.MysticalState = baoXiaBeans.some((chest) => chest?.special);
    gd.angler.checkmysticalHint();
    this.sendNotif('mysticalChests');
  }
  setSelectSpecialBaoXia({ specialBaoXiaBeans }: Message<4151>): void {
    this.casket.Mystiselectlist = specialBaoXiaBeans.filter((chest) => !!chest);
    this.sendNotif('mysticalSpecials');
  }

  /** Something of the activity's shop can still be bought. */
  checkStoreSellOut({ param }: ActivityRow): boolean {
    return gd.store.getStroeListById(splitNum(param, '#')[0] ?? 0).some((row) => gd.store.getLimitCount(row) > 0);
  }
  /** Something of it can be bought now. */
  checkStoreAngler({ showType, param }: ActivityRow): boolean {
    const [first = 0] = splitNum(param?.split('&')[0], '#');
    const shop = showType === ShowType.shopGifts ? (cm.store[first]?.sellId ?? 0) : first;
    return gd.store
      .getStroeListById(shop)
      .some(
        (row) => gd.store.getLimitCount(row) !== 0 && gd.bag.getCount(row.moneyType, { merge: true }) >= gd.store.getStoreItemPrice(row),
      );
  }
  checkMiBaoHint(activityId: number): boolean {
    const [, costs] = (cm.activitys[activityId]?.param ?? '').trim().split('&');
    return held(costs?.split('|')[1]);
  }
  zblibaoHint(): boolean {
    const row = cm.activitys[GIFT];
    return !this.isFirstOpenLim[GIFT] && isOffered(row) && this.checkStoreAngler(row);
  }
}
