// Three waves walk to a gate. If it stands at the end, those who kept them off have won.
import { Duplicate } from '../../src/net/modules/duplicate.ts';
import { pairs } from '../../src/utils/packed.ts';
import type { Outcome } from '../battles/Round.ts';
import type { Player } from '../game/Player.ts';
import type { Spot } from '../maps/types.ts';
import { type Beast, beastOf, Visitor } from '../world/beasts.ts';
import { distance, type Fighter } from '../world/Fighter.ts';
import { Monster } from '../world/Monster.ts';
import type { Person } from '../world/Person.ts';
import { Hunt, hunt } from './Hunt.ts';
import { DEFENCES, GATE, PATH } from './places.ts';

/** Blows of a beast that it bears. */
const BEARS = 240;
/** Blows that beasts bear, and leaders. */
const [BEAST, LEADER] = [20, 120];
/** Cells round the gate. */
const GUARDED = 12;
const BREATH = 5000;

class Gate extends Monster {
  override get sheltered(): boolean {
    return true;
  }
  override think(): void {}
}
/** Goes for the gate, and for whoever stands in its way. */
class Marcher extends Monster {
  private get gate(): Monster | undefined {
    return this.scene.monsters.find((one) => one instanceof Gate && !one.dead);
  }
  protected override readonly leash = Number.POSITIVE_INFINITY;
  protected override canHunt(prey: Person): boolean {
    return prey.scene === this.scene && !prey.dead;
  }
  protected override roam(now: number): void {
    const { gate } = this;
    if (!gate) super.roam(now);
    else if (this.near(gate)) this.strike(gate);
    else this.go(gate.spot, false);
  }
}

class Defence extends Hunt {
  override readonly size = 3;
  private gate: Gate | undefined;
  private wave = 0;
  private next = 0;
  private told = '';

  private get waves(): string[] {
    return (DEFENCES[this.field.id] as (typeof DEFENCES)[number]).waves;
  }
  protected override begin(first: Person): void {
    super.begin(first);
    const beast = beastOf(Visitor.gate) as Beast;
    const { attack } = this.suited(beast, 1);
    const hp = attack[1] * BEARS;
    this.gate = this.scene.add(new Gate(this.scene, { ...beast, hp }, { monsterId: Visitor.gate, ...GATE, count: 1, radius: 0 }));
  }
  protected override welcome(player: Player): void {
    super.welcome(player);
    player.send(Duplicate, 71081, this.state());
  }
  private state(won = false) {
    const { gate, wave, waves } = this;
    const share = gate && !gate.dead ? Math.ceil((gate.life.hp * 100) / gate.most.hp) : 0;
    return { wave, waves: waves.length, share, won };
  }
  /** They want the gate more than anybody who doesn't stand in their way. */
  protected override suited(beast: Beast, blows: number): Beast {
    return { ...super.suited(beast, blows), sight: 1 };
  }
  /** Nobody leaves the gate alone. */
  override aim(person: Person): Fighter | Spot | undefined {
    const next = this.nearest(person.spot);
    return next && distance(next.spot, GATE) <= GUARDED ? next : { x: person.spot.x, y: GATE.y + 3 };
  }
  protected override second(): void {
    const { now } = this.scene.game;
    if (this.gate?.dead) this.lost();
    else if (!this.beasts.size && now >= this.next) {
      if (this.next) this.march();
      else this.next = now + BREATH;
    }
    const state = this.state();
    if (JSON.stringify(state) === this.told || !this.runs) return;
    this.told = JSON.stringify(state);
    this.tell(Duplicate, 71081, state);
  }
  private march(): void {
    const wave = this.waves[this.wave];
    this.next = 0;
    if (!wave) {
      this.finish();
      return;
    }
    this.wave++;
    for (const [monsterId, count] of pairs(wave))
      this.bring(monsterId, count, PATH, 4, beastOf(monsterId)?.leads ? LEADER : BEAST, Marcher);
  }
  protected override end(player: Player, outcome: Outcome): void {
    super.end(player, outcome);
    player.send(Duplicate, 71081, this.state(outcome.won));
  }
}
const entrance: Spot = { x: GATE.x, y: GATE.y + 5 };
for (const id of Object.keys(DEFENCES)) hunt(Number(id), Defence, [entrance]);
