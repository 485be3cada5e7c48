// A role in a battle that nobody plays: it fights for its team, and looks like somebody famous.
import type { Player } from '../game/Player.ts';
import type { Spot } from '../maps/types.ts';
import { distance, Fighter } from '../world/Fighter.ts';
import type { Person } from '../world/Person.ts';
import type { Scene } from '../world/Scene.ts';
import { Stroller } from '../world/Stroller.ts';
import type { Round } from './Round.ts';

/** Levels above or below the player who came first. */
const APART = 5;
const REACH = 2;
const PATIENCE = 400;

export class Contender extends Stroller {
  /** So many times as strong as the strongest player. */
  readonly times = 0.85 + 0.3 * Math.random();
  private readonly round: Round;

  constructor(round: Round, scene: Scene, { role }: Player, first: Person, entrance: Spot) {
    const { level } = first.player.role;
    const own = Math.max(1, Math.min(level + APART, Math.max(level - APART, role.level)));
    super(scene, { name: role.name, career: role.career, sex: role.sex, level: own, radius: 2, ...entrance });
    this.round = round;
    this.person.match(first, this.times);
  }
  override think(now: number): void {
    const { person, round } = this;
    if (now < this.waits || person.dead || !round.runs || round.waits(person)) return;
    const far = ({ spot }: Fighter) => distance(person.spot, spot);
    const aim = round.aim(person);
    // Who stands in the way is struck first.
    const next = aim instanceof Fighter && far(aim) <= REACH ? aim : (this.nearest(REACH) ?? aim ?? this.nearest());
    const acts = next instanceof Fighter ? this.fight(next, now) : next && distance(person.spot, next) && this.go(next, now);
    if (!acts) this.waits = now + PATIENCE;
  }
  private nearest(within = Number.POSITIVE_INFINITY): Person | undefined {
    const { person } = this;
    const far = (one: Person) => distance(one.spot, person.spot);
    return [...person.scene.people].filter((one) => person.mayHurt(one) && far(one) <= within).sort((a, b) => far(a) - far(b))[0];
  }
}
