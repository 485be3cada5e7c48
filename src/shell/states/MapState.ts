// Playing in a map, with the main screen over it.
import { gd, uim } from '../../globals.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { GameState, StateBase } from './state.ts';

export class MapState extends StateBase {
  gameState(): number {
    return GameState.map;
  }
  override enter(): void {
    if (uim.has(UIType.mainScreen)) uim.show(UIType.mainScreen, null, false);
    if (gd.player.waitToStart) uim.show(UIType.gameStart);
    CommonUtils.LoadInGame();
  }
}
