// Twenty pigs run about, and each that falls leaves something.
import type { Spot } from '../maps/types.ts';
import { distance } from '../world/Fighter.ts';
import { Monster } from '../world/Monster.ts';
import type { Person } from '../world/Person.ts';
import { Hunt, hunt } from './Hunt.ts';
import { PIGS } from './places.ts';

const BLOWS = 5;
/** Where they run: cells round the middle. */
const MEADOW = 9;

class Runner extends Monster {
  private goal: Spot | undefined;
  /** It only wants to get away. */
  protected override canHunt(): boolean {
    return false;
  }
  protected override roam(): void {
    const { scene, spot } = this;
    if (!this.goal || distance(this.goal, spot) <= 1) this.goal = scene.freeNear(scene.map.born, MEADOW, true);
    this.go(this.goal, true);
  }
}
class Pigs extends Hunt {
  override readonly size = 1;
  protected override begin(first: Person): void {
    super.begin(first);
    const { monsterId, count } = PIGS[this.field.id] as (typeof PIGS)[number];
    this.bring(monsterId, count, this.scene.map.born, MEADOW, BLOWS, Runner);
  }
  protected override second(): void {
    if (!this.beasts.size) this.finish();
  }
}
for (const id of Object.keys(PIGS)) hunt(Number(id), Pigs);
