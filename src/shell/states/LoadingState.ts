// Brings in the pictures of the windows, the maps' data and the tables.
import { assign } from '../../engine/assign.ts';
import { type GroupEvent, resources } from '../../engine/resources.ts';
import { cm, zorlGame } from '../../globals.ts';
import { gameVars, type Manifest } from '../../host/gameVars.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { attempt, fetchOnce, loadingWindow } from '../loading/attempt.ts';
import { type Catalogue, ResUrl } from '../ResUrl.ts';
import { GameState, StateBase } from './state.ts';

export class LoadingState extends StateBase {
  gameState(): number {
    return GameState.loading;
  }
  override enter(): void {
    void this.load();
  }
  override exit(): void {
    super.exit();
    zorlGame.connection.loadingEnded();
  }
  private async load(): Promise<void> {
    loadingWindow().setText('加载UI资源...');
    await attempt('界面资源', () => this.loadGroup(Logic.isQuickGame() ? 'quickGame' : 'game'));
    await cm.initConfigItems();
    CommonUtils.setGlobalConfigValue();
    await attempt('资源版本', () => this.loadVersions());
    if (gameVars.lpUseLocalRes) await attempt('本地资源', () => this.loadCatalogue());
    this.setStateTo(GameState.mapLoading);
  }
  private async loadGroup(wanted: string): Promise<void> {
    const failed: string[] = [];
    const ends = [
      resources.on('progress', ({ group, loaded, total }: GroupEvent) => {
        if (group === wanted) loadingWindow().setProgress(loaded, total);
      }),
      resources.on('itemError', ({ group, item }: GroupEvent) => {
        if (group === wanted) failed.push(item);
      }),
    ];
    const complete = await resources.loadGroup(wanted);
    for (const end of ends) end();
    if (!complete) throw new Error(failed.join());
  }
  /** Files that were replaced since the manifest was written. */
  private async loadVersions(): Promise<void> {
    const newer = (await fetchOnce(`${ResUrl.Data}resourceVersion.json${gameVars.resver}`, 'json')) as Manifest;
    assign(gameVars.allManifast, newer);
  }
  /** What the phone app brings along. */
  private async loadCatalogue(): Promise<void> {
    ResUrl.modelName = (await fetchOnce('severResource/get_name.json', 'json')) as Catalogue;
    await CommonUtils.loadGet_name1();
  }
}
