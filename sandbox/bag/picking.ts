// What becomes of things as they are picked up: ticked groups are recycled or taken apart at once.
import { SettingId } from '../../src/data/settings.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { type Pair, pairs, splitNum } from '../../src/utils/packed.ts';
import { traderPrice } from '../../src/utils/rules/prices.ts';
import type { Player } from '../game/Player.ts';
import { conditionHolds } from '../roles/conditions.ts';
import { settings } from '../roles/settings.ts';
import { sampleTables } from '../tables.ts';
import { bagState, rowOf } from './Bag.ts';
import { wornBy } from './worn.ts';

const { global, huishou, resolve } = sampleTables();
const [RECYCLE, TRADER, RESOLVE] = [1, 2, 3];
/** The switch that recycling by itself needs besides its groups. */
const ALL = -1;

const rows = Object.values(resolve).flatMap((group) => Object.values(group ?? {}));
/** What breaking up a thing brings the player. */
export function harvestOf(player: Player, itemId: number): Pair[] {
  const row = rows.find((one) => one?.itemid === itemId);
  const better = conditionHolds(player, global[GlobalId.betterResolve]?.value) && row?.superHarvest;
  return pairs(better || row?.harvest);
}

function isBetter(player: Player, itemId: number): boolean {
  const { [ItemCol.slot]: slot = 0, [ItemCol.power]: power = 0 } = rowOf(itemId);
  const worn = wornBy(player)[slot];
  return power > (worn ? (rowOf(worn.itemId)[ItemCol.power] ?? 0) : 0);
}
/** Those who hear that somebody has picked something up. */
export const picked: ((player: Player, itemId: number) => void)[] = [];
/** What comes into the bag for it. */
export function yieldOf(player: Player, itemId: number, count: number): Pair[] {
  const { groups } = bagState(player);
  const ticked = groups.map((id) => huishou[id]).find((row) => row && splitNum(row.itemId, '#').includes(itemId));
  const yields =
    ticked?.type === RESOLVE
      ? harvestOf(player, itemId)
      : ticked?.type === RECYCLE && groups.includes(ALL) && !isBetter(player, itemId)
        ? pairs(rowOf(itemId)[ItemCol.recycleYield])
        : ticked?.type === TRADER && settings(player)[SettingId.autoSale]?.state && !isBetter(player, itemId)
          ? traderPrice(rowOf(itemId))
          : [];
  return yields.length ? yields.map(([id, each]): Pair => [id, each * count]) : [[itemId, count]];
}
