// The altar of the demons: whoever fells one of them uses up a seal, and without one wins nothing.
import { Goldboss } from '../../src/net/modules/goldboss.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { altars } from '../maps/halls.ts';
import { conditionHolds } from '../roles/conditions.ts';
import { sampleTables } from '../tables.ts';
import { door } from '../world/doors.ts';
import { letIn, needsFeet } from '../world/entering.ts';
import { limits } from '../world/Monster.ts';

const { global, mapPlay } = sampleTables();
const SEALS = 3;
const [COIN = 0, PRICE = 0] = splitNum(global[28305]?.value, '#');
const MOST = Number(global[28306]?.value);

const seals = today('altar', () => ({ left: SEALS, bought: 0 }));
export function tellAltar(player: Player): void {
  const { left, bought } = seals(player);
  player.send(Goldboss, 158001, { count: left, bought });
}
export function buySeal(player: Player): void {
  const own = seals(player);
  if (own.bought >= MOST) player.refuse('今日购买次数已用完');
  const bag = new Bag(player);
  bag.pay(COIN, PRICE);
  bag.tell();
  own.bought++;
  own.left++;
  tellAltar(player);
}
door(
  altars.map(({ id }) => id),
  (player, mapId) => {
    if (!conditionHolds(player, mapPlay[mapId]?.condition)) player.refuse('尚未满足进入条件');
    needsFeet(player);
    letIn(player, mapId);
  },
);
limits.push(({ scene }, { player }) => {
  if (!altars.some(({ id }) => id === scene.map.id)) return true;
  const own = seals(player);
  if (own.left < 1) {
    player.notice('封印值为零，不获得归属和奖励');
    return false;
  }
  own.left--;
  tellAltar(player);
  return true;
});
