// What activities sell for money: each offer so many times. The first purchases are drawn afterwards, others come at once.
import { Recharge } from '../../src/net/modules/recharge.ts';
import { pairs } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { paid } from '../roles/payments.ts';
import { sampleTables } from '../tables.ts';
import { rechargeOf } from './goals.ts';

const { activitys, purchase } = sampleTables();
const offers = Object.entries(purchase).flatMap(([activity, rows]) =>
  Object.values(rows ?? {}).flatMap((offer) => (offer ? [{ offer, drawnLater: activitys[activity]?.showType === 47 }] : [])),
);
type Bought = { count: number; state: number; hasDrawCount: number };
const bought = part('purchases', (): Record<number, Bought> => ({}));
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
    Object.entries(bought(player)).map(([cfgId, one]) => ({ cfgId: Number(cfgId), ...one })),
  );
}
/** How many offers of an activity were bought. */
export const countBought = (player: Player, activityId: number): number =>
  Object.values(purchase[activityId] ?? {}).reduce((sum, offer) => sum + (bought(player)[offer?.id ?? 0]?.count ?? 0), 0);
function give(player: Player, reward: string): void {
  const bag = new Bag(player);
  for (const [itemId, count] of pairs(reward)) bag.give(itemId, count);
  bag.tell();
}
paid.push((player, row) => {
  const found = offers.find(({ offer }) => offer.recharge === row.id);
  const own = bought(player)[found?.offer.id ?? 0] ?? { count: 0, state: 0, hasDrawCount: 0 };
  tellAccount(player);
  if (!found || own.count >= found.offer.time) return false;
  if (!found.drawnLater) give(player, found.offer.reward);
  bought(player)[found.offer.id] = { count: own.count + 1, state: Number(found.drawnLater), hasDrawCount: own.hasDrawCount };
  tellPurchases(player);
  return true;
});
export function draw(player: Player, id: number): void {
  const own = bought(player)[id];
  const found = offers.find(({ offer }) => offer.id === id);
  if (!found || own?.state !== 1) player.refuse('没有可领取的奖励');
  give(player, found.offer.reward);
  Object.assign(own, { state: 2, hasDrawCount: own.hasDrawCount + 1 });
  tellPurchases(player);
}
