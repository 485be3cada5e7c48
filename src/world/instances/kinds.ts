// Map kinds that so far differ from a common map only in the auto mode that they start with.
import { ARPGInstanceBase } from '../ARPGInstanceBase.ts';

export class SafeUnEffectMap extends ARPGInstanceBase {}
export class ARPGWjfmMap extends ARPGInstanceBase {}
export class APRGTiantiMap extends ARPGInstanceBase {}
export class ARPGBattleTreasureMap extends ARPGInstanceBase {}
export class ARPGOsTelMap extends ARPGInstanceBase {}
export class APRGKuafuMap extends ARPGInstanceBase {}
export class ARPGHonourBattleMap extends ARPGInstanceBase {}
export class ARPGKuafuWzzbMap extends ARPGInstanceBase {}
export class ARPGQzjdMap extends ARPGInstanceBase {}
export class ARPGPaodianMap extends ARPGInstanceBase {}
export class ARPGIllustrationMap extends ARPGInstanceBase {}
export class ARPGCrownFallMap extends ARPGInstanceBase {}
export class ARPGXianDaoRaceMap extends ARPGInstanceBase {}
