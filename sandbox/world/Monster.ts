// A beast: it stands about, wanders round its haunt, goes for whoever comes near or hurts it, and comes back some time after its death.
import { assign } from '../../src/engine/assign.ts';
import type { Given } from '../../src/net/fields.ts';
import { Long } from '../../src/net/Long.ts';
import { Fight } from '../../src/net/modules/fight.ts';
import { MapModule, type monster } from '../../src/net/modules/map.ts';
import { STEP } from '../../src/world/Direction.ts';
import { tellEach } from '../game/Player.ts';
import type { SampleMap, Spot } from '../maps/types.ts';
import { isPlayed } from '../roles/everybody.ts';
import { teach } from '../roles/growth.ts';
import { killed } from '../roles/tasks.ts';
import type { Beast } from './beasts.ts';
import { Creature } from './Creature.ts';
import { leave } from './drops.ts';
import { distance, type Fighter } from './Fighter.ts';
import type { Person } from './Person.ts';
import type { Scene } from './Scene.ts';
import { aimed, Shown, type Strike, strikes } from './strikes.ts';
import { mean } from './suited.ts';

const PIXELS = 60 / 1000;
const CORPSE = 2500;
/** A leader is worth a search. */
const GREAT_CORPSE = 20_000;
/** So much harder it strikes for each level that its foe lacks. */
const HARDER = 1.05;
/** So many times as hard one that is made for several strikes who faces it alone. */
const ALONE = 2.5;
const REST = 30_000;
/** From this size on, in per cent. */
const LARGE = 130;
/** One in so many decisions with nothing to do is a step. */
const IDLE = 5;

/** A leader's own strike follows so many plain ones, is announced so long, takes the time and the force of so many, and its trail is seen so long. */
const OWN = { after: 2, warns: 1000, worth: 2, trails: 600 };

/** Asked before a beast leaves anything: whether its killer may win it. */
export const limits: ((monster: Monster, owner: Person) => boolean)[] = [];
/** Whose strikes count for somebody else, as long as both are on the same map. */
export const helps = new WeakMap<Person, Person>();
/** Told when a leader was hurt, fell (with its owner) or is back. */
export const watchers: ((monster: Monster, owner?: Person) => void)[] = [];

export class Monster extends Creature {
  readonly id: Long;
  readonly life: { hp: number; mp: number };
  beast: Beast;
  readonly master = undefined;
  protected readonly pace = [1.48 * PIXELS, 2.96 * PIXELS] as const;
  /** No skill that anybody learns: it looks as its model says, a row of `monsterSkillEffects`. */
  protected override readonly blow = 10102;
  /** So far from home it gives up. */
  protected readonly leash: number = 16;
  private readonly haunt: SampleMap['haunts'][number];
  private prey: Person | undefined;
  /** It has gone too far and looks at nobody until it is back. */
  private goesHome = false;
  /** Who has hurt it how much. */
  private readonly hurts = new Map<Person, number>();
  private leaves = 0;
  private returns = 0;
  gone = false;
  /** Who may search its corpse, once. */
  searcher: Person | undefined;
  /** Plain strikes since its own one. */
  private blows = 0;
  /** A leader that was left alone is well again then. */
  private recovers = 0;

  constructor(scene: Scene, beast: Beast, haunt: SampleMap['haunts'][number]) {
    super(scene, scene.freeNear(haunt, haunt.radius, true));
    this.id = scene.game.nextId();
    this.beast = beast;
    this.haunt = haunt;
    this.life = { hp: beast.hp, mp: 0 };
  }
  /** Another strength, before anybody has fought it. */
  measure(beast: Beast): void {
    this.beast = beast;
    if (!this.dead) this.life.hp = beast.hp;
  }
  get name(): string {
    return this.beast.look.name;
  }
  get most() {
    return { hp: this.beast.hp, mp: 0 };
  }
  get attack() {
    return this.beast.attack;
  }
  get defence() {
    return this.beast.defence;
  }
  override get firm(): boolean {
    return !!this.beast.leads;
  }
  override get girth(): number {
    return (this.beast.look.scale ?? 100) >= LARGE ? 1 : 0;
  }
  protected get reach(): number {
    return this.beast.reach;
  }
  protected get pause(): number {
    return this.beast.pause;
  }
  get figure(): Given<typeof monster> {
    const { id, beast, life, spot } = this;
    return { lid: id, monsterId: beast.look.id, hp: Long.from(life.hp), maxHp: Long.from(beast.hp), ...spot, ...this.recovery };
  }

  /** Whoever is ahead of it feels less. One that suits whoever fights it strikes each as hard as suits her. */
  protected override force({ master }: Fighter): number {
    const { forSeveral, suits } = this.beast;
    const { level, attack } = (master && suits?.(master)) ?? this.beast;
    const share = attack === this.attack ? 1 : mean(attack) / mean(this.attack);
    const force = share * (forSeveral && this.foes < 2 ? 100 * ALONE : 100);
    return level && master ? force * HARDER ** (level - master.player.role.level) : force;
  }
  /** So many players fight it. */
  private get foes(): number {
    return [...this.hurts.keys()].filter((one) => this.canHunt(one)).length;
  }

  think(now: number): void {
    this.wear(now);
    if (this.dead) this.rot(now);
    else if (now >= this.busyUntil) this.act(now);
  }
  private act(now: number): void {
    const away = distance(this.spot, this.haunt);
    if (this.goesHome) this.goesHome = away > Math.max(1, this.haunt.radius);
    else this.goesHome = !!this.prey && away > this.leash;
    if (this.prey && (this.goesHome || !this.canHunt(this.prey))) this.forget();
    if (!this.goesHome) this.prey ??= this.beast.sight ? this.scene.nearest(this, this.beast.sight) : undefined;
    if (this.recovers && now >= this.recovers) this.recover();
    if (!this.prey) this.roam(now);
    else if (!this.faces(this.prey)) return;
    else if (this.beast.leads) this.lead(this.prey);
    else this.strike(this.prey);
  }
  private lead(prey: Person): void {
    const own = strikes.get(this.beast.look.model % 100);
    if (own && this.blows >= OWN.after) this.threaten(own, prey);
    else {
      this.blows++;
      this.strike(prey);
    }
  }
  private threaten(own: Strike, prey: Person): void {
    const { scene, pause, spot } = this;
    this.blows = 0;
    this.busyUntil = scene.game.now + OWN.worth * pause;
    const { spots, mark, meets } = aimed(own, spot, prey.spot, ({ x, y }) => scene.ground.grid.isFree(x, y));
    for (const [i, one] of spots.entries()) scene.mark(i ? Shown.cell : mark, one, OWN.warns);
    scene.after(OWN.warns, () => {
      if (this.dead) return;
      const met = [...scene.people].filter((one) => this.canHunt(one) && meets(one.spot));
      const hurtList = met.flatMap((one) => scene.hurt(this, [one], this.ownForce(one)));
      const at = spots.at(-1) ?? spot;
      scene.tell(Fight, 69002, { attackerId: this.id, skillId: own.skill, level: 1, x: at.x, y: at.y, hurtList });
      if (own.trail) for (const one of spots) scene.mark(own.trail, one, OWN.trails);
      if (own.leaves) for (const one of met) if (!one.dead) one.put(own.leaves, this);
      scene.bury(met, this);
    });
  }
  /** Several blows are parried several times, this one only once. */
  private ownForce(target: Person): number {
    const parried = (100 * (target.defence[0] + target.defence[1])) / (this.attack[0] + this.attack[1]);
    return OWN.worth * this.force(target) - (OWN.worth - 1) * parried;
  }
  protected canHunt(prey: Person): boolean {
    return this.scene.people.has(prey) && !prey.dead && !prey.sheltered;
  }
  /** Somebody has fallen. Whoever stands up again begins anew: nobody does the work of several by dying often. */
  outlive(one: Fighter): void {
    if (one === this.prey) this.forget();
    if (this.beast.forSeveral && !this.dead && ![...this.scene.people].some((other) => this.canHunt(other))) this.recover();
  }
  private forget(): void {
    if (this.beast.leads && !this.dead && this.life.hp < this.beast.hp) this.plan(this.scene.game.now + REST);
    this.prey = undefined;
    this.hurts.clear();
  }
  /** The strongest who takes part is the measure of its life. What was done to it until then counts as much as before. */
  private suit(who: Person): void {
    const { hp, suits } = this.beast;
    const most = (isPlayed(who.player) && suits?.(who).hp) || hp;
    if (most === hp || (most < hp && this.hurts.size)) return;
    this.beast = { ...this.beast, hp: most };
    this.life.hp = Math.ceil((this.life.hp * most) / hp);
    for (const [one, hurt] of this.hurts) this.hurts.set(one, (hurt * most) / hp);
    this.tellFigures([1, most]);
  }
  private get recovery() {
    return { nextRecoverHpTime: Math.floor(this.recovers / 1000) };
  }
  /** Whoever sees it is told when it will be well again. */
  private plan(recovers: number): void {
    if (recovers === this.recovers) return;
    this.recovers = recovers;
    this.scene.tell(MapModule, 67083, { lid: this.id, ...this.recovery });
  }
  private recover(): void {
    this.plan(0);
    this.life.hp = this.beast.hp;
    this.tellLife();
  }
  /** Nobody is there to be hunted. */
  protected roam(now: number): void {
    const { haunt, spot } = this;
    if (distance(spot, haunt) > haunt.radius) {
      this.go(haunt, true);
      return;
    }
    this.busyUntil = now + 600 + Math.random() * 800;
    const [dx, dy] = STEP[Math.floor(Math.random() * IDLE * 8)] ?? [0, 0];
    if ((dx || dy) && distance({ x: spot.x + dx, y: spot.y + dy }, haunt) <= haunt.radius) this.step({ x: spot.x + dx, y: spot.y + dy });
  }
  /** On its way home nobody holds it up: whoever stands there strikes at it in vain. */
  override fits(to: Spot): boolean {
    const { grid } = this.scene.ground;
    return this.goesHome ? grid.isFree(to.x, to.y) : !grid.isSafe(to.x, to.y) && super.fits(to);
  }
  override get sheltered(): boolean {
    return this.goesHome || super.sheltered;
  }

  override lose(hurt: number, by: Fighter): void {
    if (this.goesHome) return;
    if (by.master) this.suit(by.master);
    const before = this.life.hp;
    super.lose(hurt, by);
    if (!by.master) return;
    // Somebody fights on.
    this.plan(0);
    this.scene.round?.hurt(this, by.master, before - this.life.hp);
    this.prey ??= by.master;
    const helped = helps.get(by.master);
    const counts = helped?.scene === this.scene ? helped : by.master;
    this.hurts.set(counts, (this.hurts.get(counts) ?? 0) + before - this.life.hp);
    // Who helps is a foe, too.
    if (counts !== by.master) this.hurts.set(by.master, this.hurts.get(by.master) ?? 0);
    if (this.beast.leads) {
      this.tellOwner();
      if (!this.dead) this.watched();
    }
  }
  private watched(owner?: Person): void {
    if (this.beast.leads) tellEach(watchers, owner?.player, this, owner);
  }
  /** Whoever of those who are still there has hurt it most gets what it leaves. */
  get owner(): Person | undefined {
    const there = [...this.hurts].filter(([one]) => this.scene.people.has(one));
    return there.sort(([, a], [, b]) => b - a)[0]?.[0];
  }
  /** When it is back, on the server's clock; 0 while it lives. */
  get back(): number {
    return this.dead ? this.returns : 0;
  }
  private told: Person | undefined;
  private tellOwner(): void {
    const { owner } = this;
    if (!owner || owner === this.told) return;
    this.told = owner;
    this.scene.tell(MapModule, 67020, { bossId: this.id, lid: owner.id, name: owner.name, sex: owner.player.role.sex });
  }
  fell(by: Fighter): void {
    const { now } = this.scene.game;
    this.lie(now, this.beast.leads ? GREAT_CORPSE : CORPSE);
    const owner = this.owner ?? by.master;
    this.forget();
    this.told = undefined;
    if (!owner) return;
    this.scene.round?.felled(this, by.master ?? owner);
    if (limits.every((may) => may(this, owner))) this.bequeath(owner);
    this.watched(owner);
    teach(owner.player, this.beast.exp);
    killed(owner.player, this.beast.look.id);
  }
  private bequeath(owner: Person): void {
    leave(this, owner);
    if (this.beast.leads && this.beast.finds.length) this.maySearch(owner);
  }
  maySearch(who: Person | undefined): void {
    const told = who ?? this.searcher;
    this.searcher = who;
    told?.player.send(MapModule, 67016, { lid: this.id, canSearchCorpse: !!who });
  }
  /** Dead now, for so long in view. */
  protected lie(now: number, lasts: number): void {
    this.leaves = now + lasts;
    this.returns = this.scene.isOnce ? Number.POSITIVE_INFINITY : now + this.beast.relive;
  }
  protected rot(now: number): void {
    if (!this.gone && now >= this.leaves) {
      this.gone = true;
      this.scene.tell(MapModule, 67003, this.id);
    }
    if (now < this.returns) return;
    this.gone = false;
    this.searcher = undefined;
    this.life.hp = this.beast.hp;
    this.recovers = 0;
    assign(this.spot, this.scene.freeNear(this.haunt, this.haunt.radius, true));
    this.scene.tell(MapModule, 67002, { addMonsters: [this.figure] });
    this.watched();
  }
}
