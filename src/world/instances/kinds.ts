// Map kinds that differ from a common map in the auto mode that they start with, and some in a pause before the fight.
import { gd, uim } from '../../globals.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ARPGInstanceBase } from '../ARPGInstanceBase.ts';

/** Three seconds to look at each other; whoever comes back after a lost connection fights on. */
class PausedMap extends ARPGInstanceBase {
  override init(): void {
    gd.arpgInst.tiantiTimeOut = !gd.arpgInst.resumes;
    super.init();
  }
}
export class SafeUnEffectMap extends ARPGInstanceBase {}
export class ARPGWjfmMap extends ARPGInstanceBase {}
export class APRGTiantiMap extends PausedMap {}
export class ARPGBattleTreasureMap extends ARPGInstanceBase {}
export class ARPGOsTelMap extends ARPGInstanceBase {}
export class APRGKuafuMap extends PausedMap {}
export class ARPGHonourBattleMap extends PausedMap {}
export class ARPGKuafuWzzbMap extends PausedMap {}
export class ARPGQzjdMap extends PausedMap {}
export class ARPGPaodianMap extends ARPGInstanceBase {}
export class ARPGIllustrationMap extends ARPGInstanceBase {}
export class ARPGCrownFallMap extends ARPGInstanceBase {}
/** Whoever leaves the island takes no stronghold any more. */
export class ARPGXianDaoRaceMap extends ARPGInstanceBase {
  override dispose(): void {
    super.dispose();
    uim.hide(UIType.captureProgress);
  }
}
