// A statue: it stands where it is and strikes nobody; once it has fallen it stands again after a while.
import type { Spot } from '../maps/types.ts';
import { beastOf, STATUE } from './beasts.ts';
import { Monster } from './Monster.ts';
import type { Scene } from './Scene.ts';

export class Statue extends Monster {
  constructor(scene: Scene, { x, y }: Spot, hp: number) {
    const beast = beastOf(STATUE);
    if (!beast) throw new Error('there is no statue');
    super(scene, { ...beast, hp }, { monsterId: STATUE, x, y, count: 1, radius: 0 });
  }
  override get rooted(): boolean {
    return true;
  }
  override get firm(): boolean {
    return true;
  }
  override think(now: number): void {
    this.wear(now);
    if (this.dead) this.rot(now);
  }
}
