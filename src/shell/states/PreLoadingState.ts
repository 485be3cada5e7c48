// The start: where resources lie, what there are and which belong together.
import { type Item, resources } from '../../engine/resources.ts';
import { gameVars, type Manifest } from '../../host/gameVars.ts';
import { attempt, fetchOnce, loadingWindow } from '../loading/attempt.ts';
import { ResUrl } from '../ResUrl.ts';
import { GameState, StateBase } from './state.ts';

const LIST = 'default.res.json';
type ResourceConfig = { resources: Item[]; groups: Record<string, string[]> };

export class PreLoadingState extends StateBase {
  gameState(): number {
    return GameState.start;
  }
  override enter(): void {
    loadingWindow().setText('加载资源配置...');
    void this.load();
  }
  private async load(): Promise<void> {
    // What lies elsewhere than its name says must be known before anything is fetched.
    gameVars.allManifast = (await attempt('资源版本', () => fetchOnce(`allmanifest${gameVars.resVersion}.json`, 'json'))) as Manifest;
    const config = (await attempt('资源配置', () => fetchOnce(ResUrl.Data + LIST, 'json'))) as ResourceConfig;
    resources.define(config.resources, config.groups);
    this.setStateTo(GameState.loading);
  }
}
