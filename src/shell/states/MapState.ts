// Playing in a map, with the main screen over it.
import { uim } from '../../globals.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { GameState, StateBase } from './state.ts';

const MAIN_SCREEN = 202;

export class MapState extends StateBase {
  gameState(): number {
    return GameState.map;
  }
  override enter(): void {
    if (uim.has(MAIN_SCREEN)) uim.show(MAIN_SCREEN, null, false);
    CommonUtils.LoadInGame();
  }
}
