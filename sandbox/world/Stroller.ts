// A role that nobody plays: it hunts by itself, by the same rules as everybody, so that a new world is not lonely.
import { assign } from '../../src/engine/assign.ts';
import { wornBy } from '../bag/worn.ts';
import type { Game } from '../game/Game.ts';
import { Player } from '../game/Player.ts';
import type { Role } from '../game/save.ts';
import type { SampleMap, Spot } from '../maps/types.ts';
import { NOBODY } from '../roles/everybody.ts';
import { lessons } from '../roles/lessons.ts';
import { membership } from '../roles/members.ts';
import { learned } from '../roles/skills.ts';
import { equipmentId } from '../tables/tiers.ts';
import { sampleTables } from '../tables.ts';
import { cast } from './casting.ts';
import { remove } from './drops.ts';
import { distance, type Fighter } from './Fighter.ts';
import { Person } from './Person.ts';
import { place } from './place.ts';
import { isRaging } from './rage.ts';
import type { Scene } from './Scene.ts';
import { betterPlace } from './stance.ts';
import { step } from './steps.ts';

const PLAIN = 10101;
/** Classes of skills beyond it take rage. */
const COMBINED = 100;
const levels = sampleTables().skills_condition;
const FALLEN = 6000;
/** A draught when less than half is left, and the pause between two. */
const DRAUGHT = { below: 0.5, share: 0.4, pause: 5000 };

function nobody(game: Game, { name, career, sex, level, member = 0 }: SampleMap['strollers'][number]): Player {
  const role: Role = { id: game.nextId(), name, career, sex, level, created: game.now, parts: {} };
  const player = new Player(game, role, NOBODY);
  assign(membership(player), { level: member, yearPay: 0, tier: 0 });
  return player;
}
/** Weapon, hat and clothes. */
const ARMOUR = [1, 4, 5];
export function arm(player: Player, tier: number): void {
  const { game, role } = player;
  for (const slot of ARMOUR)
    wornBy(player)[slot] = { lid: game.nextId(), itemId: equipmentId(role.career, tier, slot), count: 1, gridIndex: -1 };
}

export class Stroller {
  readonly person: Person;
  private readonly home: SampleMap['strollers'][number];
  private target: Fighter | undefined;
  protected waits = 0;
  /** How long it lies: less than until players are woken in town. */
  protected readonly fallen: number = FALLEN;
  private lies = false;
  private thirsty = 0;

  constructor(scene: Scene, home: SampleMap['strollers'][number], player = nobody(scene.game, home)) {
    this.home = home;
    assign(place(player), { mapId: scene.map.id, ...scene.freeNear(home, 3) });
    this.person = new Person(player);
    this.person.scene = scene;
    scene.people.add(this.person);
  }

  think(now: number): void {
    const { person } = this;
    if (now < this.waits || this.lay(now)) return;
    const { life, most } = person;
    if (life.hp < most.hp * DRAUGHT.below && now >= this.thirsty) {
      this.thirsty = now + DRAUGHT.pause;
      person.restore(most.hp * DRAUGHT.share, 0);
    }
    if (this.collect(now)) return;
    if (!this.target || this.target.dead) {
      this.target = this.choose();
      // A breath between two fights, as people take it.
      this.waits = now + 400 + Math.random() * 1200;
      return;
    }
    if (!this.fight(this.target, now)) this.target = undefined;
  }
  /** Who has fallen gets up after a while where she lies. */
  protected lay(now: number): boolean {
    const { person } = this;
    if (!person.dead) return false;
    if (this.lies) person.stand();
    this.lies = !this.lies;
    this.target = undefined;
    this.waits = now + (this.lies ? this.fallen : FALLEN);
    return true;
  }
  /** Strikes, or comes nearer and out of shelter; false when no way leads there. */
  protected fight(foe: Fighter, now: number): boolean {
    const { person } = this;
    const { id, spot } = foe;
    const skill = this.skill(now);
    const range = lessons.find((one) => one.id === skill)?.range ?? 1;
    const place = betterPlace(person, foe, range);
    if (place) return this.go(place, now);
    cast(person, skill, id, spot.x, spot.y);
    this.waits = now + 1000;
    return true;
  }
  protected go(to: Spot, now: number): boolean {
    const { person } = this;
    const next = person.scene.stepTo(to, person);
    if (next) step(person, next.x, next.y, 1);
    this.waits = Math.max(now + 200, person.busyUntil - 60);
    return next !== undefined;
  }
  /** Leaves no litter: what it has won it takes, and nobody asks where it goes. */
  private collect(now: number): boolean {
    const { scene, id, spot } = this.person;
    const mine = [...scene.drops.values()].find(({ owner }) => owner.equals(id));
    if (!mine) return false;
    // Somebody may stand on it.
    if (distance(mine.spot, spot) <= 1 || !this.go(mine.spot, now)) remove(scene, mine);
    return true;
  }
  protected choose(): Fighter | undefined {
    const near = this.person.scene.monsters.filter(
      (one) => !one.dead && !one.sheltered && distance(one.spot, this.home) <= this.home.radius,
    );
    return near.sort((a, b) => distance(a.spot, this.person.spot) - distance(b.spot, this.person.spot))[0];
  }
  private skill(now: number): number {
    const { player, ready, life } = this.person;
    const mine = learned(player)[1];
    const known = lessons.filter(({ id, cls, hurt, passive, range }) => {
      const level = mine[id];
      if (!level || !hurt || !range || passive || (ready.get(id) ?? 0) > now) return false;
      return (levels[id]?.[level]?.mp ?? 0) <= life.mp && (cls <= COMBINED || isRaging(player));
    });
    return known.at(-1)?.id ?? PLAIN;
  }
}
