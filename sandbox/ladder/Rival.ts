// The opponent of a duel: another role's copy, which goes for the challenger until one of them has fallen.
import type { Role } from '../game/save.ts';
import type { Fighter } from '../world/Fighter.ts';
import type { Person } from '../world/Person.ts';
import { Stroller } from '../world/Stroller.ts';

const EVERYBODY = 4;
const MIDDLE = { x: 15, y: 16 };

export class Rival extends Stroller {
  private readonly foe: Person;
  private readonly decided: (won: boolean) => void;
  private over = false;

  constructor(foe: Person, { name, career, sex, level }: Role, decided: (won: boolean) => void) {
    super(foe.scene, { name, career, sex, level, radius: 2, ...MIDDLE });
    this.foe = foe;
    this.decided = decided;
    this.person.life.mode = EVERYBODY;
  }
  override think(now: number): void {
    if (this.over) return;
    this.over = this.foe.dead || this.person.dead;
    if (this.over) this.decided(!this.foe.dead);
    else super.think(now);
  }
  protected override choose(): Fighter {
    return this.foe;
  }
}
