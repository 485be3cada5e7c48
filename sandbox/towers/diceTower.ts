// The dice tower on the server: dice lead up, a keeper stands on each floor, and halfway a wheel waits.
import { assign } from '../../src/engine/assign.ts';
import { Duplicate } from '../../src/net/modules/duplicate.ts';
import { FLOORS, floorAfter, INSTANCE, tierPrice, WHEEL_FLOOR } from '../../src/utils/rules/diceTower.ts';
import { winTitle } from '../answers/wardrobe.ts';
import { Bag } from '../bag/Bag.ts';
import { spend } from '../bag/pay.ts';
import { part } from '../game/answers.ts';
import { today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { boxed, prize } from '../mail/prizes.ts';
import { waiting } from '../maps/halls.ts';
import { hunts } from '../roles/tasks.ts';
import { sampleTables } from '../tables.ts';
import { door } from '../world/doors.ts';
import { letInAlone, needsFeet } from '../world/entering.ts';
import { visitOf } from '../world/visits.ts';
import { FREE, keeperOf, PRIZES, SECONDS, SPINS, TIERS } from './diceFloors.ts';

const { duplicate } = sampleTables();
const PRICED = 2;
const GOLDEN = 2;
/** Of whoever has been on top. */
const TITLE = 11136;

/** The floor, the prizes that its wheel has given on this way up, and whether its keeper fell. */
const climb = part('diceTower', ({ role }) => ({ floor: role.level < 80 ? 1 : 48, won: [] as number[], cleared: false }));
const dice = today('dice', () => ({ free: FREE, common: 0, golden: 0 }));

export function tellDice(player: Player): void {
  const { floor } = climb(player);
  const { free, common, golden } = dice(player);
  player.send(Duplicate, 71066, {
    curTower: floor,
    leftCount: free,
    commonCount: common,
    godCount: golden,
    curDuplicateId: INSTANCE + floor,
  });
}
const isInside = (player: Player): boolean => visitOf(player)?.duplicateId === INSTANCE + climb(player).floor;

/** False when it is no floor of the tower. */
function enterTower(player: Player, id: number): void {
  const floor = id - INSTANCE;
  const own = climb(player);
  if (floor !== own.floor) player.refuse('请先掷骰子前往该层');
  const visit = visitOf(player);
  const climbs = !!visit && visit.duplicateId > INSTANCE && visit.duplicateId <= INSTANCE + FLOORS;
  if (!climbs) needsFeet(player);
  else if (visit.duplicateId === id) player.refuse('当前已在该层');
  const keeper = keeperOf(floor);
  letInAlone(player, id, keeper ? waiting(keeper) : [], SECONDS, climbs ? visit.from : undefined);
  tellDice(player);
}
door(
  Array.from({ length: FLOORS }, (_, i) => INSTANCE + 1 + i),
  enterTower,
);
export function throwDie(player: Player, type: number, face: number): void {
  if (!isInside(player)) player.refuse('请先进入玲珑塔');
  const golden = type === GOLDEN;
  if (golden && !(face >= 1 && face <= 6)) player.refuse('请选择点数');
  const own = climb(player);
  const today = dice(player);
  const price = golden ? tierPrice(TIERS.golden, today.golden) : today.free ? 0 : tierPrice(TIERS.common, today.common);
  if (price) spend(player, `${PRICED}#${price}`);
  if (golden) today.golden++;
  else if (today.free) today.free--;
  else today.common++;
  const num = golden ? face : 1 + Math.floor(Math.random() * 6);
  const next = floorAfter(own.floor, num);
  assign(own, { floor: next, cleared: false, won: next > own.floor ? own.won : [] });
  player.send(Duplicate, 71065, { type: golden ? GOLDEN : 1, num, nextDupId: INSTANCE + next });
}

export function tellWheel(player: Player, curIndex = 0): void {
  const { won } = climb(player);
  const dialList = PRIZES.map(([itemId, count], i) => ({ index: i + 1, itemId, count, state: won.includes(i + 1) ? 1 : 0 }));
  player.send(Duplicate, curIndex ? 71070 : 71069, { count: won.length, dialList, curIndex });
}
export function spin(player: Player): void {
  const { floor, won } = climb(player);
  if (floor !== WHEEL_FLOOR || !isInside(player)) player.refuse('到达第50层后才能抽奖');
  const left = PRIZES.map((_, i) => i + 1).filter((index) => !won.includes(index));
  const index = left[Math.floor(Math.random() * left.length)] ?? player.refuse('当前奖励已领完，请继续前往下一层');
  const [itemId, count] = PRIZES[index - 1] as (typeof PRIZES)[number];
  const bag = new Bag(player);
  bag.needRoom(PRIZES);
  bag.spend(`${PRICED}#${SPINS[won.length] ?? 0}`);
  bag.give(itemId, count);
  won.push(index);
  // First, so that the arrow turns before anybody reads what it brings.
  tellWheel(player, index);
  bag.tell();
}
hunts.push((player) => {
  const own = climb(player);
  if (own.cleared || !isInside(player)) return;
  own.cleared = true;
  prize(player, boxed(duplicate[INSTANCE + own.floor]?.showRewards), '玲珑塔奖励');
  if (own.floor === FLOORS) winTitle(player, TITLE);
  player.notice('本层守卫已被击败，掷出骰子继续前进');
});
