// The altar of the demons and the garden of all servers: whoever fells one of their leaders uses up a seal, and without one wins nothing.
import { Goldboss } from '../../src/net/modules/goldboss.ts';
import { Worldgarden } from '../../src/net/modules/worldgarden.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { rescues } from '../guilds/calls.ts';
import { altars, garden, gorge } from '../maps/halls.ts';
import { demand } from '../roles/conditions.ts';
import { GARDEN } from '../tables/duplicate/garden.ts';
import { sampleTables } from '../tables.ts';
import { door } from '../world/doors.ts';
import { letToLeaders } from '../world/entering.ts';
import { limits } from '../world/Monster.ts';

const { global, duplicate } = sampleTables();
const SEALS = 3;
const [COIN = 0, PRICE = 0] = splitNum(global[GlobalId.sealPrice]?.value, '#');
const MOST = Number(global[GlobalId.sealPurchases]?.value);

const ofDay = () => ({ left: SEALS, bought: 0 });
const altarSeals = today('altar', ofDay);
const gardenSeals = today('garden', ofDay);
export function tellSeals(player: Player): void {
  const [altar, flowers] = [altarSeals(player), gardenSeals(player)];
  player.send(Goldboss, 158001, { count: altar.left, bought: altar.bought });
  player.send(Worldgarden, 162001, { count: flowers.left, bought: flowers.bought });
}
export function buySeal(player: Player): void {
  const own = altarSeals(player);
  if (own.bought >= MOST) player.refuse('今日购买次数已用完');
  const bag = new Bag(player);
  bag.pay(COIN, PRICE);
  bag.tell();
  own.bought++;
  own.left++;
  tellSeals(player);
}
door(
  [...altars, gorge].map(({ id }) => id),
  (player, mapId) => letToLeaders(player, mapId),
);
rescues.set(GARDEN, (player) => demand(player, duplicate[GARDEN]?.condition));
door(GARDEN, (player) => letToLeaders(player, garden.id, duplicate[GARDEN]?.condition, GARDEN));

const SEALED = new Map([...altars.map(({ id }) => [id, altarSeals] as const), [garden.id, gardenSeals]]);
limits.push(({ scene }, { player }) => {
  const own = SEALED.get(scene.map.id)?.(player);
  if (!own) return true;
  if (own.left < 1) {
    player.notice('封印值为零，不获得归属和奖励');
    return false;
  }
  own.left--;
  tellSeals(player);
  return true;
});
