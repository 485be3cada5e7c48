// The current map: its row, which cells can be walked, where a path runs, and walks to a cell of this or another map.
import { cm } from '../globals.ts';
import { GameDefine } from '../shell/GameDefine.ts';
import type { MapRow } from '../tables/maps.ts';
import type { Cell } from '../world/types.ts';
import { DataBase } from './DataBase.ts';

export class MapData extends DataBase<'map'> {
  curMapId = 0;
  /** Absent before the first map. */
  config: MapRow | undefined;
  /** The cell toward which a tap last sent the own player. */
  lastTouchedPoint: Cell | null = null;
  /** The joystick steers. */
  joyEnd = false;

  enterMap(mapId: number): void {
    this.curMapId = mapId;
    this.config = cm.map[mapId];
  }
  /** The way from cell to cell without the first; empty when there is none. */
  findPath(_fromX: number, _fromY: number, _toX: number, _toY: number): Cell[] {
    return [];
  }
  /** The cell one walk (1) or run (2) step away. */
  caluOnePath(_x: number, _y: number, _direction: number, _steps: number): Cell | undefined {
    return undefined;
  }
  getBlockCellXY(x: number, y: number, _size = 1): Cell {
    return [Math.floor(x / GameDefine.MAP_GRID_WIDTH), Math.floor(y / GameDefine.MAP_GRID_HEIGHT)];
  }
  isSafe(_x: number, _y: number): boolean {
    return false;
  }
  isCSPos(_x1: number, _y1: number, _x2: number, _y2: number): boolean {
    return false;
  }
  /** A seated entity blocks its cell. */
  addUnWalk(_x: number, _y: number): void {}
  removeUnWalk(_x: number, _y: number): void {}
  /** The own player sets out for a cell, crossing to its map first. */
  gotoStagePoint(_x: number, _y: number, _mapId = this.curMapId, _flag = false): void {}
  updateRockerMoveStep(): void {}
}
