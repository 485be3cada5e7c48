// Playing in a map, with the main screen over it.
import { clock, gd, uim, zorlGame } from '../../globals.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { whenComplete } from '../../ui/whenComplete.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { GameState, StateBase } from './state.ts';

/** Until the main screen has all its parts. */
const SETTLED = 100;

export class MapState extends StateBase {
  gameState(): number {
    return GameState.map;
  }
  override enter(): void {
    if (uim.has(UIType.mainScreen)) uim.show(UIType.mainScreen, null, false);
    if (gd.player.waitToStart) uim.show(UIType.gameStart);
    CommonUtils.LoadInGame();
    clock.after(SETTLED, () => whenComplete(zorlGame.offsetView, () => uim.hide(UIType.loading)));
  }
}
