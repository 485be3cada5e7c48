// What the page's configuration means for this run of the game.
import { gameVars } from '../host/gameVars.ts';
import { Logic } from '../utils/Logic.ts';
import { Capability } from './Capability.ts';

export function takeSettings(): void {
  Capability.mobileUI = gameVars.mobileUI;
  if (!Logic.isMiniGame()) return;
  if (gameVars.mGoodEquipment) Capability.miniGameMediumCacheSize();
  else Capability.miniGameLowCacheSize();
}
