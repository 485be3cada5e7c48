// Where players fight each other by the rules of a battle: nobody drinks, and everybody is somebody's friend or foe.
import { gd } from '../globals.ts';
import { Battlefield } from '../tables/maps.ts';

/** An ordinary map while its war runs: the war is an instance then. */
const GODS_AND_DEMONS = 88;
const ALL = new Set<number>(Object.values(Battlefield));

export function inBattle(): boolean {
  const cls = gd.map.config?.cls ?? 0;
  return ALL.has(cls) || (cls === GODS_AND_DEMONS && !!gd.arpgInst.cfgId);
}
