// Whoever moves and strikes by the server's own will.
import { assign } from '../../src/engine/assign.ts';
import { Fight } from '../../src/net/modules/fight.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import type { Spot } from '../maps/types.ts';
import { distance, Fighter } from './Fighter.ts';
import type { Scene } from './Scene.ts';
import { betterPlace } from './stance.ts';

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
  /** Stands where it can fight somebody; else it goes there. */
  protected faces(foe: Fighter): boolean {
    const place = betterPlace(this, foe, this.reach);
    if (place) this.go(place, true);
    return !place;
  }
  /** Per cent of its attack that a strike has. */
  protected force(_target: Fighter): number {
    return 100;
  }
  protected strike(target: Fighter): void {
    const { scene, id } = this;
    this.busyUntil = scene.game.now + this.pause;
    const hurts = scene.hurt(this, [target], this.force(target));
    scene.tell(Fight, 69002, { attackerId: id, skillId: this.blow, level: 1, targetId: target.id, ...spotOf(target), hurtList: hurts });
    scene.bury([target], this);
  }
  /** One cell further on the way there, or round whoever stands in it. */
  protected go(to: Spot, running: boolean): void {
    const next = this.scene.stepTo(to, this);
    if (next && this.step(next, running)) return;
    // Everybody pushes: it waits its turn.
    if (next !== undefined) this.busyUntil = this.scene.game.now + 300;
  }
  protected step(to: Spot, running = false): boolean {
    const { scene, spot } = this;
    if (!this.fits(to)) return false;
    const way = Math.hypot((to.x - spot.x) * 48, (to.y - spot.y) * 32);
    this.busyUntil = Math.max(this.busyUntil, scene.game.now - 100) + way / this.pace[running ? 1 : 0];
    assign(spot, to);
    scene.tell(MapModule, 67004, { lid: this.id, ...to, mode: running ? 2 : 1 });
    return true;
  }
}
const spotOf = ({ spot: { x, y } }: Fighter) => ({ x, y });
