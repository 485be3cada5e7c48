// Where the bosses of maps are fought: pages of windows, by the kind of their map.
import { KuafuData } from '../../data/KuafuData.ts';
import { cm, gd, uim } from '../../globals.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { splitNum } from '../packed.ts';
import { checkOpenLevel, checkShowPageBtn } from './gates.ts';
import { deliverToFindNpc, setOut } from './links.ts';

/** Pages of the window of challenges. */
export const bossChallengePopSubUi = {
  shouling: 0,
  zhizun: 1,
  bossARPGListPop: 2,
  bossMj: 3,
  bossBg: 4,
  bossWorldGarden: 5,
  bosspower: 6,
  bossDropLog: 7,
  PersonalBoss: 8,
  DAILY_ACTIVITY: 9,
  andian: 10,
  XuanShang: 11,
} as const;
type Way = { window: number; page: number; data?: number };
const own = (page: number): Way => ({ window: UIType.bosses, page });
const across = (page: number): Way => ({ window: UIType.crossServer, page, data: 1 });
const WAYS: Record<number, Way | undefined> = {
  1: own(bossChallengePopSubUi.bossARPGListPop),
  6: own(bossChallengePopSubUi.bossMj),
  7: own(bossChallengePopSubUi.bossBg),
  12: across(KuafuData.bossSky),
  16: across(KuafuData.Kuafuzz),
  35: own(bossChallengePopSubUi.andian),
};
/** An NPC leads there. */
const BY_NPC = 15;

/** Whether the player can get there: a page may be sealed, or not there at all. */
export function leadsToBoss(mapType: number, mapId: number): boolean {
  if (mapType === BY_NPC) return cm.deliver[mapId] !== undefined;
  const way = WAYS[mapType];
  return !!way && uim.has(way.window) && checkShowPageBtn(way.window, way.page) === 1 && checkOpenLevel(way.window, way.page);
}
export function goToBoss(mapType: number, mapId: number): void {
  const way = WAYS[mapType];
  if (mapType === BY_NPC) setOut(deliverToFindNpc(mapId));
  else if (way) uim.show(way.window, new UIData(way.data, way.page, mapId));
}

/** Seconds until a monster is back, by the day of the server. */
export function reliveSeconds(monsterId: number): number {
  const entries = (cm.getMonsterConfig(monsterId)?.reliveDelay ?? '').split('|').map((entry) => splitNum(entry, '#'));
  return (entries.find(([, day = 0]) => day >= gd.serv.openDay)?.[0] ?? 0) / 1000;
}
