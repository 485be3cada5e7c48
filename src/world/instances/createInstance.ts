// Which map instance belongs to which class of maps.
import type { MapRow } from '../../tables/maps.ts';
import { ARPGInstanceBase } from '../ARPGInstanceBase.ts';
import { ARPGGangFightingWNFCMap } from './ARPGGangFightingWNFCMap.ts';
import { ARPGShenmoMap } from './ARPGShenmoMap.ts';
import { ARPGZombieHunterMap } from './ARPGZombieHunterMap.ts';
import {
  APRGKuafuMap,
  APRGTiantiMap,
  ARPGBattleTreasureMap,
  ARPGCrownFallMap,
  ARPGHonourBattleMap,
  ARPGIllustrationMap,
  ARPGKuafuWzzbMap,
  ARPGOsTelMap,
  ARPGPaodianMap,
  ARPGQzjdMap,
  ARPGWjfmMap,
  ARPGXianDaoRaceMap,
  SafeUnEffectMap,
} from './kinds.ts';

const KINDS: Record<number, new () => ARPGInstanceBase> = {
  2: SafeUnEffectMap,
  11: ARPGWjfmMap,
  17: APRGTiantiMap,
  20: ARPGBattleTreasureMap,
  36: ARPGOsTelMap,
  50: APRGKuafuMap,
  57: ARPGHonourBattleMap,
  58: ARPGKuafuWzzbMap,
  61: ARPGQzjdMap,
  65: ARPGPaodianMap,
  74: APRGTiantiMap,
  82: ARPGZombieHunterMap,
  83: ARPGIllustrationMap,
  84: ARPGCrownFallMap,
  86: ARPGGangFightingWNFCMap,
  88: ARPGShenmoMap,
  91: ARPGXianDaoRaceMap,
};
/** Kinds that, like common maps, start in the auto mode of the map's row; the others have one of their own. */
const AUTO_OF_ROW = [2, 11];

export function createInstance({ cls, automatic }: MapRow): ARPGInstanceBase {
  const Kind = KINDS[cls];
  const instance = new (Kind ?? ARPGInstanceBase)();
  if (!Kind || AUTO_OF_ROW.includes(cls)) instance.autoType = automatic || 3;
  return instance;
}
