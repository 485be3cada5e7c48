// The older tile set, for maps without cells: one picture for each 512 by 256 pixels.
import { Sprite, Texture } from 'pixi.js';
import { resources } from '../../engine/resources.ts';
import { gameSceneManager } from '../../globals.ts';
import { GameDefine } from '../../shell/GameDefine.ts';
import type { MapRow } from '../../tables/maps.ts';
import type { MapLayer } from '../layers.ts';

type Tile = { bitmap: Sprite; giveBack: () => void };

export class MapTileManager {
  private readonly tiles = new Map<string, Tile>();
  private readonly _miniMap = new Sprite({ texture: Texture.EMPTY, eventMode: 'none' });
  private row: MapRow | null = null;
  private layer: MapLayer | null = null;
  /** Every picture in view has come. */
  get allOk(): boolean {
    return [...this.tiles.values()].every(({ bitmap }) => bitmap.texture !== Texture.EMPTY);
  }

  setMap(row: MapRow, layer: MapLayer): void {
    this.row = row;
    this.layer = layer;
  }
  initSize(scrollX: number, scrollY: number): void {
    this.update(scrollX, scrollY);
  }
  update(scrollX: number, scrollY: number): void {
    const { row, layer } = this;
    if (!row || !layer) return;
    const { MAP_TILE_WIDTH: wide, MAP_TILE_HEIGHT: high } = GameDefine;
    const seen = new Set<string>();
    // One row and column more than is in view, so that nothing is asked for only when it is already missing.
    const left = Math.max(0, Math.floor(-scrollX / wide) - 1);
    const top = Math.max(0, Math.floor(-scrollY / high) - 1);
    const { view } = gameSceneManager;
    const right = Math.min(row.width, view.width - scrollX + wide);
    const bottom = Math.min(row.height, view.height - scrollY + high);
    for (let y = top; y * high < bottom; y++) for (let x = left; x * wide < right; x++) seen.add(`${x}_${y}`);
    for (const [key, tile] of this.tiles) if (!seen.has(key)) this.drop(key, tile);
    for (const key of seen) if (!this.tiles.has(key)) this.show(key, row, layer);
  }
  addMinimap(texture: Texture): void {
    if (!this.row) return;
    this._miniMap.texture = texture;
    this._miniMap.setSize(this.row.width, this.row.height);
    this.layer?.parent?.addChildAt(this._miniMap, 0);
  }
  clear(): void {
    for (const [key, tile] of this.tiles) this.drop(key, tile);
    this._miniMap.removeFromParent();
    this._miniMap.texture = Texture.EMPTY;
    this.row = null;
    this.layer = null;
  }

  private show(key: string, { img }: MapRow, layer: MapLayer): void {
    const [x, y] = key.split('_').map(Number) as [number, number];
    const bitmap = layer.addChild(new Sprite({ texture: Texture.EMPTY, eventMode: 'none' }));
    bitmap.position.set(x * GameDefine.MAP_TILE_WIDTH, y * GameDefine.MAP_TILE_HEIGHT);
    const giveBack = resources.take(`map/${img}/${key}`, (texture) => {
      bitmap.texture = texture;
    });
    this.tiles.set(key, { bitmap, giveBack });
  }
  private drop(key: string, { bitmap, giveBack }: Tile): void {
    this.tiles.delete(key);
    bitmap.destroy();
    giveBack();
  }
}
