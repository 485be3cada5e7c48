// What becomes of things as they are picked up: ticked groups are recycled or taken apart at once.
import { SettingId } from '../../src/data/settings.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { type Pair, pairs, splitNum } from '../../src/utils/packed.ts';
import { isBetterFor, powerOf } from '../../src/utils/rules/better.ts';
import { traderPrice } from '../../src/utils/rules/prices.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { conditionHolds } from '../roles/conditions.ts';
import { hasRight } from '../roles/grown.ts';
import { heroOf } from '../roles/hero.ts';
import { settings } from '../roles/settings.ts';
import { sampleTables } from '../tables.ts';
import { bagState, rowOf } from './Bag.ts';
import { type Body, wornBy } from './worn.ts';

const { attribute_score, global, huishou, resolve } = sampleTables();
const [RECYCLE, TRADER, RESOLVE] = [1, 2, 3];
/** The switch that recycling by itself needs besides its groups. */
export const ALL = -1;
/** A card of its own lets equipment be recycled by itself, until then in seconds. */
export const recyclingCard = part('recyclingCard', () => ({ until: 0 }));
export const mayRecycleByItself = (player: Player): boolean =>
  recyclingCard(player).until * 1000 > player.game.now || hasRight(player, 'pet');
/** The ticked groups; the switch for all ends with the card that it needs. */
export const groupsOf = (player: Player): number[] => {
  const { groups } = bagState(player);
  return mayRecycleByItself(player) ? groups : groups.filter((group) => group !== ALL);
};

const rows = Object.values(resolve).flatMap((group) => Object.values(group ?? {}));
/** What breaking up a thing brings the player. */
export function harvestOf(player: Player, itemId: number): Pair[] {
  const row = rows.find((one) => one?.itemid === itemId);
  const better = conditionHolds(player, global[GlobalId.betterResolve]?.value) && row?.superHarvest;
  return pairs(better || row?.harvest);
}

function isBetter(player: Player, itemId: number): boolean {
  const bodies: readonly Body[] = heroOf(player).career ? [1, 2] : [1];
  return bodies.some((body) => {
    const worn = wornBy(player, body);
    const { career, sex } = body === 1 ? player.role : heroOf(player);
    const powerAt = (slot: number) => {
      const piece = worn[slot];
      return piece ? powerOf(attribute_score, rowOf(piece.itemId), piece.bestAttBean, piece.jiPinBean) : 0;
    };
    return isBetterFor(rowOf(itemId), { career, sex, powerAt });
  });
}
/** Those who hear that somebody has picked something up. */
export const picked: ((player: Player, itemId: number) => void)[] = [];
/** What comes into the bag for it. */
export function yieldOf(player: Player, itemId: number, count: number): Pair[] {
  const groups = groupsOf(player);
  const yieldAs: Record<number, () => Pair[]> = {
    [RECYCLE]: () => (groups.includes(ALL) ? pairs(rowOf(itemId)[ItemCol.recycleYield]) : []),
    [TRADER]: () => (settings(player)[SettingId.autoSale]?.state ? traderPrice(rowOf(itemId)) : []),
    [RESOLVE]: () => harvestOf(player, itemId),
  };
  const ticked = groups.flatMap((id) => huishou[id] ?? []).filter((row) => splitNum(row.itemId, '#').includes(itemId));
  // A thing may be of several groups, of which some do nothing just now.
  const yields = ticked.map(({ type }) => yieldAs[type]?.() ?? []).find((one) => one.length);
  return yields && !isBetter(player, itemId) ? yields.map(([id, each]): Pair => [id, each * count]) : [[itemId, count]];
}
