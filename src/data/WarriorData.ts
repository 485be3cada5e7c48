// Warrior cards: the bag in which they lie, those that fight, and what they give together.
import { cm, gd } from '../globals.ts';
import type { Read } from '../net/fields.ts';
import type { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { Bag, card } from '../net/modules/bag.ts';
import type { Cardstar } from '../net/modules/cardstar.ts';
import type { CardSuitRow } from '../tables/cards.ts';
import { ItemCol } from '../tables/items.ts';
import { splitNum } from '../utils/packed.ts';
import { DataBase } from './DataBase.ts';
import { type Change, showCards } from './items/changes.ts';
import type { ItemRecord } from './items/records.ts';

type CardRecord = Read<typeof card>;
export type WarriorCard = Payload<typeof Cardstar, 202003>;

export class WarriorData extends DataBase<'warrior'> {
  /** Cards by the decimal text of their instance. */
  bagDic: Record<string, CardRecord> = {};
  maxItemGridCount = 0;
  emptyItemGridCount = 0;
  /** The line-up; the first is the main card. */
  battlearr: readonly Long[] = [];

  setWarriorBagInfo(message: Payload<typeof Bag, 10060>): void {
    this.maxItemGridCount = message.maxGridCount;
    this.emptyItemGridCount = message.emptyGridCount;
    this.bagDic = {};
    for (const card of message.cardFragList) if (card) this.bagDic[card.lid.toString()] = card;
    this.sendNotif('cardBag');
  }
  /** Cards that came, changed or went. */
  changezj(message: Payload<typeof Bag, 10059>): void {
    const changes: Change[] = [];
    for (const card of message.cardFragList) {
      if (!card) continue;
      const known = this.bagDic[card.lid.toString()];
      const gain = card.count - (known?.count ?? 0);
      const row = cm.item[card.itemId];
      if (!known && row) gd.bag.checkTip(row, card as unknown as ItemRecord, false, gain);
      this.bagDic[card.lid.toString()] = card;
      if (gain > 0) changes.push([card.itemId, gain]);
    }
    for (const lid of message.removedIdList) {
      const card = this.bagDic[lid.toString()];
      if (!card) continue;
      changes.push([card.itemId, -card.count]);
      delete this.bagDic[lid.toString()];
    }
    showCards(changes);
    this.emptyItemGridCount = this.maxItemGridCount - Object.keys(this.bagDic).length;
    this.sendNotif('cardBag');
  }
  lineUp(cards: readonly Long[]): void {
    this.battlearr = cards;
    this.sendNotif('cardFormation');
  }

  /** The best first. */
  sortarr(): WarriorCard[] {
    const quality = ({ itemId }: WarriorCard) => cm.item[itemId]?.[ItemCol.quality] ?? 0;
    return Object.values(gd.bag.warriorCardList).sort(
      (a, b) => quality(b) - quality(a) || b.star - a.star || b.level - a.level || a.itemId - b.itemId,
    );
  }
  /** The owned cards of the line-up, by place. */
  fighters(): (WarriorCard | undefined)[] {
    return this.battlearr.map((lid) => gd.bag.warriorCardList[lid.toString()]);
  }
  /** Of every suit that fights complete, the row of its least star. */
  getALLsuit(): CardSuitRow[] {
    const fighters = this.fighters().flatMap((card) => card ?? []);
    return Object.values(cm.cardSuit).flatMap((suit) => {
      const rows = Object.values(suit ?? {}).flatMap((row) => row ?? []);
      const ids = splitNum(rows[0]?.cardId, '#');
      if (!ids.length || !ids.every((id) => fighters.some(({ itemId }) => itemId === id))) return [];
      const [weakest] = fighters.filter(({ itemId }) => ids.includes(itemId)).sort((a, b) => a.star - b.star);
      const star = weakest && cm.cardStar[weakest.itemId]?.[weakest.star]?.star;
      return rows.find((row) => row.star === star) ?? rows.at(-1) ?? [];
    });
  }
}
