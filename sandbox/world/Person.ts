// A role on a map: what its player has, seen by a fight.
import { assign } from '../../src/engine/assign.ts';
import type { Given } from '../../src/net/fields.ts';
import { Long } from '../../src/net/Long.ts';
import { MapModule, type player as wirePlayer } from '../../src/net/modules/map.ts';
import { Battlefield, GROWN } from '../../src/tables/maps.ts';
import { escapeMarkup } from '../../src/utils/markup.ts';
import { looksOf } from '../bag/worn.ts';
import type { Player } from '../game/Player.ts';
import { type Guild, guildOf } from '../guilds/guilds.ts';
import { campOf } from '../nationWar/camps.ts';
import { type Strength, strengthOf } from '../roles/attributes.ts';
import { levelled, strengthened } from '../roles/growth.ts';
import { lifeOf, revivals } from '../roles/life.ts';
import { memberBean, membership } from '../roles/members.ts';
import { ranksOf } from '../roles/ranks.ts';
import { swordsOf } from '../roles/swords.ts';
import { looks } from '../roles/wardrobe.ts';
import type { Companion } from './Companion.ts';
import { Fighter } from './Fighter.ts';
import { isDear, Mode, spares } from './friends.ts';
import { guiltOf, offend, tellGuilt } from './guilt.ts';
import { place } from './place.ts';
import type { Scene } from './Scene.ts';

/** Until the server wakes the dead up in town. */
const WAIT = 30_000;
const FREE = 3;
/** Every so often a share of life and magic comes back. */
const REST = 5000;
const RESTS = { hp: 0.04, mp: 0.06 };
/** So long after a blow its companions still go for who struck it. */
const FEUD = 5000;
/** After a revival players can't hurt it so long, unless it strikes. */
const SPARED = 5000;

/** What a called companion does: it follows, fights whom its master fights, stays with one prey, or waits where it is. */
export const Order = { follow: 1, fight: 2, lock: 3, rest: 4 } as const;
export type Order = (typeof Order)[keyof typeof Order];

/** Whom a role stands for in a battle: a guild or a camp, which need not be its own. */
export type Colours = { guild?: Pick<Guild, 'id' | 'name'> & Partial<Guild>; camp?: number };

/** Those who hear whom another player has struck down. */
export const slain: ((victim: Player, by: Player) => void)[] = [];

/** Those who hear that somebody has fallen outside of battles. */
export const fallen: ((person: Person) => void)[] = [];

export class Person extends Fighter {
  readonly player: Player;
  readonly master = this;
  readonly companions = new Set<Companion>();
  /** Whom it fights: its companions help. */
  prey: Fighter | undefined;
  /** Who has last struck it, and when. */
  private struck: { by: Fighter; at: number } | undefined;
  /** The one that its hero shall stay with. */
  heroPrey: Fighter | undefined;
  order: Order = Order.fight;
  readonly ready = new Map<number, number>();
  /** When it came onto its map: steps that were on the way then belong to the last one. */
  came = 0;
  /** When it can strike again. */
  nextCast = 0;
  /** A skill that it has only there. */
  lent: { scene: Scene; skillId: number; level: number } | undefined;
  colours: Colours | undefined;
  /** Back in the game, but it has not stirred yet: no beast notices it. */
  asleep = false;
  /** Players can't hurt it until then. */
  sparedUntil = 0;
  /** What was last told of its guilt. */
  judged = '0 false';
  /** Who has felled it last. */
  killer = '';
  private wakes = 0;
  private rested = 0;
  private strength: Strength | undefined;
  declare scene: Scene;

  constructor(player: Player) {
    super();
    this.player = player;
  }
  get id(): Long {
    return this.player.role.id;
  }
  get name(): string {
    return this.player.role.name;
  }
  get spot() {
    return place(this.player);
  }
  get life() {
    return lifeOf(this.player);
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
  /** The battle in which it fights. Where one is held on a map of the world, others go about their business meanwhile. */
  get round(): Scene['round'] {
    const { round } = this.scene;
    return round?.field.held && !this.colours ? undefined : round;
  }
  /** A battle has a mode of its own, as has the war of nations. */
  get imposedMode(): number | undefined {
    return this.round?.mode ?? (this.scene.map.cls === Battlefield.nations ? Mode.camp : undefined);
  }
  get mode(): number {
    return this.imposedMode ?? this.life.mode;
  }
  get guild(): Colours['guild'] {
    return this.colours?.guild ?? guildOf(this.player);
  }
  get camp(): number {
    return this.colours?.camp ?? campOf(this.player);
  }
  protected override get figures(): Strength {
    this.strength ??= strengthOf(this.player);
    return this.strength;
  }
  /** As strong as somebody else, or so many times. */
  match({ attack, defence, ward, most }: Person, times: number): void {
    const [least, more] = attack.map((one) => Math.round(one * times)) as [number, number];
    this.strength = { ...this.figures, attack: [least, more], defence, ward, most: { hp: Math.round(most.hp * times), mp: most.mp } };
    assign(this.life, this.most);
  }

  /** Neither a battle nor the war of nations: who was not asked to fight is left in peace. */
  private get isPeaceful(): boolean {
    return !this.round && this.imposedMode === undefined;
  }
  /** Beasts always, players as the attack mode wants it, nobody where it is safe. */
  mayHurt(other: Fighter): boolean {
    if (other === this || other.dead || other.master === this || other.sheltered || this.sheltered) return false;
    if (this.round?.forbids(this, other)) return false;
    const { master } = other;
    if (!master) return true;
    if (master.round !== this.round) return false;
    if (this.isPeaceful && (this.scene.game.now < master.sparedUntil || [this, master].some(({ player }) => player.role.level < GROWN)))
      return false;
    return !spares(this, master);
  }
  /** What strikes all around passes by those who are dear, unless one is meant. */
  mayHit(other: Fighter, meant: Fighter | undefined): boolean {
    const { master } = other;
    const isPassedBy = other !== meant && master && this.isPeaceful && this.mode === Mode.everybody && isDear(this, master);
    return !isPassedBy && this.mayHurt(other);
  }
  /** Whoever strikes it, for as long as that goes on. */
  get striker(): Fighter | undefined {
    const { struck, scene } = this;
    return struck && !struck.by.dead && scene.game.now - struck.at < FEUD ? struck.by : undefined;
  }
  /** It has fallen, or is gone: when it comes again, nobody goes for it. */
  forget(one: Fighter): void {
    if (this.prey === one) this.prey = undefined;
    if (this.heroPrey === one) this.heroPrey = undefined;
    if (this.struck?.by === one) this.struck = undefined;
    for (const companion of this.companions) companion.forget(one);
  }
  /** As it comes into others' view. */
  get figure(): Given<typeof wirePlayer> {
    const { id, name, level, career, sex } = this.player.role;
    const { life, most, spot, guild, camp } = this;
    const buffs = [...this.buffs.values()].map(({ bid, id: cfgId, until, param }) => ({
      bid,
      cfgId,
      endTime: Math.ceil(until / 1000),
      param,
    }));
    return {
      ...{ lid: id, name, level, career, sex, buffs, x: spot.x, y: spot.y, equips: looksOf(this.player), junxian: ranksOf(this.player)[1] },
      ...{ hp: Long.from(life.hp), maxHp: Long.from(most.hp), mp: life.mp, maxMp: most.mp },
      ...{ hudun: this.shield?.left, hudunMax: this.shield?.whole },
      ...guiltOf(this.player),
      ...{ unionId: guild?.id, unionName: guild?.name, camp, bean: memberBean(this.player), ferro: membership(this.player).tier },
      ...looks(this.player, 1),
      sevenStarBeans: swordsOf(this.player)[1],
    };
  }
  /** Others see it anew: something else stands over its head. */
  appear(): void {
    this.scene.tell(MapModule, 67003, this.id, this);
    this.scene.tell(MapModule, 67002, { addPlayers: [this.figure] }, this);
    for (const one of this.companions) {
      this.scene.tell(MapModule, 67003, one.id);
      one.show();
    }
  }

  /** Other clothes or another level. */
  changed(rose: boolean): void {
    this.strength = undefined;
    this.grew(rose ? this.player.role.level : undefined);
  }
  override lose(hurt: number, by: Fighter): void {
    super.lose(hurt, by);
    this.struck = { by, at: this.scene.game.now };
    if (by.master) offend(by.master, this);
  }
  rest(now: number): void {
    this.wear(now);
    tellGuilt(this);
    if (this.dead) {
      if (now < this.wakes) return;
      if (this.round) this.round.raise(this);
      // Whom nobody plays gets up by itself.
      else if (this.scene.world.find(this.player)) this.scene.world.wake(this);
    } else if (now - this.rested >= REST) {
      this.rested = now;
      if (this.regain(this.most.hp * RESTS.hp * this.edge.rests, this.most.mp * RESTS.mp)) this.tellFigures();
    }
  }

  fell(by: Fighter): void {
    const { scene, round } = this;
    if (round) {
      this.prey = undefined;
      const { lies } = round;
      this.wakes = scene.game.now + lies;
      if (Number.isFinite(lies)) this.countDown(by.name, lies / 1000);
      round.struck(this, by);
      return;
    }
    this.prey = undefined;
    this.killer = by.name;
    this.wakes = 0;
    this.tellDeath();
    for (const heard of fallen) heard(this);
    if (!by.master) return;
    offend(by.master, this, true);
    for (const heard of slain) heard(this.player, by.master.player);
  }
  /** Second by second: in the turmoil one line is soon missed. */
  private countDown(killer: string, seconds: number): void {
    if (!this.dead) return;
    this.player.notice(`您被${escapeMarkup(killer)}击倒，${seconds}秒后在入场处复活`);
    if (seconds > 1) this.scene.after(1000, () => this.countDown(killer, seconds - 1));
  }
  /** Also told to one who comes back dead, who waits no longer for that. */
  tellDeath(): void {
    if (this.round) return;
    const { now } = this.scene.game;
    if (this.wakes <= now) this.wakes = now + WAIT + 1000;
    const { taken } = revivals(this.player);
    this.player.send(MapModule, 67018, {
      dieCount: taken,
      killerName: this.killer,
      autoReliveTime: Math.max(this.wakes - now - 1000, 0),
      leftFreeReliveCount: this.freeRevivals,
      currentDieCount: taken + 1,
    });
  }
  revive(): void {
    assign(this.life, this.most);
    this.sparedUntil = this.scene.game.now + SPARED;
  }
  /** Stands up where it lies. */
  stand(): void {
    this.revive();
    this.tellStanding();
  }
  tellStanding(): void {
    const { id, life, spot, scene } = this;
    scene.tell(MapModule, 67019, { lid: id, hp: Long.from(life.hp), x: spot.x, y: spot.y });
  }
  get freeRevivals(): number {
    return Math.max(0, FREE - revivals(this.player).taken);
  }
}

for (const [heard, rose] of [
  [strengthened, false],
  [levelled, true],
] as const)
  heard.push((player, body) => {
    const person = player.game.world.find(player);
    if (body === 1) person?.changed(rose);
    else for (const one of person?.companions ?? []) one.changed(rose);
  });
