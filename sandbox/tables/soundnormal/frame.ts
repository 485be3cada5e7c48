import { bossLand, guildYard, homes, huntGround, lair, towers, trainings } from '../../maps/halls.ts';
import { maps } from '../../maps/maps.ts';
import { town } from '../../maps/town.ts';
import type { SampleMap } from '../../maps/types.ts';
import { war } from '../../maps/war.ts';
import type { Rows } from '../../tables.ts';
import { beastOf } from '../../world/beasts.ts';

const [CALM, WIDE, FIERCE] = [5001, 5002, 5003];
const YARDS: readonly SampleMap[] = [town, guildYard, ...trainings];
/** Somebody comes there to be fought, but doesn't live there. */
const ARENAS: readonly (SampleMap | undefined)[] = [war, ...Object.values(towers), lair, bossLand, huntGround, ...Object.values(homes)];
function musicOf(map: SampleMap): number {
  if (YARDS.includes(map)) return CALM;
  // In the wild one meets leaders only now and then.
  const led = map.apart && map.haunts.some(({ monsterId }) => beastOf(monsterId)?.leads);
  return map.battle || led || ARENAS.includes(map) ? FIERCE : WIDE;
}

export const rows: Rows<'soundnormal'> = {
  /** Putting on a piece, by slot. */
  1: Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((slot) => [slot, { id: slot === 1 ? 301 : 302 }])),
  /** The music of each map. */
  3: Object.fromEntries(Object.values(maps).map((map) => [map.id, { id: musicOf(map) }])),
  /** What greets a newcomer, by platform: 1 where the page's address names none. */
  6: { 1: { id: 1003 } },
};
