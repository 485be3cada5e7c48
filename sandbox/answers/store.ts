// Shops: rows of `cm.store`, with their prices, limits and what was bought of them.
import { StoreData } from '../../src/data/StoreData.ts';
import { Store } from '../../src/net/modules/store.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { LimitKind, type StoreRow } from '../../src/tables/shops.ts';
import { pairs, splitNum } from '../../src/utils/packed.ts';
import { priceOf } from '../../src/utils/rules/prices.ts';
import { MYSTERY, REFRESHES, refreshStock, stockOf } from '../activities/mysteryStock.ts';
import { selling, sold } from '../activities/sold.ts';
import { Trial } from '../activities/trialIds.ts';
import { advance } from '../activities/trials.ts';
import { Bag, rowOf } from '../bag/Bag.ts';
import { effects, UseType } from '../bag/effects.ts';
import { answers, daily, entering, part, tellEverybody, worldPart } from '../game/answers.ts';
import { dayOf, weekOf } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { conditionHolds, demand } from '../roles/conditions.ts';
import { sampleTables } from '../tables.ts';

const MOST = 999;
const rows = sampleTables().store;

type Bought = { day: number; today: number; week: number; thisWeek: number; ever: number };
type Purchases = Record<number, Bought>;
const purchases = part('store', (): Purchases => ({}));
/** The same of all players together, of rows that have a limit for them. */
const worldPurchases = worldPart('store', (_: Game): Purchases => ({}));

function boughtOf({ now }: Game, known: Bought | undefined): Bought {
  const [day, week] = [dayOf(now), weekOf(now)];
  return {
    day,
    week,
    today: known?.day === day ? known.today : 0,
    thisWeek: known?.week === week ? known.thisWeek : 0,
    ever: known?.ever ?? 0,
  };
}
const boughtBy = (player: Player, id: number) => boughtOf(player.game, purchases(player)[id]);
const boughtByAll = (game: Game, id: number) => boughtOf(game, worldPurchases(game)[id]);
function add(all: Purchases, id: number, before: Bought, count: number): void {
  all[id] = { ...before, today: before.today + count, thisWeek: before.thisWeek + count, ever: before.ever + count };
}
function countsOf(player: Player, storeId: number) {
  const { today, thisWeek, ever } = boughtBy(player, storeId);
  const all = boughtByAll(player.game, storeId);
  return {
    ...{ storeId, dayBuyNum: today, weekBuyNum: thisWeek, lifeBuyNum: ever, buyState: ever ? 1 : 0 },
    ...{ serverDayBuyNum: all.today, serverLifeBuyNum: all.ever },
  };
}
/** How often a row was bought in the time of a limit, and how often it may be. */
function limitOf(limit: string | undefined, { today, thisWeek, ever }: Bought): { bought: number; most: number } {
  const [kind = 0, most = Number.POSITIVE_INFINITY] = splitNum(limit, '#');
  const periods: Record<number, number> = { [LimitKind.day]: today, [LimitKind.discount]: today, [LimitKind.week]: thisWeek };
  return { bought: periods[kind] ?? ever, most };
}

/** What the keeper of the mall has come down to for a player, by row, and on which day. */
const bargains = part('bargains', (): Record<number, { price: number; day: number }> => ({}));
function bargainFor(player: Player, id: number): number {
  const bargain = bargains(player)[id];
  return bargain?.day === dayOf(player.game.now) ? bargain.price : 0;
}
const DIAMOND = 2;
const { Store_Prop, Store_Tools, Store_Materials, Store_Relics, Store_Looks } = StoreData;
const MALL: readonly number[] = [Store_Prop, Store_Tools, Store_Materials, Store_Relics, Store_Looks];
/** Of what is dear and can't be hoarded; what is reduced for everybody gets no cheaper. */
function comesDown(player: Player, row: StoreRow): boolean {
  const { id, itemId, sellId, moneyType, singleLimit, originalPrice, showCondition, buyCondition } = row;
  if (!MALL.includes(sellId) || moneyType !== DIAMOND || typeof itemId !== 'number' || !singleLimit) return false;
  if (originalPrice || bargainFor(player, id)) return false;
  const { bought, most } = limitOf(singleLimit, boughtBy(player, id));
  return bought < most && [showCondition, buyCondition].every((condition) => conditionHolds(player, condition));
}
effects.set(UseType.bargain, (player, _row, count) => {
  const goods = Object.values(rows).flatMap((row) => (row && comesDown(player, row) ? [[Math.random(), row] as const] : []));
  if (goods.length < count) player.refuse('今日没有可以还价的货物了');
  for (const [, row] of goods.sort(([a], [b]) => a - b).slice(0, count)) {
    const price = Math.ceil(priceOf(row, 1, boughtBy(player, row.id).today) * (0.5 + Math.random() * 0.2));
    bargains(player)[row.id] = { price, day: dayOf(player.game.now) };
    player.send(Store, 16010, { storeId: row.id, price });
    player.notice(`掌柜叹了口气：${rowOf(Number(row.itemId))[ItemCol.name]}今日只收您${price}${rowOf(DIAMOND)[ItemCol.name]}`);
  }
});
/** With a price of 0 it is over. */
export const bargainsEntering = entering('features', (player) =>
  player.send(
    Store,
    16012,
    Object.keys(bargains(player)).map((id) => ({ storeId: Number(id), price: bargainFor(player, Number(id)) })),
  ),
);

function buy(player: Player, id: number, count: number): void {
  const row = rows[id];
  if (!row) player.refuse('没有这件商品');
  for (const condition of [row.showCondition, row.buyCondition]) demand(player, condition);
  if (count < 1 || count > MOST) player.refuse('购买数量不对');
  for (const mayRefuse of selling) mayRefuse(player, row, count);
  const { game } = player;
  const [before, byAll] = [boughtBy(player, id), boughtByAll(game, id)];
  const [own, shared] = [limitOf(row.singleLimit, before), limitOf(row.allLimit, byAll)];
  if (own.bought + count > own.most) player.refuse('购买次数不足');
  if (shared.bought + count > shared.most) player.refuse('商品剩余数量不足');
  const bag = new Bag(player);
  bag.pay(row.moneyType, bargainFor(player, id) * count || priceOf(row, count, before.today));
  const packed = String(row.itemId);
  for (const [itemId, each] of packed.includes('#') ? pairs(packed) : [[Number(packed), 1] as const]) {
    const effect = row.autoUse ? effects.get(rowOf(itemId)[ItemCol.useType] ?? 0) : undefined;
    if (effect) effect(player, rowOf(itemId), each * count, bag);
    else bag.give(itemId, each * count);
  }
  bag.tell();
  add(purchases(player), id, before, count);
  if (row.allLimit) {
    add(worldPurchases(game), id, byAll, count);
    tellEverybody(game, (one) => one !== player && tellShop(one, row.sellId));
  }
  player.send(Store, 16004, countsOf(player, id));
  advance(player, Trial.buy);
  for (const heard of sold) heard(player, row, count);
}

function tellStock(player: Player): void {
  const { ids, freeAt } = stockOf(player);
  player.send(Store, 16003, {
    storeClassId: MYSTERY,
    state: Number(player.game.now >= freeAt),
    nextFreshTime: Math.ceil(freeAt / 1000),
    storeInfo: ids.map((id) => countsOf(player, id)),
  });
}
const tellRefreshes = (player: Player) =>
  player.send(Store, 16014, { hasRefreshTimes: stockOf(player).refreshed, refreshTimesLimit: REFRESHES });

function tellShop(player: Player, storeClassId: number): void {
  if (storeClassId === MYSTERY) {
    tellStock(player);
    return;
  }
  const ids = Object.values(rows).flatMap((row) => (row?.sellId === storeClassId ? row.id : []));
  player.send(Store, 16003, { storeClassId, storeInfo: ids.map((id) => countsOf(player, id)) });
}

/** The shops in which something was bought. */
export const storeDaily = daily((player) => {
  const ids = Object.keys({ ...purchases(player), ...worldPurchases(player.game) });
  for (const shop of new Set(ids.flatMap((id) => rows[id]?.sellId ?? []))) tellShop(player, shop);
  tellRefreshes(player);
});
export const storeAnswers = answers(Store, {
  buy,
  ask: tellShop,
  refresh(player, paid, shop) {
    if (shop !== MYSTERY) player.refuse('没有这家商店');
    for (const id of refreshStock(player, paid === 1)) delete purchases(player)[id];
    tellStock(player);
    tellRefreshes(player);
  },
  askRefreshes: tellRefreshes,
  askOffer(player, storeId) {
    const row = rows[storeId];
    if (!row) return player.refuse('没有这件商品');
    const { bought, most } = limitOf(row.singleLimit, boughtBy(player, storeId));
    player.send(Store, 16006, { storeId, maxCount: Number.isFinite(most) ? most : 0, dayCount: bought });
  },
});
