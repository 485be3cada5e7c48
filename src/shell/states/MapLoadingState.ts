// Everything is loaded: the first map is on its way from the server.
import { clock, gameSceneManager, netManager } from '../../globals.ts';
import { loadingWindow } from '../loading/attempt.ts';
import { GameState, StateBase } from './state.ts';

/** So long the first map waits for its ground before it is shown without. */
const PATIENCE = 2000;

export class MapLoadingState extends StateBase {
  gameState(): number {
    return GameState.mapLoading;
  }
  private latest = 0;

  override enter(): void {
    this.latest = 0;
    loadingWindow().setText('正在进入游戏...');
    loadingWindow().showScript('');
    gameSceneManager.init();
    netManager.start();
  }
  override update(): number {
    if (!gameSceneManager.curInstance) return super.update();
    this.latest ||= clock.now + PATIENCE;
    return gameSceneManager.isComplete || clock.now > this.latest ? GameState.map : super.update();
  }
}
