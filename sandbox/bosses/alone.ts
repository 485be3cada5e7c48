// Leaders whom a role fights alone, a few times a day.
import { Duplicate } from '../../src/net/modules/duplicate.ts';
import type { DuplicateRow } from '../../src/tables/maps.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { pairs } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { spend } from '../bag/pay.ts';
import { today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { boxed, prize } from '../mail/prizes.ts';
import { waiting } from '../maps/halls.ts';
import { conditionHolds, demand } from '../roles/conditions.ts';
import { sampleTables } from '../tables.ts';
import { door } from '../world/doors.ts';
import { letInAgainst, needsFeet } from '../world/entering.ts';
import { watchers } from '../world/Monster.ts';
import { renewed } from '../world/suited.ts';
import { visitOf } from '../world/visits.ts';
import { tellEnd } from './ends.ts';

const { duplicate, global } = sampleTables();
/** Personal leaders, and the guard of the divine weapon's seal. */
const GUARD = 45;
const KINDS = [43, GUARD];
const TIMES = 2;
const ROOM = 6;

const rows = (Object.values(duplicate) as DuplicateRow[]).filter(({ duplicateType = 0 }) => KINDS.includes(duplicateType));
const left = today('alone', (): Record<number, number> => Object.fromEntries(rows.map(({ id }) => [id, TIMES])));
export const timesLeft = (player: Player, id: number): number => left(player)[id] ?? 0;
/** What else is asked of whoever enters, by instance; they refuse. */
export const gates = new Map<number, (player: Player) => void>();
export const tellCount = (player: Player, duplicateId: number): void =>
  player.send(Duplicate, 71005, { duplicateId, count: timesLeft(player, duplicateId) });
export const tellLeft = (player: Player): void =>
  player.send(
    Duplicate,
    71006,
    Object.entries(left(player)).map(([id, count]) => ({ duplicateId: Number(id), count })),
  );

function rowOf(player: Player, id: number): DuplicateRow {
  const row = rows.find((one) => one.id === id) ?? player.refuse('副本尚未开放');
  demand(player, row.condition);
  gates.get(id)?.(player);
  if (!left(player)[id]) player.refuse('今日次数已用完');
  return row;
}
function use(player: Player, duplicateId: number): void {
  left(player)[duplicateId] = timesLeft(player, duplicateId) - 1;
  tellCount(player, duplicateId);
}
function challenge(player: Player, id: number): void {
  const { monsterId = 0, param, totalTime = 0, duplicateType } = rowOf(player, id);
  needsFeet(player);
  spend(player, param);
  use(player, id);
  // The guard of the seal is nobody's lesser.
  letInAgainst(player, id, waiting(monsterId), totalTime, duplicateType === GUARD ? undefined : renewed);
}
door(
  rows.map(({ id }) => id),
  challenge,
);
/** Without a fight, for a price besides. */
export function completeAtOnce(player: Player, id: number): void {
  const { param, consume, showRewards = 0 } = rowOf(player, id);
  if (!consume || !conditionHolds(player, String(global[GlobalId.personalBossAtOnce]?.value ?? ''))) player.refuse('暂不能立即完成');
  const bag = new Bag(player);
  const taken = bag.items.filter(({ gridIndex }) => gridIndex < bag.usable).length;
  if (bag.usable - taken < ROOM) player.refuse('背包格子不足6个，不能使用');
  bag.spend(param);
  bag.spend(consume);
  for (const [itemId, count] of pairs(boxed(showRewards))) bag.give(itemId, count);
  bag.tell();
  use(player, id);
}
/** Whoever fights wins what the page shows, and whatever falls besides. */
watchers.push(({ dead }, owner) => {
  const row = owner && rows.find(({ id }) => id === visitOf(owner.player)?.duplicateId);
  if (dead && row) tellEnd(owner, prize(owner.player, boxed(row.showRewards), `${row.name}的奖励`));
});
