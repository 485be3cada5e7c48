// Packs that the player puts together, and pays when they are complete.
import { assign } from '../../src/engine/assign.ts';
import { Recharge } from '../../src/net/modules/recharge.ts';
import type { PickGiftRow } from '../../src/tables/activities.ts';
import { present } from '../activities/activitiesOf.ts';
import { runningActivity } from '../activities/goals.ts';
import { giveAll } from '../bag/giveAll.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { conditionHolds } from '../roles/conditions.ts';
import { paid } from '../roles/payments.ts';
import { sampleTables } from '../tables.ts';

const { pickgift, pickgroup } = sampleTables();
type Pack = { itemIndex1: number; itemIndex2: number; itemIndex3: number; state: number; count: number };
const kept = part('tailoredPacks', (): Record<number, Pack | undefined> => ({}));
const packs = present(pickgift).flatMap(present) as PickGiftRow[];
const slotsOf = (pack: PickGiftRow) =>
  ([1, 2, 3] as const).slice(0, pack.grid).map((slot) => ({ key: `itemIndex${slot}` as const, group: pack[`reward${slot}`] ?? 0 }));
const packOf = (player: Player, id: number): Pack => {
  const own = kept(player);
  own[id] ??= { itemIndex1: 0, itemIndex2: 0, itemIndex3: 0, state: 0, count: 0 };
  return own[id];
};
const tellPacks = (player: Player) =>
  player.send(
    Recharge,
    39017,
    Object.entries(kept(player)).flatMap(([packId, pack]) => (pack ? [{ packId: Number(packId), ...pack }] : [])),
  );
function choose(player: Player, id: number, slot: number, choice: number): void {
  const pack = packs.find((one) => one.id === id) ?? player.refuse('没有这个礼包');
  runningActivity(player, pack.activityId);
  const place = slotsOf(pack)[slot - 1] ?? player.refuse('没有这个位置');
  const offered = present(pickgroup[place.group]).find((one) => one.id === choice);
  if (!offered || !conditionHolds(player, offered.showcondition)) player.refuse('没有这件商品');
  const own = packOf(player, id);
  if (own.state === 1) player.refuse('请先领取礼包');
  if (own.count >= pack.time) player.refuse('购买次数不足');
  own[place.key] = choice;
  tellPacks(player);
}
function claimPack(player: Player, id: number): void {
  const pack = packs.find((one) => one.id === id) ?? player.refuse('没有这个礼包');
  const own = packOf(player, id);
  if (own.state !== 1) player.refuse('没有可领取的奖励');
  const chosen = slotsOf(pack).map(({ key, group }) => present(pickgroup[group]).find((one) => one.id === own[key])?.item);
  giveAll(player, [pack.reward, ...chosen].filter(Boolean).join('&'));
  own.state = 0;
  tellPacks(player);
}
paid.push((player, row) => {
  const pack = packs.find(({ recharge }) => recharge === row.id);
  if (!pack) return false;
  const own = packOf(player, pack.id);
  // What cannot be delivered comes as diamonds.
  if (own.state === 1 || own.count >= pack.time || !slotsOf(pack).every(({ key }) => own[key])) return false;
  assign(own, { state: 1, count: own.count + 1 });
  tellPacks(player);
  return true;
});

export const packAnswers = answers(Recharge, { choosePack: choose, claimTailoredPack: claimPack });
export const packsEntering = entering('features', tellPacks);
