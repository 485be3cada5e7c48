// One laid picture of the ground: a frame of a sheet that may still be on its way.
import { Sprite, Texture } from 'pixi.js';
import { mapCacheManger } from '../../globals.ts';
import { GameDefine } from '../../shell/GameDefine.ts';
import type { OriginalMapLoader } from './OriginalMapLoader.ts';
import type { TilePicture } from './pages.ts';

const POOL = 100;

export class OriginalTile {
  private static readonly tilePool: OriginalTile[] = [];
  readonly bitmap = new Sprite({ texture: Texture.EMPTY, eventMode: 'none' });
  /** Its cell. */
  x = 0;
  y = 0;
  /** The order among its layer's pictures. */
  childindex = 0;
  private isObject = false;
  private picture: TilePicture | undefined;
  private shown = false;
  declare private loader: OriginalMapLoader;

  static take(loader: OriginalMapLoader): OriginalTile {
    const tile = OriginalTile.tilePool.pop() ?? new OriginalTile();
    tile.loader = loader;
    return tile;
  }

  place(x: number, y: number, isObject: boolean): void {
    this.x = x;
    this.y = y;
    this.isObject = isObject;
    this.bitmap.position.set(x * GameDefine.MAP_GRID_WIDTH, y * GameDefine.MAP_GRID_HEIGHT);
  }
  setSource(picture: TilePicture): void {
    this.clear();
    this.picture = picture;
    if (mapCacheManger.sources.has(picture.sheet)) this.resetSource();
    else this.loader.load(picture.sheet, this);
  }
  /** Its sheet is there. */
  resetSource(): void {
    const { picture, bitmap } = this;
    if (!picture || this.shown) return;
    const texture = mapCacheManger.useOneSource(picture.sheet)?.frames[picture.frame];
    this.shown = true;
    if (!texture) return;
    bitmap.texture = texture;
    // Objects stand on the lower edge of their cell, however high they are; flat ones lie where the ground would.
    const flat = texture.width === 2 * GameDefine.MAP_GRID_WIDTH && texture.height === 2 * GameDefine.MAP_GRID_HEIGHT;
    if (this.isObject && !flat) bitmap.y = (this.y + 1) * GameDefine.MAP_GRID_HEIGHT - texture.height;
  }
  /** Shows nothing and waits for nothing. */
  clear(): void {
    if (!this.picture) return;
    if (this.shown) mapCacheManger.giveBack(this.picture.sheet);
    else this.loader.forget(this.picture.sheet, this);
    this.bitmap.texture = Texture.EMPTY;
    this.picture = undefined;
    this.shown = false;
  }
  dispose(): void {
    this.clear();
    this.bitmap.removeFromParent();
    if (OriginalTile.tilePool.length < POOL) OriginalTile.tilePool.push(this);
    else this.bitmap.destroy();
  }
}
