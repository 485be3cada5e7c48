// One map in play: who is on it, what lies there, and what they do to each other.
import { assign } from '../../src/engine/assign.ts';
import { Long } from '../../src/net/Long.ts';
import type { Module, Reply } from '../../src/net/module.ts';
import { Fight } from '../../src/net/modules/fight.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { STEP } from '../../src/world/Direction.ts';
import { HurtKind } from '../../src/world/HurtKind.ts';
import type { Round } from '../battles/Round.ts';
import { Cart } from '../escorts/Cart.ts';
import type { Game } from '../game/Game.ts';
import { GROUND_FIRE } from '../maps/fires.ts';
import type { SampleMap, Spot } from '../maps/types.ts';
import { peopleOn } from '../npcs/view.ts';
import { Attr } from '../roles/attributes.ts';
import { sampleTables } from '../tables.ts';
import { type Beast, beastOf } from './beasts.ts';
import { HeroCompanion, Minion } from './Companion.ts';
import { Crop } from './Crop.ts';
import { crops } from './crops.ts';
import { clean, type Drop, lying } from './drops.ts';
import { distance, type Fighter, type Range } from './Fighter.ts';
import { type Ground, groundOf } from './ground.ts';
import { Monster } from './Monster.ts';
import type { Person } from './Person.ts';
import { Stroller } from './Stroller.ts';
import type { World } from './World.ts';

const BEAT = 100;
const SECOND = 1000;
const MISS = 0.04;
/** Of a wall of fire; `share`: so many per cent of the caster's attack each second. */
const FIRE = { effect: GROUND_FIRE, lasts: 5000, share: 20 };
const CRITICAL = { chance: 0.1, times: 1.6 };
/** Armour turns no strike away whole: so much of it gets through. */
const GRAZE = 0.1;
/** In a battle of players a whole strike takes so many per cent of a life, and none takes more than the second number. */
const SHARE = { whole: 1, most: 2 };
/** With so much luck the middle of a range is left for its upper part. */
const LUCKY = 10;
const roll = ([least, most]: Range, luck = 0): number => least + Math.random() ** (LUCKY / (LUCKY + luck)) * (most - least);
const trait = ({ traits }: Fighter, name: keyof typeof Attr): number => traits[Attr[name]] ?? 0;
/** Some are told in hundredths of a per cent. */
const share = (one: Fighter, name: keyof typeof Attr): number => trait(one, name) / 10_000;

/** Four powers, each of which presses the next one. */
const POWERS = [63, 64, 65, 66] as const;
const pressed = ({ traits: mine }: Fighter, { traits: theirs }: Fighter): number => {
  let sum = 0;
  for (const [i, id] of POWERS.entries()) sum += Math.max(0, (mine[id] ?? 0) - (theirs[POWERS[(i + 1) % POWERS.length] ?? 0] ?? 0));
  return sum;
};

/** What of a strike gets through armour, or through what wards off spells, and what comes with it. */
function landed(from: Fighter, to: Fighter, strike: number): number {
  const parried = roll(from.casts ? to.ward : to.defence) + trait(to, 'guard');
  return Math.max(GRAZE * strike, strike - parried) + trait(from, 'cut') + pressed(from, to);
}

/** Beasts go easy on newcomers. */
const NEWCOMER = Number(sampleTables().global[GlobalId.newcomerLevel]?.value);
const mercy = (from: Fighter, { master }: Fighter): number => (!from.master && master && master.player.role.level <= NEWCOMER ? 0.8 : 1);

type Hurt = NonNullable<NonNullable<Reply<typeof Fight, 69002>['hurtList']>[number]>;

export class Scene {
  readonly world: World;
  readonly game: Game;
  readonly map: SampleMap;
  readonly ground: Ground;
  readonly people = new Set<Person>();
  readonly monsters: Monster[] = [];
  readonly drops = new Map<string, Drop>();
  /** A battle is fought here. */
  round: Round | undefined;
  /** Whoever has fallen here does not come back. */
  isOnce = false;
  private readonly strollers: Stroller[];
  private beats = 0;
  private readonly fires = new Set<{ lid: Long; bufferId: number; by: Person; meant: Fighter | undefined; until: number } & Spot>();
  private blazed = 0;

  constructor(world: World, map: SampleMap, haunts = map.haunts) {
    this.world = world;
    this.game = world.game;
    this.map = map;
    this.ground = groundOf(map.id) as Ground;
    for (const haunt of haunts) {
      const crop = crops.find(({ look }) => look.id === haunt.monsterId);
      const beast = crop ?? beastOf(haunt.monsterId);
      if (beast) for (let i = 0; i < haunt.count; i++) this.monsters.push(new (crop ? Crop : Monster)(this, beast, haunt));
    }
    this.strollers = map.strollers.map((who) => new Stroller(this, who));
  }

  /** Somebody whom nobody plays comes too. */
  join(stroller: Stroller): void {
    this.strollers.push(stroller);
    this.tell(MapModule, 67002, { addPlayers: [stroller.person.figure] });
  }
  part(stroller: Stroller): void {
    this.strollers.splice(this.strollers.indexOf(stroller), 1);
    this.leave(stroller.person);
  }
  /** Somebody is here who is played. */
  get isWatched(): boolean {
    return this.people.size > this.strollers.length;
  }
  enter(person: Person): void {
    person.scene = this;
    person.came = this.game.now;
    person.busyUntil = 0;
    this.people.add(person);
    this.round?.came(person);
    this.tell(MapModule, 67002, { addPlayers: [person.figure] }, person);
    this.beats ||= this.game.clock.every(BEAT, () => this.beat());
  }
  leave(person: Person): void {
    for (const one of [...person.companions]) one.end();
    for (const { bid, travels } of [...person.buffs.values()]) if (!travels) person.drop(bid);
    this.people.delete(person);
    this.vanish(person);
    if (this.isWatched) return;
    // The map sleeps.
    this.game.clock.clear(this.beats);
    this.beats = 0;
  }
  /** A beast that does not belong here comes near a place, until it is dismissed; `more` is what sets it apart from its like. */
  call(monsterId: number, { x, y }: Spot, more: Partial<Beast> = {}): Monster | undefined {
    const beast = beastOf(monsterId);
    if (!beast) return undefined;
    return this.add(new Monster(this, { ...beast, ...more }, { monsterId, x, y, radius: 3, count: 1 }));
  }
  add<M extends Monster>(guest: M): M {
    this.monsters.push(guest);
    this.tell(MapModule, 67002, { addMonsters: [guest.figure] });
    return guest;
  }
  dismiss(guest: Monster): void {
    const at = this.monsters.indexOf(guest);
    if (at < 0) return;
    this.monsters.splice(at, 1);
    this.vanish(guest);
  }
  /** It is here no more: nobody sees it, and nobody fights it on. */
  vanish(one: Fighter): void {
    for (const person of this.people) person.forget(one);
    this.tell(MapModule, 67003, one.id);
  }
  /** All that somebody sees who has just come, or is back: also what she may still search. */
  viewOf(who: Person): Reply<typeof MapModule, 67002> {
    const companions = [...this.people].flatMap((person) => [...person.companions]);
    return {
      addPlayers: [...this.people].map((person) => person.figure),
      addheros: companions.flatMap((one) => (one instanceof HeroCompanion ? [one.figure] : [])),
      addSlaves: companions.flatMap((one) => (one instanceof Minion && !one.isPet ? [one.figure] : [])),
      addPets: companions.flatMap((one) => (one instanceof Minion && one.isPet ? [one.figure] : [])),
      addMonsters: [
        ...this.monsters.filter((one) => !one.dead || (one.searcher === who && !one.gone)),
        ...companions.filter((one) => one instanceof Cart),
      ].map((one) => ({ ...one.figure, canSearchCorpse: one.dead })),
      addNpcs: peopleOn(this.map.id),
      addItems: [...this.drops.values()].map(lying),
      addBuffers: [...this.fires],
      // Portals shine: an event on the ground, the same for everybody.
      addEvents: this.map.portals.map(({ x, y }, i) => ({ eventId: 1, lid: Long.from(this.map.id * 10 + i), x, y })),
    };
  }
  tell<M extends Module, Id extends keyof M['replies'] & number>(module: M, id: Id, payload: Reply<M, Id>, but?: Person): void {
    for (const person of this.people) if (person !== but) person.player.send(module, id, payload);
  }
  after(ms: number, run: () => void): void {
    this.game.clock.after(ms, run);
  }
  private beat(): void {
    const { now } = this.game;
    this.round?.beat(now);
    // Before a fight nobody stirs.
    if (this.round?.waits()) return;
    this.blaze(now);
    for (const one of this.monsters) one.think(now);
    for (const person of [...this.people]) {
      person.rest(now);
      for (const one of [...person.companions]) one.think(now);
    }
    for (const one of this.strollers) one.think(now);
    clean(this, now);
  }

  private *fighters(): Generator<Fighter> {
    yield* this.monsters;
    for (const person of this.people) {
      yield person;
      yield* person.companions;
    }
  }
  find(id: Long): Fighter | undefined {
    for (const one of this.fighters()) if (one.id.equals(id)) return one;
    return undefined;
  }
  /** Large bodies reach in from further away. */
  around(spot: Spot, cells: number): Fighter[] {
    return [...this.fighters()].filter((one) => !one.dead && distance(one.spot, spot) <= cells + one.girth);
  }
  /** The nearest role that a beast can go for. */
  nearest(from: Fighter, within: number): Person | undefined {
    let found: Person | undefined;
    let least = within + 1;
    for (const person of this.people) {
      const far = distance(from.spot, person.spot);
      if (far >= least || person.dead || person.sheltered || person.asleep) continue;
      found = person;
      least = far;
    }
    return found;
  }
  /** Somebody else stands there. */
  isTaken({ x, y }: Spot, ...but: Fighter[]): boolean {
    for (const one of this.fighters()) if (one.spot.x === x && one.spot.y === y && !one.dead && !but.includes(one)) return true;
    return false;
  }
  /** The next cell on the way there, or round whoever stands in it; `null` when there is room for nobody more, nothing when no way leads there. */
  stepTo(to: Spot, one: Fighter): Spot | null | undefined {
    const { grid, paths } = this.ground;
    const { x, y } = one.spot;
    const [first, second] = paths.find(x, y, to.x, to.y);
    if (!first) return undefined;
    const next = { x: first[0], y: first[1] };
    if (one.fits(next) && (second || !this.isTaken(next, one))) return next;
    if (!second) return null;
    const way = STEP.findIndex(([dx, dy]) => x + dx === next.x && y + dy === next.y);
    const open = grid.ways(grid.at(x, y));
    for (const turn of [1, -1, 2, -2]) {
      const d = (way + turn) & 7;
      const [dx, dy] = STEP[d] as (typeof STEP)[number];
      const beside = { x: x + dx, y: y + dy };
      if (open & (1 << d) && one.fits(beside)) return beside;
    }
    return null;
  }
  /** Any cell so near that a figure can stand on and walk home from; for beasts only where they can be hunted. */
  freeNear({ x, y }: Spot, radius: number, wild = false): Spot {
    const { grid } = this.ground;
    for (let i = 0; i < 30; i++) {
      const [a, b] = [x, y].map((middle) => middle + Math.round((Math.random() * 2 - 1) * radius)) as [number, number];
      if (!grid.isFree(a, b) || (wild && grid.isSafe(a, b)) || !grid.connected(grid.at(x, y), grid.at(a, b))) continue;
      if (!this.isTaken({ x: a, y: b })) return { x: a, y: b };
    }
    const [a, b] = grid.nearest(x, y, x, y) ?? [x, y];
    return this.roomNear({ x: a, y: b });
  }
  /** The nearest cell on which nothing lies, nor right beside it: names need room. `but` is left free for whoever stands there. */
  emptyNear(spot: Spot, but?: Spot): Spot {
    const lies = new Set([...this.drops.values()].flatMap((drop) => [-1, 0, 1].map((dx) => `${drop.spot.x + dx}_${drop.spot.y}`)));
    return this.nearestCell(spot, ({ x, y }) => !lies.has(`${x}_${y}`) && !(but?.x === x && but.y === y));
  }
  /** The nearest cell on which nobody else stands. */
  roomNear(spot: Spot, ...but: Fighter[]): Spot {
    return this.nearestCell(spot, (cell) => !this.isTaken(cell, ...but));
  }
  /** Never a portal: whoever came for what lies there would leave the map. */
  private nearestCell({ x, y }: Spot, suits: (cell: Spot) => boolean): Spot {
    const { grid } = this.ground;
    for (let ring = 0; ring < 6; ring++)
      for (let dy = -ring; dy <= ring; dy++)
        for (let dx = -ring; dx <= ring; dx++) {
          const [a, b] = [x + dx, y + dy];
          if (Math.max(Math.abs(dx), Math.abs(dy)) !== ring || !grid.isFree(a, b) || this.ground.portalAt(a, b) || !suits({ x: a, y: b }))
            continue;
          if (grid.connected(grid.at(x, y), grid.at(a, b))) return { x: a, y: b };
        }
    return { x, y };
  }

  /** Strikes with so many per cent of the attack; who has fallen is buried once the strike was told. */
  hurt(from: Fighter, targets: readonly Fighter[], percent: number): Hurt[] {
    if (from.master && targets.length) assign(from.master, { sparedUntil: 0, asleep: false });
    return targets.map((to) => {
      const missed = Math.random() < (MISS * (100 + trait(to, 'dodge'))) / (100 + trait(from, 'aim'));
      const critical = !missed && Math.random() < CRITICAL.chance + share(from, 'critical');
      const force = percent * (critical ? CRITICAL.times + share(from, 'harder') : 1);
      const strike = (roll(from.attack, trait(from, 'luck')) * from.deals * force) / 100;
      const power = this.shareOf(from, to, force) ?? landed(from, to, strike);
      const hurt = missed ? 0 : to.bears(Math.max(1, Math.round(power * to.lets * mercy(from, to))));
      to.lose(hurt, from);
      from.restore(hurt * share(from, 'drain'), 0);
      if (!missed && !to.dead) {
        to.risk(from.edge.leaves, from);
        from.risk(to.edge.catches, to);
        to.risk(to.edge.wards, to);
      }
      const type = missed ? HurtKind.miss : critical ? HurtKind.critical : HurtKind.plain;
      return { targetId: to.id, hp: Long.from(to.life.hp), hurt: Long.from(hurt), type };
    });
  }
  /** Among players in a battle everybody has a chance: a strike takes a share of life, by how the attacks compare. */
  private shareOf(from: Fighter, to: Fighter, percent: number): number | undefined {
    const round = from.master?.round;
    if (!round || !to.master) return undefined;
    const share = Math.min(SHARE.most, (SHARE.whole * percent) / 100) / 100;
    return (to.most.hp * share * from.deals * round.might(from.master)) / round.might(to.master);
  }
  bury(targets: readonly Fighter[], by: Fighter): void {
    for (const one of targets) {
      if (!one.dead) continue;
      this.tell(Fight, 69006, { lid: one.id, killer: by.id });
      for (const person of this.people) person.forget(one);
      for (const monster of this.monsters) monster.outlive(one);
      one.fell(by);
    }
  }
  /** Cells round a place are on fire for a while: whomever the caster's skills may hit is hurt there. */
  ignite(by: Person, middle: Spot, meant?: Fighter): void {
    const { grid } = this.ground;
    const until = this.game.now + FIRE.lasts;
    for (const dx of [-1, 0, 1])
      for (const dy of [-1, 0, 1]) {
        const { x, y } = { x: middle.x + dx, y: middle.y + dy };
        if (!grid.isFree(x, y)) continue;
        const fire = { lid: this.game.nextId(), bufferId: FIRE.effect, x, y, by, meant, until };
        this.fires.add(fire);
        this.tell(MapModule, 67017, fire);
      }
  }
  /** The ground shows something for a while. */
  mark(effect: number, { x, y }: Spot, lasts: number): void {
    const lid = this.game.nextId();
    this.tell(MapModule, 67017, { lid, bufferId: effect, x, y });
    this.after(lasts, () => this.tell(MapModule, 67003, lid));
  }
  private blaze(now: number): void {
    if (!this.fires.size) return;
    for (const fire of this.fires) {
      if (now < fire.until && fire.by.scene === this) continue;
      this.fires.delete(fire);
      this.tell(MapModule, 67003, fire.lid);
    }
    if (now - this.blazed < SECOND) return;
    this.blazed = now;
    for (const one of [...this.fighters()]) {
      const fire = [...this.fires].find(({ x, y, by, meant }) => one.spot.x === x && one.spot.y === y && by.mayHit(one, meant));
      if (fire) this.burn(one, fire.by, FIRE.share);
    }
  }
  /** What a buff does every second, with so many per cent of the attack. */
  burn(one: Fighter, by: Fighter, percent: number): void {
    const hurt = Math.max(1, Math.round(this.shareOf(by, one, percent) ?? (by.attack[1] * percent) / 100));
    one.lose(one.bears(hurt), by);
    one.tellLife(HurtKind.poison);
    this.bury([one], by);
  }
}
