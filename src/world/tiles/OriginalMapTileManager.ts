// Keeps the cells round the view laid out: those that come in take the places of those that go out.
import { Sprite, Texture } from 'pixi.js';
import { assign } from '../../engine/assign.ts';
import { cm, gameSceneManager, mapCacheManger } from '../../globals.ts';
import { GameDefine } from '../../shell/GameDefine.ts';
import type { MapLayer } from '../layers.ts';
import { OriginalMapLoader } from './OriginalMapLoader.ts';
import { OriginalTile } from './OriginalTile.ts';
import { ground, object, small } from './pages.ts';

/** Pixels laid beyond the screen; things are high, so the most lies below. */
const BORDER = { left: 96, top: 64, right: 96, bottom: 256 };

type Slots = { layer: MapLayer; find: typeof ground; tiles: (OriginalTile | undefined)[]; left: OriginalTile[] };

export class OriginalMapTileManager {
  /** The map's cells have come. */
  isReaded = false;
  fmap = '';
  readonly loader = new OriginalMapLoader();
  private kinds: Slots[] = [];
  /** The map and the laid window, in cells. */
  private _col = 0;
  private _row = 0;
  private _sCol = 0;
  private _sRow = 0;
  /** The cell at the window's top left. */
  private left = 0;
  private top = 0;
  private laid = false;
  /** The whole map, small and blurred: seen where the ground has not come yet. */
  private readonly _miniMap = new Sprite({ texture: Texture.EMPTY, eventMode: 'none' });

  initTiles(fmap: string, width: number, height: number, tiles: MapLayer, smallTiles: MapLayer, objects: MapLayer): void {
    this.clear();
    mapCacheManger.clearAll();
    this.fmap = fmap;
    this._col = Math.ceil(width / GameDefine.MAP_GRID_WIDTH);
    this._row = Math.ceil(height / GameDefine.MAP_GRID_HEIGHT);
    this.kinds = [
      { layer: tiles, find: ground, tiles: [], left: [] },
      { layer: smallTiles, find: small, tiles: [], left: [] },
      { layer: objects, find: object, tiles: [], left: [] },
    ];
  }
  /** Lays the whole window anew. */
  initSize(scrollX: number, scrollY: number): void {
    const { width, height } = gameSceneManager.view;
    this._sCol = Math.floor((width + BORDER.left + BORDER.right) / GameDefine.MAP_GRID_WIDTH);
    this._sRow = Math.floor((height + BORDER.top + BORDER.bottom) / GameDefine.MAP_GRID_HEIGHT);
    for (const kind of this.kinds) {
      for (const tile of kind.tiles) if (tile) this.takeOff(kind, tile);
      kind.tiles = new Array(this._sCol * this._sRow);
    }
    [this.left, this.top] = this.corner(scrollX, scrollY);
    this.laid = this.isReaded;
    if (this.laid) this.updateAll();
  }
  /** Follows the view: only what comes in is laid. */
  update(scrollX: number, scrollY: number): void {
    if (!this.laid) return;
    const [left, top] = this.corner(scrollX, scrollY);
    const [dx, dy] = [left - this.left, top - this.top];
    if (!dx && !dy) return;
    this.left = left;
    this.top = top;
    if (Math.abs(dx) >= this._sCol || Math.abs(dy) >= this._sRow) this.updateAll();
    else this.updateMoves(dx, dy);
  }
  addMinimap(texture: Texture): void {
    this._miniMap.texture = texture;
    this._miniMap.setSize(this._col * GameDefine.MAP_GRID_WIDTH, this._row * GameDefine.MAP_GRID_HEIGHT);
    this.kinds[0]?.layer.parent?.addChildAt(this._miniMap, 0);
  }
  /** The map is left. */
  clear(): void {
    this.loader.clearAllLoad();
    for (const { layer, tiles, left } of this.kinds) {
      layer.childrenTile = [];
      for (const tile of [...tiles, ...left]) tile?.dispose();
    }
    this.kinds = [];
    this._miniMap.removeFromParent();
    this._miniMap.texture = Texture.EMPTY;
    this.isReaded = false;
    this.laid = false;
  }

  private corner(scrollX: number, scrollY: number): [column: number, row: number] {
    const { width, height } = gameSceneManager.view;
    assign(this.loader.middle, { x: width / 2 - scrollX, y: height / 2 - scrollY });
    return [
      Math.floor((-scrollX - BORDER.left) / GameDefine.MAP_GRID_WIDTH),
      Math.floor((-scrollY - BORDER.top) / GameDefine.MAP_GRID_HEIGHT),
    ];
  }
  private updateAll(): void {
    for (let row = 0; row < this._sRow; row++)
      for (let column = 0; column < this._sCol; column++) this.lay(this.left + column, this.top + row);
    this.returnTiles();
  }
  private updateMoves(dx: number, dy: number): void {
    const { left, top, _sCol, _sRow } = this;
    const [fromX, toX] = dx > 0 ? [_sCol - dx, _sCol] : [0, -dx];
    const [fromY, toY] = dy > 0 ? [_sRow - dy, _sRow] : [0, -dy];
    for (let column = fromX; column < toX; column++) for (let row = 0; row < _sRow; row++) this.lay(left + column, top + row);
    for (let row = fromY; row < toY; row++)
      for (let column = 0; column < _sCol; column++) if (column < fromX || column >= toX) this.lay(left + column, top + row);
    this.returnTiles();
  }
  /** Each cell has its place in a ring of columns and rows: whoever comes in finds the one that went out on the other side. */
  private lay(column: number, row: number): void {
    const { _sCol, _sRow } = this;
    const slot = (((row % _sRow) + _sRow) % _sRow) * _sCol + (((column % _sCol) + _sCol) % _sCol);
    const inside = column >= 0 && row >= 0 && column < this._col && row < this._row;
    const cell = inside ? cm.originalData?.dig(column, row) : undefined;
    for (const kind of this.kinds) {
      const old = kind.tiles[slot];
      if (old) this.takeOff(kind, old);
      kind.tiles[slot] = undefined;
      const picture = cell && kind.find(cell, column, row);
      if (!picture) continue;
      const tile = kind.left.pop() ?? OriginalTile.take(this.loader);
      tile.childindex = picture.order;
      tile.place(column, row, kind.find === object);
      kind.layer.addChildByIndex(tile);
      tile.setSource(picture);
      kind.tiles[slot] = tile;
    }
  }
  private takeOff(kind: Slots, tile: OriginalTile): void {
    kind.layer.removeChildByIndex(tile);
    tile.clear();
    kind.left.push(tile);
  }
  /** What no cell of this pass has taken over; then the sheets that it asked for are fetched. */
  private returnTiles(): void {
    for (const { left } of this.kinds) for (const tile of left.splice(0)) tile.dispose();
    this.loader.loadNext();
  }
}
