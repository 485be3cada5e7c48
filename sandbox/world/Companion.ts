// Who follows a role and fights at its side: the hero, or what a spell has called.
import { assign } from '../../src/engine/assign.ts';
import type { Given } from '../../src/net/fields.ts';
import { Long } from '../../src/net/Long.ts';
import { Fight } from '../../src/net/modules/fight.ts';
import { Hero } from '../../src/net/modules/hero.ts';
import { type hero, MapModule, type monster } from '../../src/net/modules/map.ts';
import { MonsterKind, type MonsterRow } from '../../src/tables/monsters.ts';
import { looksOf } from '../bag/worn.ts';
import type { Player } from '../game/Player.ts';
import type { Spot } from '../maps/types.ts';
import { people } from '../npcs/people.ts';
import { Attr, strengthOf } from '../roles/attributes.ts';
import { heroOf } from '../roles/hero.ts';
import { ranksOf } from '../roles/ranks.ts';
import { swordsOf } from '../roles/swords.ts';
import { looks } from '../roles/wardrobe.ts';
import { Creature } from './Creature.ts';
import { distance, type Fighter, type Range } from './Fighter.ts';
import { guiltOf } from './guilt.ts';
import { Order, type Person } from './Person.ts';

const PIXELS = 60 / 1000;
/** It waits so many cells beside its master, where it covers nobody; from further away than the other it is called. */
const BESIDE = 2;
const LOST = 12;
/** From so many cells away it strikes; from further it would stand under the buttons of a phone. */
const IN_SIGHT = 4;
/** Seconds until a fallen hero can be called again. */
const REST = 10;
/** So long after the last blow its inner force is whole again. */
const CALM = 10_000;
/** The mode in which a hero fights; in the others it only follows. */
const FIGHTING = 1;
/** What heroes strike with, by career. */
const BLOWS = [10101, 11011, 12011, 13011];

export abstract class Companion extends Creature {
  readonly master: Person;
  protected readonly pause: number = 1200;
  /** It is lost when its master goes elsewhere. */
  readonly staysBehind: boolean = false;

  constructor(master: Person) {
    super(master.scene, master.scene.freeNear(master.spot, 1));
    this.master = master;
  }
  abstract show(): void;
  forget(_one: Fighter): void {}
  /** The hero wears something else, or has risen. */
  changed(_rose: boolean): void {}
  think(now: number): void {
    this.wear(now);
    if (this.dead || now < this.busyUntil) return;
    const { master, prey } = this;
    if (distance(this.spot, master.spot) > LOST) this.jump();
    else if (prey && prey.scene === this.scene && master.mayHurt(prey)) {
      if (this.faces(prey)) this.strike(prey);
    } else if (distance(this.spot, this.place) > 0) this.go(this.place, true);
  }
  private get place(): Spot {
    const { spot, master, scene } = this;
    const side = spot.x < master.spot.x ? -BESIDE : BESIDE;
    const places = [side, -side].map((by) => ({ x: master.spot.x + by, y: master.spot.y }));
    // Whom the master talks to stays in sight.
    const isOpen = ({ x, y }: Spot) =>
      scene.ground.grid.isFree(x, y) && !people.some((one) => one.x === x && one.y === y && one.mapId === scene.map.id);
    return places.find(isOpen) ?? master.spot;
  }
  /** Whom it fights: the same as its master, else who strikes its master. */
  protected get prey(): Fighter | undefined {
    return this.master.prey ?? this.master.striker;
  }
  private jump(): void {
    assign(this.spot, this.scene.freeNear(this.master.spot, 1));
    this.scene.tell(MapModule, 67005, { lid: this.id, ...this.spot });
  }
  fell(_by: Fighter): void {
    this.scene.after(1500, () => this.end());
  }
  end(): void {
    if (this.master.companions.delete(this)) this.scene.vanish(this);
  }
}

export class HeroCompanion extends Companion {
  readonly id = heroOf(this.master.player).id;
  private strength = strengthOfHero(this.master.player);
  readonly life = { ...this.most };
  private struck = 0;
  protected readonly pace = [3.4 * PIXELS, 3.7 * PIXELS] as const;
  protected readonly reach = heroOf(this.master.player).career === 1 ? 1 : IN_SIGHT;
  protected override readonly blow = BLOWS[heroOf(this.master.player).career] ?? 0;

  get name(): string {
    return heroOf(this.master.player).name;
  }
  protected override get figures() {
    return this.strength;
  }
  get most() {
    return this.figures.most;
  }
  get attack() {
    return this.figures.attack;
  }
  get defence() {
    return this.figures.defence;
  }
  override changed(rose: boolean): void {
    this.strength = strengthOfHero(this.master.player);
    this.grew(rose ? heroOf(this.master.player).level : undefined);
  }
  get figure(): Given<typeof hero> {
    const { id, name, level, career, sex } = heroOf(this.master.player);
    const { life, most, spot, master } = this;
    return {
      ...{ lid: id, name, level, career, sex, ...spot, masterId: master.id, equips: looksOf(master.player, 2) },
      ...looks(master.player, 2),
      ...{ unionId: master.guild?.id, unionName: master.guild?.name, junxian: ranksOf(master.player)[2] },
      sevenStarBeans: swordsOf(master.player)[2],
      ...guiltOf(master.player),
      ...{ hp: Long.from(life.hp), maxHp: Long.from(most.hp), mp: life.mp, maxMp: most.mp, inner: life.inner, innerMax: most.inner },
    };
  }
  override think(now: number): void {
    const { inner } = this.most;
    if (!this.dead && this.life.inner < inner && now - this.struck >= CALM) this.setInner(inner);
    super.think(now);
  }
  /** Its inner force takes half of it upon itself. */
  override lose(hurt: number, by: Fighter): void {
    this.struck = this.scene.game.now;
    const taken = Math.min(this.life.inner, Math.floor(hurt / 2));
    if (taken) this.setInner(this.life.inner - taken);
    super.lose(hurt - taken, by);
  }
  private setInner(inner: number): void {
    this.life.inner = inner;
    this.scene.tell(Fight, 69009, { lid: this.id, inner });
  }
  protected override get prey(): Fighter | undefined {
    const { heroPrey, player } = this.master;
    if (heroOf(player).mode !== FIGHTING) return undefined;
    return heroPrey && !heroPrey.dead ? heroPrey : super.prey;
  }
  override fell(by: Fighter): void {
    super.fell(by);
    const { player } = this.master;
    const hero = heroOf(player);
    assign(hero, { out: false, nextCall: Math.floor(player.game.now / 1000) + REST });
    player.send(Hero, 22004, { fight: false, nextCanCallToFightTime: hero.nextCall });
  }
  show(): void {
    this.scene.tell(MapModule, 67002, { addheros: [this.figure] });
  }
}

function strengthOfHero(player: Player) {
  const strength = strengthOf(player, 2);
  return { ...strength, most: { ...strength.most, inner: strength.traits[Attr.inner] ?? 0 } };
}
/** Whoever has called her hero out has it there. */
export const heroBeside = ({ companions }: Person): HeroCompanion | undefined =>
  [...companions].find((one) => one instanceof HeroCompanion);

/** What a spell calls: as strong as its master lets it be. Beasts take orders, a double does as it likes. */
export class Minion extends Companion {
  readonly id: Long;
  readonly most: { hp: number; mp: number };
  readonly life: { hp: number; mp: number };
  readonly attack: Range;
  readonly defence: Range;
  protected readonly pace = [2.7 * PIXELS, 2.7 * PIXELS] as const;
  protected readonly reach = 1;
  private held: Fighter | undefined;
  readonly monsterId: number;
  readonly name: string;
  readonly isPet: boolean;

  constructor(master: Person, { id, name, type }: MonsterRow, share: number) {
    super(master);
    this.id = master.scene.game.nextId();
    this.monsterId = id;
    this.name = name;
    this.isPet = type === MonsterKind.pet;
    this.most = { hp: Math.round(master.most.hp * share), mp: 0 };
    this.life = { ...this.most };
    this.attack = [master.attack[0] * share, master.attack[1] * share];
    this.defence = master.defence;
  }
  get figure(): Given<typeof monster> {
    const { id, monsterId, life, most, spot, master } = this;
    return { lid: id, monsterId, hp: Long.from(life.hp), maxHp: Long.from(most.hp), ...spot, masterId: master.id };
  }
  show(): void {
    this.scene.tell(MapModule, 67002, { [this.isPet ? 'addPets' : 'addSlaves']: [this.figure] });
  }
  override think(now: number): void {
    if (!this.isPet || this.master.order !== Order.rest) super.think(now);
    else this.wear(now);
  }
  override forget(one: Fighter): void {
    if (this.held === one) this.held = undefined;
  }
  protected override get prey(): Fighter | undefined {
    const { order } = this.master;
    const prey = super.prey;
    if (!this.isPet) return prey;
    if (order !== Order.lock || !this.held || this.held.dead) this.held = prey;
    return order === Order.follow ? undefined : this.held;
  }
}
