// Where figures can stand on the server's maps.
import { Astar } from '../../src/world/path/Astar.ts';
import { WalkGrid } from '../../src/world/path/WalkGrid.ts';
import { mapBlock, maps } from '../maps/maps.ts';
import type { SampleMap, Spot } from '../maps/types.ts';

export class Ground {
  readonly map: SampleMap;
  readonly grid: WalkGrid;
  readonly paths: Astar;

  constructor(map: SampleMap) {
    this.map = map;
    this.grid = WalkGrid.read(mapBlock(map)) as WalkGrid;
    this.paths = new Astar(this.grid);
  }
  portalAt(x: number, y: number): (Spot & { mapId: number }) | undefined {
    return this.map.portals.find((portal) => portal.x === x && portal.y === y)?.to;
  }
}

const made = new Map<number, Ground>();
/** Worked out when somebody first sets foot on it. */
export function groundOf(mapId: number): Ground | undefined {
  const map = maps[mapId];
  const ground = made.get(mapId) ?? (map && new Ground(map));
  if (ground) made.set(mapId, ground);
  return ground;
}
