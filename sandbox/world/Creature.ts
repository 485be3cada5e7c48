// Whoever moves and strikes by the server's own will.
import { assign } from '../../src/engine/assign.ts';
import { Fight } from '../../src/net/modules/fight.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { STEP } from '../../src/world/Direction.ts';
import type { Spot } from '../maps/types.ts';
import { distance, Fighter } from './Fighter.ts';
import type { Scene } from './Scene.ts';

export abstract class Creature extends Fighter {
  readonly scene: Scene;
  readonly spot: Spot;
  /** Pixels in a millisecond when it walks and when it runs. */
  protected abstract readonly pace: readonly [walking: number, running: number];
  protected abstract readonly reach: number;
  protected abstract readonly pause: number;
  /** The skill that its strikes look like. */
  protected readonly blow: number = 10101;

  constructor(scene: Scene, spot: Spot) {
    super();
    this.scene = scene;
    this.spot = { ...spot };
  }

  protected near(other: Fighter): boolean {
    return distance(this.spot, other.spot) <= this.reach;
  }
  protected strike(target: Fighter): void {
    const { scene, id } = this;
    this.busyUntil = scene.game.now + this.pause;
    const hurts = scene.hurt(this, [target], 100);
    scene.tell(Fight, 69002, { attackerId: id, skillId: this.blow, level: 1, targetId: target.id, ...spotOf(target), hurtList: hurts });
    scene.bury([target], this);
  }
  /** One cell further on the way there, or round whoever stands in it. */
  protected go(to: Spot, running: boolean): void {
    const { grid, paths } = this.scene.ground;
    const { x, y } = this.spot;
    const [first] = paths.find(x, y, to.x, to.y);
    if (!first) return;
    const way = STEP.findIndex(([dx, dy]) => x + dx === first[0] && y + dy === first[1]);
    const open = grid.ways(grid.at(x, y));
    for (const turn of [0, 1, -1, 2, -2]) {
      const d = (way + turn) & 7;
      const [dx, dy] = STEP[d] as (typeof STEP)[number];
      if (open & (1 << d) && this.step({ x: x + dx, y: y + dy }, running)) return;
    }
    // Everybody pushes: it waits its turn.
    this.busyUntil = this.scene.game.now + 300;
  }
  protected step(to: Spot, running = false): boolean {
    const { scene, spot } = this;
    if (!scene.ground.grid.isFree(to.x, to.y) || scene.isTaken(to, this)) return false;
    const way = Math.hypot((to.x - spot.x) * 48, (to.y - spot.y) * 32);
    this.busyUntil = Math.max(this.busyUntil, scene.game.now - 100) + way / this.pace[running ? 1 : 0];
    assign(spot, to);
    scene.tell(MapModule, 67004, { lid: this.id, ...to, mode: running ? 2 : 1 });
    return true;
  }
}
const spotOf = ({ spot: { x, y } }: Fighter) => ({ x, y });
