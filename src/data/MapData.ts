// The current map: its row, which cells can be walked, where a path runs, and walks to a cell of this or another map.
import { cm, emIns, gd, ncm, net } from '../globals.ts';
import { LocalCache } from '../host/LocalCache.ts';
import { GameDefine } from '../shell/GameDefine.ts';
import type { DeliverRow, MapRow, TransferRow } from '../tables/maps.ts';
import { Logic } from '../utils/Logic.ts';
import { STEP } from '../world/Direction.ts';
import { Astar } from '../world/path/Astar.ts';
import { WalkGrid } from '../world/path/WalkGrid.ts';
import type { Cell } from '../world/types.ts';
import { DataBase } from './DataBase.ts';

/** Cells that one goes aside to get past something. */
const AROUND = 3;
/** The name under which the device keeps how the joystick moves. */
const PACE = 'stickPace';

/** `by` is what takes the player to the next map on the way: a portal or a teleport; `from`: where the connection was lost on it. */
type Journey = { x: number; y: number; mapId: number; by: Pick<TransferRow, 'toMapId'>; from?: number };

export class MapData extends DataBase<'map'> {
  curMapId = 0;
  /** Absent before the first map. */
  config: MapRow | undefined;
  /** Absent for a map without cells in the packed file. */
  grid: WalkGrid | undefined;
  /** The joystick steers. */
  joyEnd = false;
  private pace: number | undefined;
  private finder: Astar | undefined;
  private touched: Cell | null = null;
  private journey: Journey | null = null;

  /** How the joystick moves: 1 walks, 2 runs. The device keeps it. */
  get rockerMoveStep(): number {
    this.pace ??= LocalCache.getValue(PACE) === 2 ? 2 : 1;
    return this.pace;
  }
  /** The cell toward which a tap last sent the own player. */
  get lastTouchedPoint(): Cell | null {
    return this.touched;
  }
  set lastTouchedPoint(cell: Cell | null) {
    this.touched = cell;
    if (cell) this.journey = null;
  }

  enterMap(mapId: number): void {
    this.curMapId = mapId;
    this.config = cm.map[mapId];
    this.touched = null;
    this.grid = WalkGrid.read(cm.mapDatas[mapId]);
    this.finder = this.grid && new Astar(this.grid);
    if (!this.grid) console.error(`map ${mapId} has no cells to walk on`);
    if (this.config) gd.arpgInst.sendNotif('mapReady', this.config);
  }

  /** The cells after the first, up to the last; empty when there is no way or none is needed. */
  findPath(fromX: number, fromY: number, toX: number, toY: number): Cell[] {
    return this.finder?.find(fromX, fromY, toX, toY) ?? [];
  }
  /** The cell that can be reached from the first and lies nearest to the second, itself if possible. */
  nearestCell(fromX: number, fromY: number, toX: number, toY: number): Cell | undefined {
    return this.grid?.nearest(fromX, fromY, toX, toY);
  }
  /** The cell one walk (1) or run (2) step away; a run that is cut short is a walk. */
  caluOnePath(x: number, y: number, direction: number, steps: number): Cell | undefined {
    const { grid } = this;
    const way = STEP[direction];
    if (!grid?.inside(x, y) || !way) return undefined;
    let cell: Cell | undefined;
    for (let i = 0; i < steps; i++) {
      const [fromX, fromY] = cell ?? [x, y];
      if (!(grid.ways(grid.at(fromX, fromY)) & (1 << direction))) break;
      cell = [fromX + way[0], fromY + way[1]];
    }
    return cell;
  }
  /** A step ahead; along a wall rather than against it; past a tree or a rock, on the side to which one leans if that is short. */
  wayPast([x, y]: Cell, heading: number, lean: 1 | -1): Cell | undefined {
    const to = (from: Cell, turn: number) => this.caluOnePath(...from, (heading + turn) & 7, 1);
    const slanting = to([x, y], 0) ?? to([x, y], lean) ?? to([x, y], -lean);
    if (slanting) return slanting;
    for (const side of [2 * lean, -2 * lean]) {
      const first = to([x, y], side);
      let cell = first;
      for (let i = 0; i < AROUND && cell; i++) {
        if (to(cell, 0)) return first;
        cell = to(cell, side);
      }
    }
    return undefined;
  }
  /** The cell under a map pixel. */
  getBlockCellXY(x: number, y: number): Cell {
    return [Math.floor(x / GameDefine.MAP_GRID_WIDTH), Math.floor(y / GameDefine.MAP_GRID_HEIGHT)];
  }
  /** One is let in and out: no road leads here. */
  get isApart(): boolean {
    return this.config?.symbol === 0;
  }
  /** Fights and events are held there; it is no open land. */
  isInstance(mapId: number): boolean {
    return !!cm.mapPlay[mapId] || Object.values(cm.duplicate).some((row) => row?.mapId === mapId);
  }
  isSafe(x: number, y: number): boolean {
    return this.grid?.isSafe(x, y) ?? false;
  }
  /** A thrust reaches two cells ahead, straight or slanting, and passes no wall. */
  isCSPos(x1: number, y1: number, x2: number, y2: number): boolean {
    const [dx, dy] = [x2 - x1, y2 - y1];
    const far = Math.max(Math.abs(dx), Math.abs(dy));
    if (far < 1 || far > 2 || (dx && dy && Math.abs(dx) !== Math.abs(dy))) return false;
    return far === 1 || (this.grid?.isFree(x1 + dx / 2, y1 + dy / 2) ?? false);
  }
  /** A seated entity blocks its cell. */
  addUnWalk(x: number, y: number): void {
    this.grid?.sit(x, y, 1);
  }
  removeUnWalk(x: number, y: number): void {
    this.grid?.sit(x, y, -1);
  }

  /** The own player sets out for a cell; to one on another map it goes from portal to portal, or lets itself be taken there. False when there is no way. */
  gotoStagePoint(x: number, y: number, mapId = this.curMapId): boolean {
    this.lastTouchedPoint = null;
    this.journey = null;
    if (mapId === this.curMapId) return this.walkTo(x, y);
    const portal = this.portalTowards(mapId);
    const teleport = portal ? undefined : teleportTo(mapId);
    const by = portal ?? teleport;
    if (!by) ncm.err('无法自动前往该地图');
    else this.journey = { x, y, mapId, by };
    if (portal) return this.walkTo(portal.x, portal.y);
    const begins = !!teleport && Logic.isRoadOpen(teleport);
    if (begins) net.DeliverModel.ins().travel(teleport.id);
    else this.journey = null;
    return begins;
  }
  /** After an interruption: on to where it was going on this map, and beyond. */
  walkOn([x, y]: Cell): void {
    this.walkTo(x, y);
  }
  /** The connection is back and the map comes anew: the way goes on from where the player stands then. */
  keepWay(): void {
    const { pathArr, gameObject } = emIns.firstPlayer ?? {};
    if (!pathArr || !gameObject || gd.arpgInst.talks) return;
    // She may have come to its end while nobody heard of her steps.
    const [x, y] = pathArr.at(-1) ?? [gameObject.gridX, gameObject.gridY];
    const { curMapId } = this;
    this.journey = { x, y, mapId: curMapId, by: { toMapId: curMapId }, ...this.journey, from: curMapId };
  }
  /** The own player stands on a new map: goes on if it came through the portal that it was sent to. */
  goOn(): void {
    const { journey } = this;
    if (journey && [journey.by.toMapId, journey.from].includes(this.curMapId)) this.gotoStagePoint(journey.x, journey.y, journey.mapId);
    else this.journey = null;
  }
  updateRockerMoveStep(): void {
    this.pace = 3 - this.rockerMoveStep;
    LocalCache.putValue(PACE, this.pace);
    gd.player.sendNotif('stickPace');
  }

  private walkTo(x: number, y: number): boolean {
    const player = emIns.firstPlayer;
    const cell = player && this.nearestCell(player.gameObject.gridX, player.gameObject.gridY, x, y);
    if (!cell) return false;
    player._entityAI?.preMovePoint(...cell);
    if (player.pathArr?.length) player._entityAI?.doMovePoint(player);
    return true;
  }
  /** The first of the fewest portals that lead there. */
  private portalTowards(mapId: number): TransferRow | undefined {
    const all = Object.values(cm.transfer).filter((row) => row !== undefined);
    const seen = new Set([mapId]);
    for (let goals = [mapId]; goals.length; ) {
      const leading = all.filter((row) => goals.includes(row.toMapId));
      const here = leading.find((row) => row.mapId === this.curMapId);
      if (here) return here;
      goals = [...new Set(leading.map((row) => row.mapId))].filter((id) => !seen.has(id));
      for (const id of goals) seen.add(id);
    }
    return undefined;
  }
}

/** One that is open, else any: whoever wants to use it hears what lacks. */
function teleportTo(mapId: number): DeliverRow | undefined {
  const rows = Object.values(cm.deliver).filter((row) => row?.toMapId === mapId);
  return rows.find((row) => Logic.checkCondition(row?.condition)) ?? rows[0];
}
