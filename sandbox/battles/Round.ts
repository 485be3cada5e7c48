// One battle between players, from the first who comes until all have left. A battle is a class of its own that says what differs.
import { assign } from '../../src/engine/assign.ts';
import type { Module, Reply } from '../../src/net/module.ts';
import { Duplicate } from '../../src/net/modules/duplicate.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import type { Player } from '../game/Player.ts';
import type { Guild } from '../guilds/guilds.ts';
import type { Prize } from '../mail/prizes.ts';
import type { Spot } from '../maps/types.ts';
import { isPlayed } from '../roles/everybody.ts';
import { letOut } from '../world/entering.ts';
import type { Fighter } from '../world/Fighter.ts';
import { Mode } from '../world/friends.ts';
import type { Monster } from '../world/Monster.ts';
import type { Person } from '../world/Person.ts';
import type { Scene } from '../world/Scene.ts';
import { mean } from '../world/suited.ts';
import { visitOf } from '../world/visits.ts';
import { Contender } from './Contender.ts';
import { facesFor, freeGuild } from './faces.ts';

const PAUSE = 3000;
/** How long the fallen lie, and how long one may stay after the end. */
const LIES = 5000;
export const STAYS = 15_000;
const SECOND = 1000;

export type Team = {
  /** From 1 on; in the mode of camps it is their number too. */
  readonly number: number;
  readonly entrance: Spot;
  readonly people: Set<Person>;
  points: number;
  guild?: Pick<Guild, 'id' | 'name'>;
};
/** `since`: when it came, on the server's clock. */
export type Entry = { readonly person: Person; team: Team; points: number; felled: number; since: number };
export type Outcome = { won: boolean /** From 1 on, by points. */; place: number /** Left before the end. */; fled: boolean };
/** Its row of `duplicate`, and where each team comes in. One that is held on a map of the world leaves everybody where they are. */
export type Field = { id: number; seconds: number; entrances: readonly Spot[]; held?: boolean };

export abstract class Round {
  readonly scene: Scene;
  readonly field: Field;
  readonly since: number;
  readonly until: number;
  /** The attack mode of all who are here. */
  readonly mode: number = Mode.everybody;
  /** How many teams there are, and how many belong to each: nobody's roles fill them up. With 0 teams everybody is alone. */
  readonly sides: number = 2;
  readonly size: number = 4;
  /** Three seconds to look at each other; whoever leaves early has lost. */
  readonly strict: boolean = false;
  /** One life each: the battle ends when a team has none left, or goes to the greater share of life. */
  readonly duel: boolean = false;
  /** Rest and draughts help: where only beasts are fought. */
  readonly heals: boolean = false;
  /** Points for a felled enemy. */
  readonly worth: number = 0;

  readonly teams: Team[] = [];
  private readonly entries = new Map<string, Entry>();
  private readonly contenders = new Map<Person, Contender>();
  private first: Person | undefined;
  private ticked = 0;
  /** When everybody is sent home; 0 while it runs. */
  private closes = 0;

  constructor(scene: Scene, field: Field, since = scene.game.now) {
    this.scene = scene;
    this.field = field;
    this.since = since;
    this.until = since + field.seconds * SECOND;
  }

  // What a battle may say

  /** Once, when the first player has come. */
  protected begin(_first: Person): void {}
  /** What a newcomer is told. */
  protected welcome(_player: Player): void {}
  /** Every second while it runs. */
  protected second(): void {}
  /** An enemy was struck down; the points for it are counted. */
  protected fell(_victim: Person, _by: Person): void {}
  /** A beast was hurt, and one has fallen. */
  hurt(_beast: Monster, _by: Person, _hurt: number): void {}
  felled(_beast: Monster, _by: Person): void {}
  /** What nobody's role goes for: somebody to strike, a cell to stand on, or nothing for the nearest enemy. */
  aim(_person: Person): Fighter | Spot | undefined {
    return undefined;
  }
  /** This one may not step there. */
  bars(_person: Person, _to: Spot): boolean {
    return false;
  }
  /** Nobody can hurt this one now. */
  protected shields(_one: Fighter, _from: Person): boolean {
    return false;
  }
  /** Points have changed: time to tell them. */
  protected scored(): void {}
  /** To which team a player belongs; guilds find theirs by themselves. */
  protected teamFor(_player: Player): Team | undefined {
    return undefined;
  }
  /** Whose names and looks those have whom nobody plays. */
  protected faces(team: Team): readonly Player[] {
    const { game } = this.scene;
    const foes = this.players.filter((player) => !team.people.has(game.world.person(player)));
    return facesFor(game, team.guild, foes);
  }
  /** Everybody has been sent home, or is left in peace where the battle was held. */
  protected over(): void {}
  /** Gives the prizes and tells the result; comes once for everybody who is there at the end or has fled. */
  protected abstract end(player: Player, outcome: Outcome): void;

  // What a battle can ask and do

  get runs(): boolean {
    return !this.closes && this.scene.game.now < this.until;
  }
  /** Whoever has just come may not stir yet, nor be hurt. */
  waits(person: Person | undefined = this.first): boolean {
    const entry = this.strict && person && this.entry(person);
    return !!entry && this.scene.game.now < entry.since + PAUSE;
  }
  get lies(): number {
    return this.duel ? Number.POSITIVE_INFINITY : LIES;
  }
  /** Those who are played. */
  get players(): Player[] {
    return [...this.scene.people].flatMap(({ player }) => (isPlayed(player) ? [player] : []));
  }
  entry(person: Person): Entry | undefined {
    return this.entries.get(person.id.toString());
  }
  /** Whoever is in it, best first. */
  get standings(): Entry[] {
    return [...this.entries.values()].sort((a, b) => b.points - a.points || b.felled - a.felled);
  }
  get teamStandings(): Team[] {
    return [...this.teams].sort((a, b) => b.points - a.points);
  }
  score(person: Person, points: number): void {
    const entry = this.entry(person);
    if (!entry || !this.runs || !points) return;
    entry.points += points;
    entry.team.points += points;
    this.scored();
  }
  tell<M extends Module, Id extends keyof M['replies'] & number>(module: M, id: Id, payload: Reply<M, Id>): void {
    this.scene.tell(module, id, payload);
  }
  /** For battles without a result window of their own. */
  protected tellResult(player: Player, { won, place }: Outcome, rewardList: readonly Prize[]): void {
    const { points = 0 } = this.entries.get(player.role.id.toString()) ?? {};
    player.send(Duplicate, 71010, { duplicateId: this.field.id, result: Number(won), rank: place, score: points, rewardList });
  }
  /** The aim is reached, or the time is over; without a winner the points decide, in a duel what is left of life. */
  finish(winner = this.best): void {
    if (this.closes) return;
    this.closes = this.scene.game.now + STAYS;
    for (const player of this.players) this.judge(player.game.world.person(player), winner, false);
  }

  // What the scene reports

  came(person: Person): void {
    const { now } = this.scene.game;
    if (!this.runs || person.colours) return;
    const known = this.entry(person);
    const starts = !this.first;
    this.first ??= person;
    if (starts) for (let number = 1; number <= this.sides; number++) this.found(number);
    const team = known?.team ?? this.placeOf(person);
    this.entries.set(person.id.toString(), { points: 0, felled: 0, ...known, person, team, since: now });
    this.join(person, team);
    if (!this.field.held) assign(person.spot, this.scene.freeNear(team.entrance, 1));
    assign(person.life, person.most);
    this.fill(this.first);
    if (starts) this.begin(person);
    // The map comes first.
    this.scene.after(0, () => this.greet(person));
  }
  /** Also comes back to one whose connection was lost. */
  greet({ scene, player }: Person): void {
    if (scene !== this.scene || !this.runs) return;
    const { id, held } = this.field;
    if (held) {
      player.send(Duplicate, 71001, { duplicateId: id, createTime: Math.floor(this.since / SECOND) });
      player.send(MapModule, 67022, this.mode);
    }
    this.welcome(player);
  }
  left(person: Person): void {
    const entry = this.entry(person);
    if (!entry || !person.colours) return;
    entry.team.people.delete(person);
    delete person.colours;
    assign(person.life, person.most);
    // Who has left for an instance knows of that already.
    if (this.field.held && !visitOf(person.player)?.duplicateId) person.player.send(Duplicate, 71001, {});
    if (!this.strict || !this.runs) return;
    this.judge(person, undefined, true);
    this.entries.delete(person.id.toString());
    if (this.duel) this.finish(this.teams.find(({ people }) => people.size));
  }
  beat(now: number): void {
    if (this.closes) {
      if (now >= this.closes) this.close();
    } else if (now >= this.until) this.finish();
    else if (!this.waits() && now - this.ticked >= SECOND) {
      this.ticked = now;
      this.second();
    }
  }
  struck(victim: Person, by: Fighter): void {
    const { master } = by;
    const entry = master && this.entry(master);
    if (entry && master !== victim) {
      entry.felled++;
      this.score(master, this.worth);
      this.fell(victim, master);
    }
    if (!this.duel || !this.runs) return;
    const standing = this.teams.filter(({ people }) => [...people].some(({ dead }) => !dead));
    if (standing.length < 2) this.finish(standing[0]);
  }
  /** What decides between players. Whom nobody plays is a match for the strongest who is here, however she is dressed by now. */
  might(person: Person): number {
    const { times = 0 } = this.contenders.get(person) ?? {};
    const played = this.teams.flatMap(({ people }) => [...people]).filter(({ player }) => isPlayed(player));
    return Math.max(mean(person.attack), ...played.map(({ attack }) => times * mean(attack)));
  }
  /** The fallen stand up where their team comes in. */
  raise(person: Person): void {
    const team = this.entry(person)?.team;
    if (team) assign(person.spot, this.scene.freeNear(team.entrance, 1));
    person.stand();
  }
  forbids(from: Person, other: Fighter): boolean {
    return !this.runs || this.waits(from) || this.waits(other.master) || this.shields(other, from);
  }

  private found(number: number): Team {
    const { entrances } = this.field;
    const team: Team = { number, entrance: entrances[(number - 1) % entrances.length] as Spot, people: new Set(), points: 0 };
    const guild = this.mode === Mode.guild && freeGuild(this.scene.game, this.teams, this.first?.player);
    if (guild) team.guild = guild;
    this.teams.push(team);
    return team;
  }
  private placeOf(person: Person): Team {
    const chosen = this.teamFor(person.player);
    if (chosen) return chosen;
    if (!this.sides) return this.found(this.teams.length + 1);
    const played = (team: Team) => [...team.people].filter((one) => !this.contenders.has(one)).length;
    const free = [...this.teams].sort((a, b) => played(a) - played(b))[0] as Team;
    const { guild } = person;
    if (this.mode !== Mode.guild || !guild) return free;
    const own = this.teams.find((team) => team.guild?.id.equals(guild.id));
    if (own) return own;
    // Its own guild takes the place of one that nobody plays.
    free.guild = guild;
    for (const one of [...free.people]) this.dismiss(one);
    return free;
  }
  private join(person: Person, team: Team): void {
    team.people.add(person);
    person.colours = { ...(team.guild && { guild: team.guild }), ...(this.mode === Mode.camp && { camp: team.number }) };
  }
  /** Each team has as many as it should, the played ones among them. */
  private fill(first: Person): void {
    if (!this.sides) {
      const [spare] = this.contenders.keys();
      if (spare && this.scene.people.size > this.size) this.dismiss(spare);
      while (this.scene.people.size < this.size) this.hire(this.found(this.teams.length + 1), first);
      return;
    }
    for (const team of this.teams) {
      const spare = [...team.people].filter((one) => this.contenders.has(one));
      for (let more = team.people.size - this.size; more > 0 && spare.length; more--) this.dismiss(spare.pop() as Person);
      while (team.people.size < this.size) this.hire(team, first);
    }
  }
  private hire(team: Team, first: Person): void {
    const { scene } = this;
    const taken = new Set([...scene.people].map(({ name }) => name));
    const faces = this.faces(team);
    const face = faces.find(({ role }) => !taken.has(role.name)) ?? (faces[0] as Player);
    const contender = new Contender(this, scene, face, first, team.entrance);
    const { person } = contender;
    assign(person.spot, scene.freeNear(team.entrance, 1));
    this.contenders.set(person, contender);
    this.entries.set(person.id.toString(), { person, team, points: 0, felled: 0, since: scene.game.now });
    this.join(person, team);
    scene.join(contender);
  }
  private dismiss(person: Person): void {
    const contender = this.contenders.get(person);
    if (!contender) return;
    this.contenders.delete(person);
    this.entries.delete(person.id.toString());
    for (const { people } of this.teams) people.delete(person);
    if (!this.sides) this.teams.splice(0, this.teams.length, ...this.teams.filter(({ people }) => people.size));
    this.scene.part(contender);
  }
  private get best(): Team | undefined {
    if (!this.duel) return this.teamStandings[0];
    const life = ({ people }: Team) => [...people].reduce((sum, { life: { hp }, most }) => sum + hp / most.hp, 0);
    return [...this.teams].sort((a, b) => life(b) - life(a))[0];
  }
  private judge(person: Person, winner: Team | undefined, fled: boolean): void {
    const entry = this.entry(person);
    if (!entry) return;
    const won = !fled && entry.team === winner;
    const place = 1 + this.standings.indexOf(entry);
    person.player.attempt(() => this.end(person.player, { won, place, fled }));
  }
  close(): void {
    const { scene, field } = this;
    for (const player of this.players) {
      if (field.held) this.left(player.game.world.person(player));
      else letOut(player);
    }
    for (const person of [...this.contenders.keys()]) this.dismiss(person);
    scene.round = undefined;
    if (field.held) for (const player of this.players) player.send(MapModule, 67022, player.game.world.person(player).mode);
    this.over();
  }
}
