// The picture of the world: its layers, the ground and the current map.
import { Container } from 'pixi.js';
import type { MapRow } from '../tables/maps.ts';
import type { ARPGInstanceBase } from './ARPGInstanceBase.ts';
import { InfoLayer, MapLayer, RoleLayer } from './layers.ts';
import type { GameClock } from './types.ts';

/** Takes the touches of the whole screen, so that no picture in it is ever asked. */
class SceneRoot extends Container {
  containsPoint(): boolean {
    return true;
  }
}

export class GameSceneManager {
  readonly root: Container = new SceneRoot({ eventMode: 'static', interactiveChildren: false });
  readonly tilesLayer = this.addLayer(new MapLayer(0));
  readonly smallTilesLayer = this.addLayer(new MapLayer(1));
  readonly objectsLayer = this.addLayer(new MapLayer(8));
  readonly sceneEffectLayer = this.addLayer(new MapLayer(2));
  readonly staticLayer = this.addLayer(new MapLayer(3));
  readonly shadowLayer = this.addLayer(new MapLayer(4));
  readonly effectBelowLayer = this.addLayer(new MapLayer(5));
  readonly roleLayer = this.addLayer(new RoleLayer(6));
  readonly effectAboveLayer = this.addLayer(new MapLayer(7));
  readonly infoLayer = this.addLayer(new InfoLayer(9));
  readonly txtInfoLayer = this.addLayer(new InfoLayer(10));
  readonly hurtEffectLayer = this.addLayer(new MapLayer(11));

  mapConfig: MapRow | null = null;
  curInstance: ARPGInstanceBase | null = null;
  private _screenX = 0;
  private _screenY = 0;
  private _curscaleX = 1;

  /** The world's offset in unscaled screen units: map x = stage x / scale − scrollX. */
  get scrollX(): number {
    return this._screenX;
  }
  get scrollY(): number {
    return this._screenY;
  }
  get curscale(): number {
    return this._curscaleX;
  }
  /** The map pixel under a point of the stage. */
  mapPoint(stageX: number, stageY: number): { x: number; y: number } {
    return { x: stageX / this.root.scale.x - this._screenX, y: stageY / this.root.scale.y - this._screenY };
  }
  getLayer(id: number): MapLayer {
    return this.root.children.find((layer) => (layer as MapLayer).id === id) as MapLayer;
  }

  changeMap(_mapId: number): ARPGInstanceBase | null {
    return this.curInstance;
  }
  /** The controlled player stands on the map: show the place around it. */
  enter(): void {}
  resize(): void {}
  updateMap(_kind: 1 | 2): void {}
  update(_time: GameClock): void {}
  updateLogic(_time: GameClock): void {}

  private addLayer<L extends MapLayer>(layer: L): L {
    return this.root.addChild(layer);
  }
}
