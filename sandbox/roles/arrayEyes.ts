// What the eyes of a formation give together.
import { ItemCol } from '../../src/tables/items.ts';
import type { WingSuitRow } from '../../src/tables/suits.ts';
import { rowOf } from '../bag/Bag.ts';
import { type Body, wornBy } from '../bag/worn.ts';
import type { Player } from '../game/Player.ts';
import { EYE_SLOTS } from '../tables/arrayEyes.ts';
import { sampleTables } from '../tables.ts';

const { wingSuit } = sampleTables();

export function eyeSuits(player: Player, body: Body): WingSuitRow[] {
  const worn = wornBy(player, body);
  const ranks = EYE_SLOTS.flatMap((slot) => worn[slot]?.itemId ?? []).map((itemId) => rowOf(itemId)[ItemCol.rank] ?? 0);
  return Object.entries(wingSuit).flatMap(([id, suit]) =>
    suit && ranks.filter((rank) => rank >= Math.ceil(Number(id) / 2)).length >= suit.param ? suit : [],
  );
}
/** The special effect that they wake in the skill of player and hero together; 0 for none. */
export const wokenBy = (player: Player): number => Math.max(0, ...eyeSuits(player, 1).map(({ special = 0 }) => special));
