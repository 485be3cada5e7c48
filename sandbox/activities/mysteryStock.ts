// What the keeper of the mystery shop has for a role: some of the shop's rows, others after each refresh.
import { assign } from '../../src/engine/assign.ts';
import { Bag } from '../bag/Bag.ts';
import { part } from '../game/answers.ts';
import { dayOf } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';
import { selling } from './sold.ts';

export const MYSTERY = 9;
/** A day; one is free every four hours, the others cost diamonds. */
export const REFRESHES = 20;
const [DIAMOND, PRICE] = [2, 50];
const PAUSE = 4 * 3_600_000;
const OFFERED = 8;
const all = Object.values(sampleTables().store).flatMap((row) => (row?.sellId === MYSTERY ? row.id : []));

const kept = part('mysteryShop', ({ game }) => ({ ids: all.slice(0, OFFERED), freeAt: game.now, refreshed: 0, day: 0 }));
export function stockOf(player: Player) {
  const own = kept(player);
  const day = dayOf(player.game.now);
  if (own.day !== day) assign(own, { day, refreshed: 0 });
  return own;
}
selling.push((player, { id, sellId }) => {
  if (sellId === MYSTERY && !stockOf(player).ids.includes(id)) player.refuse('这件商品已经下架');
});
/** Draws new stock and answers what it is. */
export function refreshStock(player: Player, paid: boolean): readonly number[] {
  const own = stockOf(player);
  if (own.refreshed >= REFRESHES) player.refuse('今日刷新次数不足');
  if (!paid && player.game.now < own.freeAt) player.refuse('免费刷新尚未到时间');
  if (paid) {
    const bag = new Bag(player);
    bag.pay(DIAMOND, PRICE);
    bag.tell();
  } else own.freeAt = player.game.now + PAUSE;
  own.refreshed++;
  const mixed = all.map((id) => [Math.random(), id] as const).sort(([a], [b]) => a - b);
  own.ids = mixed.slice(0, OFFERED).map(([, id]) => id);
  return own.ids;
}
