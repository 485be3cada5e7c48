// The bag: currencies, counts, capacity, and what its windows remember until the next start.
import { alertDlgManager, cm, gd, ncm } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import { type Bag, PICKED_UP } from '../net/modules/bag.ts';
import type { Equip } from '../net/modules/equip.ts';
import { ItemCol, ItemKind } from '../tables/items.ts';
import { QuestionId } from '../tables/names/questions.ts';
import { UIType } from '../ui/uiTypes.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { Logic } from '../utils/Logic.ts';
import { BagGroups } from './items/BagGroups.ts';
import { type Change, showChanges } from './items/changes.ts';
import * as compound from './items/compound.ts';
import * as moves from './items/moves.ts';
import * as offers from './items/offers.ts';
import { PromptQueue } from './items/PromptQueue.ts';
import type { ItemRecord } from './items/records.ts';
import * as recycle from './items/recycle.ts';
import * as use from './items/use.ts';
import { wearEquip } from './items/wear.ts';
import { SettingId } from './settings.ts';
import type { WarriorCard } from './WarriorData.ts';

export class BagData extends BagGroups {
  maxItemGridCount = 0;
  private emptyCells = 0;
  /** That the bag is full is told once, and again only after it had room. */
  private toldFull = false;
  get emptyItemGridCount(): number {
    return this.emptyCells;
  }
  set emptyItemGridCount(cells: number) {
    this.emptyCells = cells;
    if (cells > 0) this.toldFull = false;
  }
  addGridCount = 0;

  /** Until then, in milliseconds of our clock, the item cannot be used again from a key. */
  itemCDs: Record<number, number> = {};
  /** Uses left; an item with 0 is not offered. */
  itemSurplusNum: Record<number, number> = {};
  /** Progress of pieces that fill up, by the decimal text of their instance. */
  itemPro: Record<string, Payload<typeof Bag, 10051>['extraExp']> = {};
  /** What the server last drew from a box, by item id. */
  boxReward: Record<number, Payload<typeof Bag, 10015>> = {};
  /** The piece last stored, dropped or worn. */
  nowcck?: Long;

  private readonly costItemIds = new Set<number>();

  /** Automatic recycling is paid until then, in server seconds. */
  autoRecycleCard = 0;

  // Questions and effects that the player may switch off, and choices that windows remember.
  luckWheelUseTip2 = true;
  bagLuckyWheelShowEff = true;
  bagRandomBoxShowEff = true;
  comPound = true;
  fastComPound = false;
  equipFirstGetTips = true;
  /** A tapped item goes straight to the warehouse. */
  storageFast = false;
  /** Whether the chance of the next star is raised for money, by how many units, and 1 when that choice is locked. */
  QStarBuyGailv = false;
  QStarBuyGailvSelectNum = 0;
  QStarBuyGailvLock = 0;
  QStarSelectItem: number[] = [];
  NiepanBuyGailv = false;
  NiepanBuyGailvSelectNum = 0;
  NiepanBuyGailvLock = 0;
  NiepanSelectItem: number[] = [];

  /** Warrior cards that the player has called, by instance. */
  warriorCardList: Record<string, WarriorCard> = {};

  readonly wearPrompts = new PromptQueue(UIType.wearEquipment, offers.bestToWear);
  readonly usePrompts = new PromptQueue(UIType.useItem);
  readonly inheritPrompts = new PromptQueue(UIType.inheritance);

  /** What the cloud trader buys is sold as soon as it is picked up. */
  get autoRonglianBoo(): boolean {
    return gd.player.getSetState(SettingId.autoSale) === 1;
  }

  /** The whole bag, at every login. */
  setBagInfo(message: Payload<typeof Bag, 10002>): void {
    const resized = message.maxGridCount !== this.maxItemGridCount;
    this.maxItemGridCount = message.maxGridCount;
    this.emptyItemGridCount = message.emptyGridCount;
    this.addGridCount = message.addGridCount;
    this.setCoins(message.coinList);
    this.clear();
    for (const record of message.itemList) if (record) this.put(record);
    this.readGroups();

    if (resized) this.sendNotif('bagSize');
    this.sendNotif('currencies');
    this.sendNotif('bag', true);
  }

  setCardlist(cards: readonly (WarriorCard | undefined)[]): void {
    this.warriorCardList = Object.fromEntries(cards.flatMap((card) => (card ? [[card.lid.toString(), card]] : [])));
    this.sendNotif('cardsInUse');
  }
  changeCardlist(card: WarriorCard): void {
    this.warriorCardList[card.lid.toString()] = card;
    this.sendNotif('cardsInUse');
  }

  /** What came, changed and went; `offer` proposes new pieces to be worn or used, `tell` shows gains and losses. */
  change(message: Payload<typeof Bag, 10003>, offer = true, tell = offer): void {
    const had = { ...this.itemCount };
    const used = Object.keys(this.bagDic).length;
    const onBar = Object.keys(this.handItems).length;
    for (const lid of message.removedIdList) {
      const record = this.bagDic[lid.toString()];
      if (record) this.remove(record);
    }
    const coins: Change[] = [];
    const grown: [ItemRecord, more: number][] = [];
    for (const record of message.itemList) {
      if (!record) continue;
      const { itemId, count } = record;
      if (cm.item[itemId]?.[ItemCol.kind] === ItemKind.currency) coins.push([itemId, this.updateCoin(itemId, count)]);
      else grown.push([record, this.put(record)]);
    }
    this.costItemIds.clear();
    this.emptyItemGridCount += used - Object.keys(this.bagDic).length;

    const gain = (id: number) => (this.itemCount[id] ?? 0) - (had[id] ?? 0);
    const touched = tell ? Object.keys({ ...had, ...this.itemCount }).map(Number) : [];
    showChanges([...coins, ...touched.map((id): Change => [id, gain(id)])], message.action === PICKED_UP);
    for (const [record, more] of grown) {
      const row = cm.item[record.itemId];
      if (!row || more <= 0 || gain(record.itemId) <= 0) continue;
      this.checkEquipGet(row, record, offer);
      this.checkTip(row, record, !offer, more);
    }
    this.sendNotif('bag', onBar + Object.keys(this.handItems).length > 0);
    if (coins.length) this.sendNotif('currencies');
  }
  changeAddCount(message: Payload<typeof Bag, 10008>): void {
    this.addGridCount = message.addGridCount;
    this.emptyItemGridCount = message.emptyGridCount;
    this.maxItemGridCount = message.maxGridCount;
    this.sendNotif('cellsAdded', message.addGridCount);
  }

  /** Whether one more of each item finds its place: currencies always, the rest on a stack or in a free cell. */
  fits(...itemIds: number[]): boolean {
    return itemIds.filter((id) => !this.joins(id)).length <= this.emptyCells;
  }
  private joins(itemId: number): boolean {
    const row = cm.item[itemId];
    if (row?.[ItemCol.kind] === ItemKind.currency) return true;
    const most = row?.[ItemCol.stack] ?? 1;
    return most > 1 && Object.values(this.bagDic).some((one) => one?.itemId === itemId && one.count < most);
  }
  /** Something wanted stays on the ground. */
  tellFull(always = false): void {
    if (always || !this.toldFull) ncm.err('背包已满');
    this.toldFull = true;
  }

  /** The server misses an item for what was asked of it. */
  showLack(itemId: number): void {
    if ((itemId === 2 || itemId === 6) && Logic.mayBuy())
      alertDlgManager.showAlertById(QuestionId.recharge, (answer) => answer === 'AGREE' && Logic.openPay());
    else CommonUtils.quickGetItem(itemId);
    this.sendNotif('somethingLacks');
  }
  updateExchange(): void {
    this.sendNotif('exchangesLeft');
  }
  /** Monsters killed for a piece that wants them before it can be used. */
  changeKillmonster(message: Payload<typeof Bag, 10042>): void {
    const piece = this.bagDic[message.lid.toString()];
    if (piece) piece.goals = message.goals;
    this.sendNotif('bag');
  }
  updateQStarNum(message: Payload<typeof Equip, 13026>): void {
    const piece = this.bagDic[message.lid.toString()];
    if (piece) piece.itemStarBean = message.itemStarBean;
    this.sendNotif('pieceStars', message);
  }
  updateEquipJingLianLv(message: Payload<typeof Equip, 13032>): void {
    const piece = this.bagDic[message.lid.toString()];
    if (piece) piece.jingLianLevel = message.level;
    this.sendNotif('pieceRefined', message);
  }
  /** Marks an item as being used up: its cells pulse until the bag changes. */
  storageCostItems(itemId: number): void {
    this.costItemIds.add(itemId);
  }
  checkIsCostByItemId(itemId: number): boolean {
    return this.costItemIds.has(itemId);
  }
  updatecck(lid: Long): void {
    this.nowcck = lid;
  }
  removeCurWearEquipTips(): void {
    this.wearPrompts.done();
  }

  readonly sendReqUseItem = use.sendReqUseItem;
  readonly useItem = use.useItem;
  readonly checkSkillBookCanUse = use.checkSkillBookCanUse;
  readonly wearEquip = wearEquip;
  readonly storageIn = moves.storageIn;
  readonly storageOut = moves.storageOut;
  readonly sendReqTradeItem = moves.sendReqTradeItem;
  readonly sendReqGiveUpItem = moves.sendReqGiveUpItem;
  readonly checkEquipGet = offers.checkEquipGet;
  readonly offerGrown = offers.offerGrown;
  readonly checkTip = offers.checkTip;
  readonly autoRecycle = recycle.autoRecycle;
  readonly isKept = recycle.isKept;
  readonly checkCompound = compound.checkCompound;
  readonly checkCompoundInGroup = compound.checkCompoundInGroup;
  readonly getBeComsumedArr = compound.getBeComsumedArr;
}
