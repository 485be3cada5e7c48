// The start: what resources there are and which belong together.

import { type Item, resources } from '../../engine/resources.ts';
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
    const config = (await attempt('资源配置', () => fetchOnce(ResUrl.Data + LIST, 'json'))) as ResourceConfig;
    resources.define(config.resources, config.groups);
    this.setStateTo(GameState.loading);
  }
}
