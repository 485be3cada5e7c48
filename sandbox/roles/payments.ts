// Payments of the local world: nobody's money, but all that hangs on it.
import { randomUUID } from 'node:crypto';
import { Platform } from '../../src/net/modules/platform.ts';
import { Recharge } from '../../src/net/modules/recharge.ts';
import type { RechargeRow } from '../../src/tables/rules.ts';
import { rechargeOf } from '../activities/goals.ts';
import { Bag } from '../bag/Bag.ts';
import { part } from '../game/answers.ts';
import { DAY, dayOf } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';

const DIAMOND = 2;
const PER_YUAN = 10;
const rows = sampleTables().recharge;

/** Those who hear of a payment and give what was bought. A feature that gives something else than diamonds takes the row away from them by answering true. */
export const paid: ((player: Player, row: RechargeRow) => unknown)[] = [];

export const rechargeRow = (player: Player, id: number): RechargeRow => rows[id] ?? player.refuse('没有这个充值项');
export function pay(player: Player, row: RechargeRow): void {
  const sums = rechargeOf(player);
  sums.today += row.money * 100;
  sums.ever += row.money * 100;
  first(player).since ||= player.game.now;
  const given = paid.map((heard) => heard(player, row));
  if (!given.includes(true)) {
    const bag = new Bag(player);
    bag.give(DIAMOND, row.money * PER_YUAN);
    bag.tell();
  }
  player.notice(`充值成功：${row.name}`);
  tellFirst(player);
}

/** So many wait to be paid; the oldest make room. */
const MOST_ORDERS = 1000;
const orders = new WeakMap<Game, Map<string, { roleId: string; row: RechargeRow }>>();
/** Nothing is given before the payment service says that it was paid. */
export function order(player: Player, row: RechargeRow): void {
  const { game, role } = player;
  const open = orders.get(game) ?? new Map();
  orders.set(game, open);
  const id: string = randomUUID();
  open.set(id, { roleId: role.id.toString(), row });
  if (open.size > MOST_ORDERS) open.delete(open.keys().next().value);
  const { money, id: goods } = row;
  const time = Math.floor(game.now / 1000);
  player.send(Platform, 44002, { cp_trade_sn: id, money, level: role.level, money_type: 'CNY', goods_id: String(goods), time, sign: '' });
}
/** What the payment service reports. An order is paid once, while the role that gave it is in the game. */
export function settle(game: Game, id: string): boolean {
  const { roleId = '', row } = orders.get(game)?.get(id) ?? {};
  const player = game.players.get(roleId);
  if (!player || !row) return false;
  orders.get(game)?.delete(id);
  player.attempt(() => pay(player, row));
  return true;
}

/** The first charge: when it was, 0 for never, and a bit for each day that was claimed. */
export const first = part('firstCharge', ({ role, game }) =>
  role.level < 80 ? { since: 0, claimed: 0 } : { since: game.now - DAY, claimed: 2 },
);
export const firstDay = (player: Player): number => {
  const { since } = first(player);
  return since ? dayOf(player.game.now) - dayOf(since) + 1 : 0;
};
export function tellFirst(player: Player): void {
  const { since, claimed } = first(player);
  player.send(Recharge, 39003, { firstChargeState: since ? 1 : 0, day: firstDay(player), firstTotalGetBol: claimed });
}
