// Everything is loaded: the first map is on its way from the server.
import { gameSceneManager, netManager, uim } from '../../globals.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { loadingWindow } from '../loading/attempt.ts';
import { GameState, StateBase } from './state.ts';

export class MapLoadingState extends StateBase {
  gameState(): number {
    return GameState.mapLoading;
  }
  override enter(): void {
    loadingWindow().setText('正在进入游戏...');
    loadingWindow().showScript('');
    gameSceneManager.init();
    netManager.start();
  }
  override update(): number {
    return gameSceneManager.curInstance ? GameState.map : super.update();
  }
  override exit(): void {
    super.exit();
    uim.hide(UIType.loading);
  }
}
