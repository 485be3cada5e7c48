// Whoever can strike and be struck on a map: roles, their companions and beasts are alike to a fight.
import { assign } from '../../src/engine/assign.ts';
import { Long } from '../../src/net/Long.ts';
import { Buff } from '../../src/net/modules/buff.ts';
import { Fight } from '../../src/net/modules/fight.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { HurtKind } from '../../src/world/HurtKind.ts';
import type { Spot } from '../maps/types.ts';
import type { Attributes, Strength } from '../roles/attributes.ts';
import type { Chance } from '../roles/gifts.ts';
import { Buffs, type Spell } from './buffs.ts';
import type { Person } from './Person.ts';
import type { Scene } from './Scene.ts';

export type Range = readonly [least: number, most: number];
/** Only heroes have inner force. */
export type Life = { hp: number; mp: number; inner?: number };
/** `left` and `whole`: what a shield can still swallow, and what it could. */
type Running = Spell & { bid: number; until: number; by: Fighter; left: number; whole: number };
/** What growth gives beside attributes: how much harder it strikes, what of a hurt gets through, how much more its rests give, and the rest as gifts have it. */
export type Edge = Record<'deals' | 'lets' | 'rests' | 'clings', number> & Record<'leaves' | 'catches' | 'wards', readonly Chance[]>;
const PLAIN: Readonly<Edge> = { deals: 1, lets: 1, rests: 1, clings: 0, leaves: [], catches: [], wards: [] };
const SECOND = 1000;
let lastBuff = 0;

export abstract class Fighter {
  abstract readonly id: Long;
  abstract readonly name: string;
  /** Its cell. */
  abstract readonly spot: Spot;
  abstract readonly life: Life;
  abstract readonly most: Readonly<Life>;
  abstract readonly attack: Range;
  abstract readonly defence: Range;
  /** Who gets what its fights bring. */
  abstract readonly master: Person | undefined;
  abstract readonly scene: Scene;
  /** On the server's clock: until then its last step or strike takes. */
  busyUntil = 0;
  /** Steps by which it has made room since its last blow. */
  asides = 0;
  readonly buffs = new Map<number, Running>();
  private burnt = 0;

  /** What a role fights with; beasts have no more than attack and defence. */
  protected get figures(): Partial<Strength> {
    return {};
  }
  /** What meets spells, where that is something else. */
  get ward(): Range {
    return this.figures.ward ?? this.defence;
  }
  /** It fights with spells. */
  get casts(): boolean {
    return !!this.figures.casts;
  }
  /** Its attributes, by which blows differ beyond attack and defence. */
  get traits(): Readonly<Attributes> {
    return this.figures.traits ?? {};
  }
  get edge(): Readonly<Edge> {
    return this.figures.edge ?? PLAIN;
  }
  get dead(): boolean {
    return this.life.hp <= 0;
  }
  /** Nobody is hurt where it is safe. */
  get sheltered(): boolean {
    return this.scene.ground.grid.isSafe(this.spot.x, this.spot.y);
  }
  /** The server may let it step there: people pass each other, beasts go round them. */
  fits(to: Spot): boolean {
    return this.scene.ground.grid.isFree(to.x, to.y) && (!!this.master || !this.scene.isTaken(to, this));
  }
  /** Cells that a large body takes to each side of its own: so much earlier it is reached, too. */
  get girth(): number {
    return 0;
  }
  /** No skill moves it. */
  get rooted(): boolean {
    return false;
  }
  /** Nothing numbs it. */
  get firm(): boolean {
    return this.rooted;
  }
  withstands(): void {
    this.scene.tell(Buff, 70007, { lid: this.id, buffId: Buffs.rooted.id });
  }
  /** It can't walk. */
  get isHeld(): boolean {
    return [...this.buffs.values()].some(({ holds }) => holds);
  }
  /** Nor strike. */
  get isNumb(): boolean {
    return [...this.buffs.values()].some(({ numbs }) => numbs);
  }
  /** It can't change what it wears. */
  get isDisarmed(): boolean {
    return [...this.buffs.values()].some(({ disarms }) => disarms);
  }
  /** The share of a hurt that gets through: of buffs the best one counts. */
  get lets(): number {
    return (this.edge.lets * Math.min(100, ...[...this.buffs.values()].map(({ lets }) => lets ?? 100))) / 100;
  }
  /** How much harder it strikes. */
  get deals(): number {
    let share = this.edge.deals;
    for (const { deals } of this.buffs.values()) share *= (deals ?? 100) / 100;
    return share;
  }
  /** What it loses by a hurt. */
  bears(hurt: number): number {
    const { life, edge } = this;
    const left = this.shielded(hurt);
    const clings = left >= life.hp && edge.clings > 0 && Math.random() * 100 < edge.clings;
    return clings ? life.hp - 1 : left;
  }
  /** What is left of a hurt behind a shield. */
  shielded(hurt: number): number {
    const shield = this.shield;
    if (!shield) return hurt;
    const taken = Math.min(shield.left, Math.floor((hurt * (shield.swallows?.share ?? 0)) / 100));
    shield.left -= taken;
    if (shield.left) this.tellShield(shield);
    else this.drop(shield.bid);
    return hurt - taken;
  }
  protected get shield(): Running | undefined {
    for (const buff of this.buffs.values()) if (buff.swallows) return buff;
    return undefined;
  }
  private tellShield({ left, whole }: Running): void {
    this.scene.tell(Fight, 69017, { lid: this.id, dunCount: left, maxCount: whole });
  }
  lose(hurt: number, _by: Fighter): void {
    this.life.hp = Math.max(0, this.life.hp - hurt);
  }
  abstract fell(by: Fighter): void;

  /** Life and magic that come back; false when nothing was missing. */
  restore(hp: number, mp: number): boolean {
    if (!this.regain(hp, mp)) return false;
    this.tellLife();
    return true;
  }
  protected regain(hp: number, mp: number): boolean {
    const { life, most, scene, master } = this;
    const round = master ? master.round : scene.round;
    const before = life.hp + life.mp;
    // In a battle between players what is lost is lost.
    if (!round || round.heals) life.hp = Math.min(most.hp, life.hp + Math.round(hp));
    life.mp = Math.min(most.mp, life.mp + Math.round(mp));
    return life.hp + life.mp > before;
  }
  /** `hpType`: what has changed its life. */
  tellLife(hpType: number = HurtKind.heal): void {
    const { hp, mp, inner } = this.life;
    this.scene.tell(Fight, 69004, { lid: this.id, hp: Long.from(hp), hpType, mp, mpType: HurtKind.magic, inner });
  }
  /** What it can bear has changed; with a new level it is well again. */
  protected grew(level?: number): void {
    const { life, most } = this;
    if (level && !this.dead) assign(life, most);
    life.hp = Math.min(life.hp, most.hp);
    life.mp = Math.min(life.mp, most.mp);
    const inner = most.inner ? ([[7, most.inner]] as const) : [];
    this.tellFigures([1, most.hp], [3, most.mp], ...inner, ...(level ? [[5, level] as const] : []));
  }
  /** As they are, without any word about what was gained; by the numbers of attribute changes. */
  protected tellFigures(...more: (readonly [updateType: number, value: number])[]): void {
    const { hp, mp, inner } = this.life;
    const values = [...more, [2, hp], [4, mp], ...(inner === undefined ? [] : [[8, inner] as const])] as const;
    this.scene.tell(MapModule, 67006, {
      lid: this.id,
      updateList: values.map(([updateType, value]) => ({ updateType, value: Long.from(value) })),
    });
  }

  /** The same buff once more lasts longer, but is no second one. */
  put(spell: Spell, by: Fighter): void {
    const { now } = this.scene.game;
    const old = [...this.buffs.values()].find(({ id }) => id === spell.id);
    if (old) this.drop(old.bid);
    const bid = ++lastBuff;
    const whole = Math.ceil((this.most.hp * (spell.swallows?.most ?? 0)) / 100);
    const buff = { ...spell, bid, until: now + spell.lasts, by, left: whole, whole };
    this.buffs.set(bid, buff);
    if (spell.numbs) this.busyUntil = Math.max(this.busyUntil, now + spell.lasts);
    if (whole) this.tellShield(buff);
    this.scene.tell(Buff, 70002, {
      lid: this.id,
      buffId: spell.id,
      bid,
      endTime: Math.ceil((now + spell.lasts) / SECOND),
      param: spell.param,
    });
  }
  /** What is on it already stays as it is. */
  risk(chances: readonly Chance[], by: Fighter): void {
    for (const { spell, percent } of chances) {
      if (Math.random() * 100 >= percent || [...this.buffs.values()].some(({ id }) => id === spell.id)) continue;
      if (spell.numbs && this.firm) this.withstands();
      else this.put(spell, by);
    }
  }
  drop(bid: number): void {
    const buff = this.buffs.get(bid);
    if (!buff) return;
    this.buffs.delete(bid);
    this.scene.tell(Buff, 70001, { lid: this.id, bid });
    if (buff.whole) this.tellShield({ ...buff, left: 0 });
  }
  /** Lets buffs work and end. */
  wear(now: number): void {
    if (!this.buffs.size) return;
    const burns = now - this.burnt >= SECOND;
    if (burns) this.burnt = now;
    for (const { bid, until, burns: share, by, stays } of [...this.buffs.values()]) {
      if (now >= until || (this.dead && !stays)) this.drop(bid);
      else if (burns && share) this.scene.burn(this, by, share);
    }
  }
}

/** Cells from one to the other; a slant counts as one. */
export const distance = (a: Spot, b: Spot): number => Math.max(Math.abs(a.x - b.x), Math.abs(a.y - b.y));
