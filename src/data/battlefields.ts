// Where players fight each other by the rules of a battle: nobody drinks, and everybody is somebody's friend or foe.
import { gd } from '../globals.ts';
import { Battlefield } from '../tables/maps.ts';
import { DateUtil } from '../utils/DateUtil.ts';

/** An ordinary map while its war runs: the war is an instance then. */
export const GODS_AND_DEMONS = 88;
const ALL = new Set<number>(Object.values(Battlefield));

export const QUIET = 1;
/** So many seconds before its end the war itself begins. */
const WAR = 270;
/** Seconds until gods and demons may hurt each other; 0 when they may, or when there is no war here. */
export function untilGodsWar(): number {
  const { shenmostate, shenmosytime } = gd.arpgInst;
  if (gd.map.config?.cls !== GODS_AND_DEMONS || shenmostate === QUIET) return 0;
  return Math.max(0, shenmosytime - WAR - Math.floor(DateUtil.serverNow() / 1000));
}

export function inBattle(): boolean {
  const cls = gd.map.config?.cls ?? 0;
  return ALL.has(cls) || (cls === GODS_AND_DEMONS && !!gd.arpgInst.cfgId);
}
/** Other battles have camps of their own: there nobody shows that of the nation war. */
export function showsNations(): boolean {
  const cls = gd.map.config?.cls ?? 0;
  return cls === Battlefield.nations || !(ALL.has(cls) || cls === GODS_AND_DEMONS);
}
