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
/** Other battles have camps of their own: there nobody shows that of the nation war. */
export function showsNations(): boolean {
  const cls = gd.map.config?.cls ?? 0;
  return cls === Battlefield.nations || !(ALL.has(cls) || cls === GODS_AND_DEMONS);
}
