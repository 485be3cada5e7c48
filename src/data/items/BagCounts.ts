// How much the player has of anything: currencies with a field each, cards, items with or without what was built into them.
import { cm, gd } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';
import { ItemCol, ItemKind } from '../../tables/items.ts';
import { BOUND, openForm } from '../../utils/rules/prices.ts';
import { BagItems } from './BagItems.ts';
import { isPlain } from './improved.ts';
import { Extra, type Extras, extraOf } from './records.ts';

/** The currencies' fields by item id. */
const CURRENCY = {
  1: 'gold',
  499: 'binding_gold',
  2: 'money',
  6: 'binding_money',
  20: 'ylt',
  41: 'bind_ylt',
  3: 'boss_point',
  7: 'union_gx',
  13: 'honour',
  19: 'fame',
  27: 'sheng_wang',
  61: 'xunbao_source',
  86: 'rongyu',
  107: 'xinfasuipian',
  171: 'tujianJingyan',
  601: 'jingHua1',
  602: 'jingHua2',
  603: 'jingHua3',
  604: 'jingHua4',
  610: 'ngJinghua',
} as const;

const extra = (kind: number) => (types: Extras, values: Extras) => extraOf(types, values, kind);

export abstract class BagCounts extends BagItems {
  /** Amounts by item id; absent until the first full bag message. */
  coins?: Record<number, number>;
  gold = 0;
  binding_gold = 0;
  money = 0;
  binding_money = 0;
  ylt = 0;
  bind_ylt = 0;
  boss_point = 0;
  union_gx = 0;
  honour = 0;
  fame = 0;
  sheng_wang = 0;
  xunbao_source = 0;
  rongyu = 0;
  xinfasuipian = 0;
  tujianJingyan = 0;
  jingHua1 = 0;
  jingHua2 = 0;
  jingHua3 = 0;
  jingHua4 = 0;
  ngJinghua = 0;
  get allgold(): number {
    return this.gold + this.binding_gold;
  }
  get allmoney(): number {
    return this.money + this.binding_money;
  }

  /** Every currency; those that are not named are 0. */
  protected setCoins(coins: readonly ({ itemId: number; count: Long } | undefined)[]): void {
    for (const field of Object.values(CURRENCY)) this[field] = 0;
    this.coins = {};
    for (const coin of coins) if (coin) this.updateCoin(coin.itemId, coin.count.toNumber());
  }
  /** Returns the difference; an amount that has no field of its own makes none. */
  protected updateCoin(itemId: number, amount: number): number {
    if (this.coins) this.coins[itemId] = amount;
    const field = CURRENCY[itemId as keyof typeof CURRENCY];
    if (!field) return 0;
    const difference = amount - this[field];
    this[field] = amount;
    return difference;
  }

  /**
   * How many the player has; 0 for an unknown id and before the bag has arrived. `merge` adds the bound or unbound twin;
   * `plain` leaves out equipment that is improved or insured: a price takes none of it.
   */
  getCount(itemId: number, { merge = false, plain = false } = {}): number {
    const row = cm.item[itemId];
    if (!row || !this.coins) return 0;
    const kind = row[ItemCol.kind];
    if (kind === ItemKind.currency) {
      const open = openForm(itemId);
      return merge ? (this.coins[open] ?? 0) + (this.coins[BOUND[open] ?? -1] ?? 0) : (this.coins[itemId] ?? 0);
    }
    if (kind === ItemKind.card) return Object.values(gd.warrior.bagDic).findLast((card) => card.itemId === itemId)?.count ?? 0;
    const books = cm.wushu[itemId] ? Object.values(gd.juexue.bagDic).filter((book) => book.itemId === itemId) : [];
    if (books.length) return books.reduce((sum, { count }) => sum + count, this.itemCount[itemId] ?? 0);
    const twin = row[ItemCol.twin];
    const ids = merge && twin && twin !== itemId ? [itemId, twin] : [itemId];
    if (kind !== ItemKind.equipment || !plain) return ids.reduce((sum, id) => sum + (this.itemCount[id] ?? 0), 0);
    return this.equipList.reduce((sum, piece) => sum + (ids.includes(piece.itemId) && isPlain(piece) ? piece.count : 0), 0);
  }

  getStarArmId = extra(Extra.starArm);
  getBadMarkId = extra(Extra.badMark);
  getMohunId = extra(Extra.enchant);
  getShenbingBoxid = extra(Extra.divineBox);
  getShenbingPercent = extra(Extra.divineShare);
  getShenbingTeshuid = extra(Extra.divineSpecial);
  /** −1 when the piece has no such extra. */
  getExtraValueByType(types: Extras, values: Extras, kind: number): number {
    return extraOf(types, values, kind, -1);
  }
}
