// The auction house: what lies there, who bids, and what becomes of it. Bids are paid when they are made, and come back when they are topped.
import { assign } from '../../src/engine/assign.ts';
import type { Given } from '../../src/net/fields.ts';
import { Long } from '../../src/net/Long.ts';
import { Bourse, type product } from '../../src/net/modules/bourse.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { CAREERS } from '../../src/utils/careers.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { Bag, type Item, rowOf } from '../bag/Bag.ts';
import { marksOf } from '../bag/marks.ts';
import { worldPart } from '../game/answers.ts';
import type { Game } from '../game/Game.ts';
import { type Player, Refusal } from '../game/Player.ts';
import { post } from '../mail/letters.ts';
import { postRest } from '../mail/prizes.ts';
import { everybody, famousNamed } from '../roles/everybody.ts';
import { equipmentId } from '../tables/tiers.ts';
import { sampleTables } from '../tables.ts';

export type Lot = {
  id: Long;
  item: Item;
  seller: string;
  /** Absent when nobody in particular sells it. */
  sellerId?: Long;
  joinType: number;
  /** Server seconds. */
  since: number;
  price: number;
  once: number;
  coin: number;
  bidder?: Long;
  bidderName?: string;
  bidders: Long[];
  followers: Long[];
  forGuild?: boolean;
  /** Its row of `cm.kfpaima`. */
  shared?: number;
};
type Deal = { logId: Long; logType: number; subType: number; itemId: number; count: number; price: number; coin: number } & {
  time: number;
  seller: string;
  buyer: string;
  parties: Long[];
};
const DIAMOND = 2;
const SERVER = 1;
const KEPT_DEALS = 60;
const HOUR = 3600;
const SELLERS = ['剑吹雪', '沈醉花荫', '青衫客', '铁马冰河', '一蓑烟雨', '小楼听雨'];
const Sold = { unsold: 1, bids: 2, once: 3 } as const;

export const secondsOf = (game: Game): number => Math.floor(game.now / 1000);
export const paramsOf = (itemId: number, joinType = 0): number[] => {
  const ways = rowOf(itemId)[ItemCol.auction]?.split('|') ?? [];
  return splitNum(ways[joinType] ?? ways[0], '#');
};
export function timesOf({ item, joinType, since }: Lot): { opens: number; ends: number } {
  const [, ready = 0, , , , minutes = 0] = paramsOf(item.itemId, joinType);
  return { opens: since + ready, ends: since + ready + minutes * 60 };
}

function sample(game: Game, itemId: number, at: number, count = 1): Lot {
  const [, , price = 1, , once = 0] = paramsOf(itemId);
  return {
    id: game.nextId(),
    item: { lid: game.nextId(), itemId, count, gridIndex: 0, ...marksOf(itemId, game.now) },
    seller: SELLERS[at % SELLERS.length] as string,
    joinType: 0,
    since: secondsOf(game) - Math.floor(((at * 5) % 7) * HOUR * 0.9) - 1,
    price: price * count,
    once: once * count,
    coin: DIAMOND,
    bidders: [],
    followers: [],
  };
}
/** So that there is always something to bid on. */
function stock(game: Game): Lot[] {
  const gear = CAREERS.flatMap(({ id: career }) => [2, 3].flatMap((tier) => [1, 4, 5].map((slot) => equipmentId(career, tier, slot))));
  const jewels = [2, 3, 6, 7, 8].map((slot) => equipmentId(0, 3, slot));
  const materials = [3041, 3042, 3044, 3045, 93401, 93403, 93406].map((id) => [id, 10] as const);
  const lots = [...[...gear, ...jewels].map((id) => [id, 1] as const), ...materials].map(([id, count], at) => sample(game, id, at, count));
  for (const [at, lot] of lots.entries()) {
    if (at % 4) continue;
    const bidder = Long.from(-1 - at);
    assign(lot, { bidder, bidderName: SELLERS[(at + 3) % SELLERS.length], bidders: [bidder], price: lot.price + at });
  }
  return lots;
}
function shared(game: Game): Lot[] {
  return Object.values(sampleTables().kfpaima).flatMap((row, at) => {
    if (!row) return [];
    const lot = sample(game, equipmentId((at % 3) + 1, 3, at > 2 ? 5 : 1), at);
    return { ...lot, joinType: 1, shared: row.id, since: secondsOf(game) - at * 4 * HOUR, price: lot.price * 3, once: 0 };
  });
}

/** What was sold before anybody came. */
const past = (game: Game): Deal[] =>
  stock(game)
    .filter((_, at) => at % 3 === 0)
    .map(({ id, item, price, coin, seller }, at) => ({
      ...{ logId: id, logType: 2, subType: at % 2 ? Sold.once : Sold.bids, itemId: item.itemId, count: item.count },
      ...{ price, coin, seller, buyer: SELLERS[(SELLERS.indexOf(seller) + 2) % SELLERS.length] as string, parties: [] },
      time: secondsOf(game) - (at + 1) * 1700,
    }));
/** Something for a guild that was there before anybody came. */
function forGuild(game: Game): Lot[] {
  const seller = famousNamed(game, SELLERS[0] as string)?.role;
  return seller ? [{ ...sample(game, equipmentId(0, 3, 3), 0), sellerId: seller.id, since: secondsOf(game) - 1, forGuild: true }] : [];
}
const house = worldPart('auction', (game): { lots: Lot[]; deals: Deal[] } => ({ lots: forGuild(game), deals: past(game) }));

/** Whoever it is, also when she is not in the game. */
const partyOf = (game: Game, id: Long | undefined): Player | undefined => id && everybody(game).find((one) => one.role.id.equals(id));

/** Only unbound money counts here. */
export function charge(player: Player, bag: Bag, coin: number, amount: number): void {
  const left = (bag.coins[coin] ?? 0) - amount;
  if (amount < 0 || left < 0) player.refuse(`${rowOf(coin)[ItemCol.name]}不足`);
  bag.coins[coin] = left;
}
function pay(game: Game, to: Long | undefined, coin: number, amount: number): void {
  const party = partyOf(game, to);
  if (!party) return;
  const bag = new Bag(party);
  bag.give(coin, amount);
  bag.tell();
}
/** False when there is no room for it. */
function hand(party: Player | undefined, { item }: Lot): boolean {
  if (!party) return true;
  try {
    const bag = new Bag(party);
    bag.put({ ...item, gridIndex: -1 });
    bag.tell();
    return true;
  } catch (error) {
    if (error instanceof Refusal) return false;
    throw error;
  }
}

export const view = (lot: Lot, viewer?: Player): Given<typeof product> => ({
  productId: lot.id,
  itemBean: lot.item,
  joinType: lot.joinType,
  putOnSecStamp: lot.since,
  // Across servers the first bid begins at what the item's row says.
  curBiddingPrice: lot.shared && !lot.bidder ? 0 : lot.price,
  maxBidder: lot.bidder ?? Long.Zero,
  maxBidderName: lot.bidderName ?? '',
  maxBidderSid: lot.bidder ? SERVER : 0,
  bidderList: lot.bidders,
  banPrice: lot.once,
  buyCostItemId: lot.coin,
  bourseSystemCfgId: lot.shared ?? 0,
  followed: !!viewer && lot.followers.some((one) => one.equals(viewer.role.id)),
});
/** Tells everybody who may be looking, and the seller. */
export function changed(game: Game, lot: Lot, gone = false): void {
  for (const player of game.players.values()) {
    const change = { type: gone ? 1 : 2, productInfo: view(lot, player) };
    player.send(Bourse, 131003, change);
    if (lot.sellerId?.equals(player.role.id)) player.send(Bourse, 131015, change);
  }
}

/** Read at once, or by letter by whoever is away. */
function inform(game: Game, id: Long | undefined, text: string): void {
  const party = partyOf(game, id);
  if (party && game.has(party)) party.notice(text);
  else if (party) post(party, { title: '拍卖行', text: `${text}。` });
}
const nameOf = ({ item }: Lot): string => rowOf(item.itemId)[ItemCol.name];
const money = ({ coin }: Lot, amount: number): string => `${amount}${rowOf(coin)[ItemCol.name]}`;
function paySeller(game: Game, lot: Lot, price: number): void {
  pay(game, lot.sellerId, lot.coin, price);
  inform(game, lot.sellerId, `您拍卖的${nameOf(lot)}已售出，获得${money(lot, price)}`);
}
function close(game: Game, lot: Lot, subType: number): void {
  const own = house(game);
  own.lots = own.lots.filter((one) => one !== lot);
  const parties = [lot.sellerId, lot.bidder].flatMap((one) => one ?? []);
  own.deals = [
    {
      logId: game.nextId(),
      logType: subType === Sold.unsold ? 1 : 2,
      subType,
      itemId: lot.item.itemId,
      count: lot.item.count,
      price: lot.price,
      coin: lot.coin,
      time: secondsOf(game),
      seller: lot.seller,
      buyer: lot.bidderName ?? '',
      parties,
    },
    ...own.deals,
  ].slice(0, KEPT_DEALS);
  changed(game, lot, true);
}
/** What has ended goes to whoever has won it, or back. */
export function settle(game: Game): void {
  const own = house(game);
  const now = secondsOf(game);
  for (const lot of own.lots.filter((one) => timesOf(one).ends <= now)) {
    const party = partyOf(game, lot.bidder ?? lot.sellerId);
    if (party && !hand(party, lot)) postRest(party, '拍卖行', { pieces: [lot.item] });
    if (lot.bidder) {
      inform(game, lot.bidder, `您以${money(lot, lot.price)}拍得${nameOf(lot)}`);
      paySeller(game, lot, lot.price);
    } else inform(game, lot.sellerId, `您拍卖的${nameOf(lot)}无人出价，已退还给您`);
    close(game, lot, lot.bidder ? Sold.bids : Sold.unsold);
  }
  waitForNext(game);
}
const timers = new WeakMap<Game, number>();
/** Settles again when the next lot ends. */
function waitForNext(game: Game): void {
  game.clock.clear(timers.get(game) ?? 0);
  const next = Math.min(...house(game).lots.map((lot) => timesOf(lot).ends));
  if (Number.isFinite(next))
    timers.set(
      game,
      game.clock.after(1000 * (next - secondsOf(game) + 1), () => settle(game)),
    );
}
export function lotsOf(game: Game): Lot[] {
  settle(game);
  const own = house(game);
  const now = secondsOf(game);
  if (own.lots.filter((one) => !one.sellerId && !one.shared).length < 10) own.lots.push(...stock(game));
  if (!own.lots.some((one) => one.shared)) own.lots.push(...shared(game));
  waitForNext(game);
  return own.lots.filter((one) => timesOf(one).ends > now);
}
export const dealsOf = (game: Game): readonly Deal[] => house(game).deals;
export function lotOf(player: Player, id: Long): Lot {
  return lotsOf(player.game).find((one) => one.id.equals(id)) ?? player.refuse('该商品已下架');
}

export function putOn(game: Game, lot: Lot): void {
  house(game).lots.push(lot);
  waitForNext(game);
  changed(game, lot);
}
export function takeBack(player: Player, lot: Lot): void {
  if (!hand(player, lot)) player.refuse('背包已满');
  close(player.game, lot, Sold.unsold);
}
const isTop = (player: Player, lot: Lot) => !!lot.bidder?.equals(player.role.id);
/** The money of the last bid goes back; the player's own one counts towards the new price. */
function top(player: Player, lot: Lot, price: number, bag: Bag): void {
  const { game, role } = player;
  charge(player, bag, lot.coin, price - (isTop(player, lot) ? lot.price : 0));
  bag.tell();
  if (lot.bidder && !isTop(player, lot)) {
    pay(game, lot.bidder, lot.coin, lot.price);
    const loser = [...game.players.values()].find((one) => isTop(one, lot));
    if (loser) loser.send(Bourse, 131019, { itemId: lot.item.itemId, coin: lot.coin, count: lot.price });
    else inform(game, lot.bidder, `您对${nameOf(lot)}的出价已被超过，返还${money(lot, lot.price)}`);
  }
  assign(lot, { bidder: role.id, bidderName: role.name, price });
  if (!lot.bidders.some((one) => one.equals(role.id))) lot.bidders.push(role.id);
}
export function bid(player: Player, lot: Lot, price: number): void {
  top(player, lot, price, new Bag(player));
  changed(player.game, lot);
}
export function buyOut(player: Player, lot: Lot): void {
  const bag = new Bag(player);
  bag.put({ ...lot.item, gridIndex: -1 });
  top(player, lot, lot.once, bag);
  paySeller(player.game, lot, lot.once);
  close(player.game, lot, Sold.once);
}
