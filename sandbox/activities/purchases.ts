// What activities sell for money: each offer so many times. The first purchases are drawn afterwards, others come at once.
import { assign } from '../../src/engine/assign.ts';
import { Recharge } from '../../src/net/modules/recharge.ts';
import { ShowType } from '../../src/tables/names/showTypes.ts';
import { giveAll } from '../bag/giveAll.ts';
import { part } from '../game/answers.ts';
import { dayOf } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { prize } from '../mail/prizes.ts';
import { conditionHolds } from '../roles/conditions.ts';
import { paid } from '../roles/payments.ts';
import { sampleTables } from '../tables.ts';
import { rechargeOf } from './goals.ts';

const { activitys, purchase } = sampleTables();
const offers = Object.entries(purchase).flatMap(([activity, rows]) =>
  Object.values(rows ?? {}).flatMap((offer) => {
    const showType = activitys[activity]?.showType;
    return offer ? [{ offer, drawnLater: showType === ShowType.firstPurchase, daily: showType === ShowType.dailyOffers }] : [];
  }),
);
type Bought = { count: number; state: number; hasDrawCount: number; day: number; ever: number };
const kept = part('purchases', (): Record<number, Bought> => ({}));
/** Offers of the day count by the day. */
function bought(player: Player, id: number): Bought {
  const day = dayOf(player.game.now);
  const own = kept(player)[id] ?? { count: 0, state: 0, hasDrawCount: 0, day, ever: 0 };
  const isOver = own.day !== day && offers.some(({ offer, daily }) => daily && offer.id === id);
  return isOver ? { ...own, count: 0, day } : own;
}
const OFFER_LASTS = 3600;

export function tellAccount(player: Player): void {
  const { today, ever } = rechargeOf(player);
  const offerEnds = Math.floor(player.role.created / 1000) + OFFER_LASTS;
  player.send(Recharge, 39001, { allChargeState: Math.floor(ever / 100), RechargeCnt: ever ? 1 : 0, dayTotalRecharge: today, offerEnds });
}
export function tellPurchases(player: Player): void {
  player.send(
    Recharge,
    39011,
    Object.keys(kept(player)).map((id) => {
      const { count, state, hasDrawCount } = bought(player, Number(id));
      return { cfgId: Number(id), count, state, hasDrawCount };
    }),
  );
}
/** How many offers of an activity were ever bought. */
export const countBought = (player: Player, activityId: number): number =>
  Object.values(purchase[activityId] ?? {}).reduce((sum, offer) => sum + (kept(player)[offer?.id ?? 0]?.ever ?? 0), 0);
paid.push((player, row) => {
  const found = offers.find(({ offer }) => offer.recharge === row.id);
  tellAccount(player);
  if (!found) return false;
  const own = bought(player, found.offer.id);
  if (own.count >= found.offer.time || !conditionHolds(player, found.offer.condition)) return false;
  if (!found.drawnLater) prize(player, found.offer.reward, row.name);
  kept(player)[found.offer.id] = { ...own, count: own.count + 1, ever: own.ever + 1, state: Number(found.drawnLater) };
  tellPurchases(player);
  return true;
});
export function draw(player: Player, id: number): void {
  const own = kept(player)[id];
  const found = offers.find(({ offer }) => offer.id === id);
  if (!found || own?.state !== 1) player.refuse('没有可领取的奖励');
  giveAll(player, found.offer.reward);
  assign(own, { state: 2, hasDrawCount: own.hasDrawCount + 1 });
  tellPurchases(player);
}
