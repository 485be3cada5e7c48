// Escorts on the server: so many a day, on the own road or on the one that all servers share.
import { Long } from '../../src/net/Long.ts';
import { Escort, EscortResult } from '../../src/net/modules/escort.ts';
import type { CartRow } from '../../src/tables/maps.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { packPairs, pairs, splitNum } from '../../src/utils/packed.ts';
import { chore } from '../activities/chores.ts';
import { DailyEvent } from '../activities/dailyEvents.ts';
import { eventRuns } from '../activities/hours.ts';
import { Chore } from '../activities/trialIds.ts';
import { Bag } from '../bag/Bag.ts';
import { today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { post } from '../mail/letters.ts';
import { prize } from '../mail/prizes.ts';
import { valleys } from '../maps/valley.ts';
import { hasRoad } from '../npcs/places.ts';
import { did } from '../story/deeds.ts';
import { sampleTables } from '../tables.ts';
import type { Person } from '../world/Person.ts';
import { Cart } from './Cart.ts';
import { ambush } from './robbers.ts';

const { biaoche, global } = sampleTables();
const MOST = 3;
/** What a cart that was struck down still brings. */
const ROBBED = 0.5;
const [OWN, CROSS] = [1, 2];
const CARTS: Record<number, number> = { 1: 141, 2: 142 };

const done = today('escorts', (): Record<number, number> => ({ [OWN]: 0, [CROSS]: 0 }));
const escorted = chore(Chore.escort, MOST, (player) => hasRoad(player, valleys[0]?.id ?? 0));
const chosen = new WeakMap<Player, { row: CartRow; atOnce: boolean }>();
const running = new WeakMap<Player, { cart: Cart; row: CartRow }>();

export function tellEscorts(player: Player, type: number): void {
  if (type !== OWN && type !== CROSS) player.refuse('没有这种护送');
  const { cart, row } = running.get(player) ?? {};
  const own = row?.type === type && cart ? { carId: row.id, lid: cart.id, ...cart.spot } : { carId: 0, lid: Long.Zero, x: 0, y: 0 };
  player.send(Escort, 105002, { type, count: done(player)[type] ?? 0, maxCount: MOST, ...own });
  if (type === CROSS) player.send(Escort, 105010, robbed(player).count);
}
/** Without a choice the simple cart goes, and is there at once. */
export function choose(player: Player, carId: number, type: number, atOnce: number): void {
  const row = Object.values(biaoche).find((one) => (atOnce ? one?.type === OWN && one.cost : one?.id === carId && one.type === type));
  chosen.set(player, { row: row ?? player.refuse('没有这种镖车'), atOnce: atOnce === 1 });
}
/** On the own road each cart has its price; across servers the one before it says what the better one costs. */
const priceOf = (row: CartRow): string | undefined =>
  row.type === OWN ? row.cost : Object.values(biaoche).find((one) => one?.type === CROSS && one.biaolv === row.biaolv - 1)?.cost;

export function begin(player: Player): void {
  const { row, atOnce } = chosen.get(player) ?? { row: biaoche[0] as CartRow, atOnce: true };
  chosen.delete(player);
  const person = player.game.world.person(player);
  const road = valleys[row.type - 1];
  if (person.scene.map !== road) player.refuse('请先前往押镖地图');
  if (running.has(player)) player.refuse('镖车已在路上');
  if ((done(player)[row.type] ?? 0) >= MOST) player.refuse('今日押镖次数已用完');
  const bag = new Bag(player);
  bag.spend(priceOf(row));
  if (atOnce) bag.spend(global[GlobalId.escortFinishPrice]?.value);
  bag.tell();
  done(player)[row.type] = (done(player)[row.type] ?? 0) + 1;
  if (row.type === OWN) escorted(player);
  const promised = eventRuns(player, DailyEvent.escorts);
  if (atOnce) {
    arrive(player, row, promised);
    return;
  }
  const over = (result: EscortResult, robber?: Person) => {
    running.delete(player);
    if (result === EscortResult.arrived) arrive(player, row, promised);
    else {
      const isRobbed = result === EscortResult.robbed;
      if (isRobbed) pay(player, row, ROBBED);
      tellResult(player, row, result, 0);
      if (player.isCutOff || !player.game.has(player))
        post(player, { title: '押镖失败', text: `您不在时，镖车${isRobbed ? '被劫，只保住一半货物' : '无人看护，没能送达'}。` });
    }
    if (robber) rob(robber.player, row);
  };
  const cart = new Cart(person, CARTS[row.biaolv] ?? 0, over, ambush);
  running.set(player, { cart, row });
  person.companions.add(cart);
  tellEscorts(player, row.type);
  cart.show();
}
const [, ROBBERIES = 0] = splitNum(global[GlobalId.cartRobberies]?.value, '#');
const robbed = today('robberies', () => ({ count: 0 }));
const times = (reward: string | undefined, by: number): string =>
  packPairs(pairs(reward).map(([itemId, count]) => [itemId, Math.ceil(count * by)]));
/** Across servers as much as is left to its guard belongs to whoever strikes a cart down. */
export function rob(player: Player, { type, reward }: CartRow): void {
  const own = robbed(player);
  if (type !== CROSS) return;
  if (own.count >= ROBBERIES) {
    player.notice('今日劫镖次数已用完');
    return;
  }
  own.count++;
  prize(player, times(reward, ROBBED), '劫镖所得');
  player.send(Escort, 105010, own.count);
  player.notice('劫镖成功');
}
/** A trip that ended badly was one, too: the story goes on. */
function pay(player: Player, { reward }: CartRow, share: number): void {
  did(player, 'escort');
  prize(player, times(reward, share), '护送奖励');
}
/** The hours of the double reward may end, or begin, while the cart is on its way. */
function arrive(player: Player, row: CartRow, promised: boolean): void {
  const isDouble = promised || eventRuns(player, DailyEvent.escorts);
  pay(player, row, isDouble ? 2 : 1);
  tellResult(player, row, EscortResult.arrived, isDouble ? 1 : 0);
}
function tellResult(player: Player, { id, type }: CartRow, result: EscortResult, isDouble: number): void {
  // An escort that was done at once has had no cart to be seen.
  const count = done(player)[type] ?? 0;
  player.send(Escort, 105002, { type, count, maxCount: MOST, carId: id, lid: Long.Zero, x: 0, y: 0 });
  player.send(Escort, 105003, { result, isDouble, type });
  tellEscorts(player, type);
}
