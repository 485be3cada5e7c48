// A role's bag on the server, which alone counts, stacks and says no. Nothing holds until `tell`: a refusal on the way leaves all as it was.
import type { Given } from '../../src/net/fields.ts';
import { Long } from '../../src/net/Long.ts';
import { Bag as BagModule } from '../../src/net/modules/bag.ts';
import type { item } from '../../src/net/modules/items.ts';
import { ItemCol, ItemKind, type ItemRow } from '../../src/tables/items.ts';
import { type Pair, pairs } from '../../src/utils/packed.ts';
import { isImproved, leastFirst } from '../../src/utils/rules/improved.ts';
import { BOUND, openForm } from '../../src/utils/rules/prices.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { isInsured } from '../roles/insured.ts';
import { sampleTables } from '../tables.ts';
import { wantsOf } from './filling.ts';
import { firstBag } from './firstBag.ts';
import { marksOf } from './marks.ts';

export type Item = Given<typeof item> & { lid: Long; itemId: number; count: number; gridIndex: number };
export type BagState = {
  cells: number;
  added: number;
  coins: Record<number, number>;
  items: Item[];
  /** Ticked for recycling; −1 is the switch for all. */
  groups: number[];
};

/** The quick-use bar's five places; what lies there takes one of the last cells. */
const BAR = 10001;
const BAR_PLACES = 5;
const DEAR = 2;
const FULL = '背包已满';
const tables = sampleTables();
export const rowOf = (itemId: number): ItemRow => {
  const row = tables.item[itemId];
  if (!row) throw new Error(`there is no item ${itemId}`);
  return row;
};
/** So many of it; what stays behind keeps the number of the instance. */
export const split = (player: Player, one: Item, count: number): Item => ({
  ...one,
  count,
  lid: count < one.count ? player.game.nextId() : one.lid,
});
const same = (a: Item, b: Item) => (Object.keys({ ...a, ...b }) as (keyof Item)[]).every((key) => a[key] === b[key]);

export const bagState = part('bag', (player): BagState => firstBag(player));

/** Some things have a bag of their own, chosen by the item's row. */
export type OwnBag = {
  holds(row: ItemRow): boolean;
  put(player: Player, itemId: number, count: number): void;
  tell(player: Player): void;
  /** How many more find a place there, and what is said when that is too few. */
  limit?: { room(player: Player): number; full: string };
};
export const ownBags: OwnBag[] = [];
const ownBagOf = (row: ItemRow): OwnBag | undefined => ownBags.find((one) => one.holds(row));

/** Those who hear how much of the dear currency was paid, its bound form too. */
export const spent: ((player: Player, amount: number) => void)[] = [];
/** Those who hear that pieces came into a bag or left it. */
export const bagChanged: ((player: Player) => void)[] = [];

export class Bag {
  items: Item[];
  readonly coins: Record<number, number>;
  private readonly player: Player;
  private readonly state: BagState;
  private paid = 0;
  /** What goes to bags of their own. */
  private readonly apart = new Map<number, number>();
  private readonly waiting: (() => void)[] = [];

  constructor(player: Player) {
    this.player = player;
    this.state = bagState(player);
    this.items = this.state.items.map((one) => ({ ...one }));
    this.coins = { ...this.state.coins };
  }

  /** The item of an instance; of several pieces at least so many. */
  find(lid: Long, count = 1): Item {
    const found = this.items.find((one) => one.lid.equals(lid));
    if (!found || count < 1 || found.count < count) this.player.refuse('物品数量不足');
    return found;
  }
  /** Nothing was built into it, and it isn't insured: only such pieces pay for something. */
  isPlain(one: Item): boolean {
    return rowOf(one.itemId)[ItemCol.kind] !== ItemKind.equipment || !(isImproved(one) || isInsured(this.player, one.lid));
  }
  /** What a price can take of it. */
  count(itemId: number): number {
    return this.items.reduce((sum, one) => sum + (one.itemId === itemId && this.isPlain(one) ? one.count : 0), 0);
  }
  /** The bound form of a currency goes first, whichever of the two the price names. */
  pay(price: number, amount: number): void {
    const coin = openForm(price);
    const bound = BOUND[coin] ?? 0;
    const first = Math.min(amount, this.coins[bound] ?? 0);
    const left = (this.coins[coin] ?? 0) - (amount - first);
    if (amount < 0 || left < 0) this.player.refuse(`${rowOf(coin)[ItemCol.name]}不足`);
    if (first) this.coins[bound] = (this.coins[bound] ?? 0) - first;
    this.coins[coin] = left;
    if (coin === DEAR) this.paid += amount;
  }

  remove(from: Item, count = from.count): void {
    from.count -= count;
    if (!from.count) this.items = this.items.filter((one) => one !== from);
  }
  /** From whatever stacks there are, the smallest first. */
  take(itemId: number, count: number): void {
    const stacks = this.items.filter((one) => one.itemId === itemId && this.isPlain(one));
    this.takeFrom(
      stacks.sort((a, b) => a.count - b.count),
      itemId,
      count,
    );
  }
  /** What the player has chosen by hand, and was asked for: when there are no plain ones left, improved ones too, but none that is insured. */
  takeChosen(itemId: number, count: number): void {
    const stacks = this.items.filter((one) => one.itemId === itemId && !isInsured(this.player, one.lid));
    this.takeFrom(leastFirst(tables, stacks), itemId, count);
  }
  private takeFrom(stacks: readonly Item[], itemId: number, count: number): void {
    if (count < 1 || stacks.reduce((sum, one) => sum + one.count, 0) < count) this.player.refuse(`${rowOf(itemId)[ItemCol.name]}不足`);
    let left = count;
    for (const one of stacks) {
      const part = Math.min(left, one.count);
      if (part) this.remove(one, part);
      left -= part;
    }
  }
  /** As `spend`. The first thing that is missing is also told by its number: that ends what the client repeats by itself. */
  spendOrTell(cost: string | undefined): void {
    const missing = pairs(cost).find(([itemId, count]) => rowOf(itemId)[ItemCol.kind] !== ItemKind.currency && this.count(itemId) < count);
    if (missing) this.player.send(BagModule, 10031, missing[0]);
    this.spend(cost);
  }
  /** A whole price, "id#n&id#n", of things and currencies. */
  spend(cost: string | undefined): void {
    for (const [itemId, count] of pairs(cost)) {
      if (rowOf(itemId)[ItemCol.kind] === ItemKind.currency) this.pay(itemId, count);
      else this.take(itemId, count);
    }
  }
  /** Currencies go to their account, some things to bags of their own, others onto their stacks, the rest into free cells. Equipment keeps where it came from. */
  give(itemId: number, count: number, fromBean?: Item['fromBean']): void {
    const row = rowOf(itemId);
    if (row[ItemCol.kind] === ItemKind.currency) {
      this.coins[itemId] = (this.coins[itemId] ?? 0) + count;
      return;
    }
    if (ownBagOf(row)) {
      this.needRoom([[itemId, count]]);
      this.apart.set(itemId, (this.apart.get(itemId) ?? 0) + count);
      return;
    }
    const most = row[ItemCol.stack] ?? 1;
    let left = count;
    for (const one of this.items) {
      const part = one.itemId === itemId ? Math.min(left, Math.max(0, most - one.count)) : 0;
      one.count += part;
      left -= part;
    }
    const told = () => fromBean && row[ItemCol.kind] === ItemKind.equipment && { fromBean: structuredClone(fromBean) };
    for (; left > 0; left -= most)
      this.put({ lid: this.player.game.nextId(), itemId, count: Math.min(left, most), gridIndex: -1, ...told() });
  }
  /** Whether so many would find their place. */
  hasRoomFor(itemId: number, count: number): boolean {
    const row = rowOf(itemId);
    if (row[ItemCol.kind] === ItemKind.currency) return true;
    const own = ownBagOf(row);
    if (own) return !own.limit || count <= own.limit.room(this.player) - this.waitingFor(own);
    return this.cellsFor(itemId, count) <= this.free;
  }
  /** How many empty cells so many of it take. */
  cellsFor(itemId: number, count: number): number {
    const most = rowOf(itemId)[ItemCol.stack] ?? 1;
    const onStacks = this.items.reduce((sum, one) => sum + (one.itemId === itemId ? Math.max(0, most - one.count) : 0), 0);
    return Math.max(0, Math.ceil((count - onStacks) / most));
  }
  get free(): number {
    return this.usable - this.items.filter(({ gridIndex }) => gridIndex >= 0 && gridIndex < this.usable).length;
  }
  private waitingFor(own: OwnBag): number {
    return [...this.apart].reduce((sum, [itemId, count]) => sum + (ownBagOf(rowOf(itemId)) === own ? count : 0), 0);
  }
  /** Asked before chance decides: each of these must find its place, whichever it will be. */
  needRoom(prizes: Iterable<Readonly<Pair>>): void {
    for (const [itemId, count] of prizes)
      if (!this.hasRoomFor(itemId, count)) this.player.refuse(ownBagOf(rowOf(itemId))?.limit?.full ?? FULL);
  }
  /** Into its cell, when that is free, else into the first free one. */
  put(one: Item, wanted = -1): void {
    this.items.push({
      ...marksOf(one.itemId, this.player.game.now),
      ...wantsOf(this.player, one.itemId),
      ...one,
      gridIndex: this.isFree(wanted) ? wanted : this.freeCell(),
    });
  }

  /** What had left the bag comes back as it was; what comes in stacks finds its own again, when no free cell was named. */
  putBack(one: Item, wanted = -1): void {
    if ((rowOf(one.itemId)[ItemCol.stack] ?? 1) > 1 && !this.isFree(wanted) && !one.bind) this.give(one.itemId, one.count);
    else this.put(one, wanted);
  }

  /** Cells that can be used: the last ones stand for what lies on the quick-use bar. */
  get usable(): number {
    return this.state.cells - this.items.filter(({ gridIndex }) => gridIndex >= BAR).length;
  }
  isFree(cell: number): boolean {
    return cell >= 0 && cell < this.usable && !this.items.some(({ gridIndex }) => gridIndex === cell);
  }
  private freeCell(): number {
    const { usable } = this;
    const taken = new Set(this.items.map(({ gridIndex }) => gridIndex));
    for (let cell = 0; cell < usable; cell++) if (!taken.has(cell)) return cell;
    return this.player.refuse(FULL);
  }
  /** Into a cell or onto the bar; whatever lies there changes places with it. */
  move(one: Item, to: number): void {
    if (!(to >= 0 && to < this.usable) && !(to >= BAR && to < BAR + BAR_PLACES)) this.player.refuse('背包格子尚未开启');
    const other = this.items.find(({ gridIndex }) => gridIndex === to);
    const put = to >= BAR ? one : one.gridIndex >= BAR ? other : undefined;
    if (put && !rowOf(put.itemId)[ItemCol.useType]) this.player.refuse('该物品无法使用');
    if (other) other.gridIndex = one.gridIndex;
    one.gridIndex = to;
  }
  /** Equal things on one stack, then everything by kind, quality and id. */
  tidy(): void {
    const loose = this.items.filter(({ gridIndex }) => gridIndex < BAR);
    this.items = this.items.filter(({ gridIndex }) => gridIndex >= BAR);
    const rank = ({ itemId }: Item) => [rowOf(itemId)[ItemCol.kind], -(rowOf(itemId)[ItemCol.quality] ?? 0), itemId] as const;
    loose.sort((a, b) => rank(a).reduce((order, part, i) => order || part - (rank(b)[i] as number), 0));
    let cell = 0;
    for (const one of loose) {
      const most = rowOf(one.itemId)[ItemCol.stack] ?? 1;
      const stack = this.items.findLast((other) => other.itemId === one.itemId && other.gridIndex < BAR && other.count < most);
      const moved = stack ? Math.min(one.count, most - stack.count) : 0;
      if (stack) stack.count += moved;
      one.count -= moved;
      if (one.count) this.items.push({ ...one, gridIndex: cell++ });
    }
  }

  /** Once it is told: for what may itself put something into the bag, as leaving a battle does. */
  afterwards(run: () => void): void {
    this.waiting.push(run);
  }
  /** Makes it so, and sends what has changed. `action` says how: 141 and 142 by wearing and taking off. */
  tell(action = 0): void {
    this.settle(action);
    for (const run of this.waiting.splice(0)) run();
  }
  private settle(action: number): void {
    const { items: had, coins } = this.state;
    const before = new Map(had.map((one) => [one.lid.toString(), one]));
    const changed = this.items.filter((one) => {
      const old = before.get(one.lid.toString());
      before.delete(one.lid.toString());
      return !old || !same(old, one);
    });
    const amount = this.paid;
    this.paid = 0;
    const moved = Object.entries(this.coins).filter(([id, amount]) => coins[Number(id)] !== amount);
    this.state.items = this.items;
    this.state.coins = this.coins;
    this.tellApart();
    if (!changed.length && !before.size && !moved.length) return;
    this.player.send(BagModule, 10003, {
      action,
      itemList: [...changed, ...moved.map(([id, count]) => ({ lid: Long.Zero, itemId: Number(id), count }))],
      removedIdList: [...before.values()].map(({ lid }) => lid),
    });
    if (amount) for (const heard of spent) heard(this.player, amount);
    if (changed.length || before.size) for (const heard of bagChanged) heard(this.player);
  }
  private tellApart(): void {
    const changed = new Set<OwnBag>();
    for (const [itemId, count] of this.apart) {
      const own = ownBagOf(rowOf(itemId));
      own?.put(this.player, itemId, count);
      if (own) changed.add(own);
    }
    this.apart.clear();
    for (const own of changed) own.tell(this.player);
  }
}
