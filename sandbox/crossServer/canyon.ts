// The canyon: two teams fight for five strongholds. A place is taken by standing on it, once its guard has fallen.
import { assign } from '../../src/engine/assign.ts';
import { CanyonHegemony } from '../../src/net/modules/canyonHegemony.ts';
import { Stronghold } from '../../src/net/modules/stronghold.ts';
import type { Player } from '../game/Player.ts';
import type { Prize } from '../mail/prizes.ts';
import type { Spot } from '../maps/types.ts';
import { distance, type Fighter } from '../world/Fighter.ts';
import { Mode } from '../world/friends.ts';
import type { Monster } from '../world/Monster.ts';
import type { Person } from '../world/Person.ts';
import { CrossBattle, matched } from './battles.ts';
import { Battle, SITES } from './plays.ts';

const SECOND = 1000;
/** How long it takes, how near one must stand, and what it brings at once. */
const [TAKES, REACH, TAKEN] = [5, 1, 10];
/** `owner` and `taker` are teams, 0 for nobody. */
type Site = Spot & { id: number; monsterId: number; guarded: boolean; owner: number; by?: Person; taker: number; seconds: number };

/** They have the map open. */
const looking = new WeakSet<Player>();

class Canyon extends CrossBattle {
  protected readonly play = Battle.strongholds;
  override readonly mode = Mode.camp;
  readonly sites: Site[] = SITES.map((one) => ({ ...one, guarded: true, owner: 0, taker: 0, seconds: 0 }));
  /** Points have changed: that is told once a second. */
  private news = false;
  /** Who sees the bar of the place that is being taken. */
  private readonly busy = new Map<Person, Site>();

  protected override welcome(player: Player): void {
    super.welcome(player);
    this.tellSites(player);
    this.tellRanks(player);
  }
  override felled({ beast }: Monster): void {
    const site = this.sites.find(({ monsterId }) => monsterId === beast.look.id);
    if (site) site.guarded = false;
  }
  override aim(person: Person): Fighter | Spot | undefined {
    const team = this.entry(person)?.team.number;
    const far = (site: Site) => distance(site, person.spot);
    // Each has a place of its own in mind, so that they don't all run together.
    const luck = person.id.toNumber() % SITES.length;
    const open = this.sites
      .filter(({ owner }) => owner !== team)
      .sort((a, b) => far(a) + ((a.id + luck) % 5) - far(b) - ((b.id + luck) % 5));
    const [site] = open;
    return site?.guarded ? this.scene.monsters.find(({ beast, dead }) => !dead && beast.look.id === site.monsterId) : site;
  }
  protected override second(): void {
    for (const site of this.sites) this.advance(site);
    for (const [person, site] of this.busy) if (person.dead || !this.stands(person, site)) this.hideBar(person);
    // Whoever has taken a place is paid for it as long as it is held.
    for (const { by } of this.sites) if (by) this.score(by, 1);
    if (this.news) {
      super.scored();
      for (const player of this.players) this.tellRanks(player);
    }
    this.news = false;
    const [first] = this.sites;
    if (first?.owner && this.sites.every(({ owner }) => owner === first.owner))
      this.finish(this.teams.find(({ number }) => number === first.owner));
  }
  private stands = (person: Person, site: Site): boolean =>
    !person.dead && person.scene === this.scene && distance(person.spot, site) <= REACH;

  private advance(site: Site): void {
    if (site.guarded) return;
    const there = [...this.scene.people].filter((one) => this.stands(one, site));
    const teams = new Set(there.map((one) => this.entry(one)?.team.number ?? 0));
    const [taker = 0] = teams;
    // While both stand there nobody takes it.
    if (teams.size !== 1 || taker === site.owner) {
      assign(site, { taker: 0, seconds: 0 });
      for (const [person, one] of this.busy) if (one === site) this.hideBar(person);
      return;
    }
    if (site.taker !== taker) assign(site, { taker, seconds: 0 });
    else site.seconds++;
    if (site.seconds >= TAKES) {
      this.take(site, there);
      return;
    }
    for (const person of there) {
      if (this.busy.get(person) === site) continue;
      this.busy.set(person, site);
      person.player.send(Stronghold, 144010, { belong: site.owner, targetProcess: TAKES * SECOND, process: site.seconds * SECOND });
    }
  }
  private take(site: Site, by: readonly Person[]): void {
    assign(site, { owner: site.taker, by: by[0], taker: 0, seconds: 0 });
    for (const person of by) {
      this.hideBar(person);
      this.score(person, TAKEN);
    }
    for (const player of this.players) this.tellSites(player);
  }
  private hideBar(person: Person): void {
    if (this.busy.delete(person)) person.player.send(Stronghold, 144011, undefined);
  }
  private get owners() {
    return this.sites.map(({ id, owner }) => ({ lid: id, belong: owner }));
  }
  private tellSites(player: Player): void {
    player.send(Stronghold, 144001, this.owners);
    if (looking.has(player)) this.tellMap(player);
  }
  tellMap(player: Player): void {
    player.send(CanyonHegemony, 211015, this.owners);
  }
  protected override scored(): void {
    this.news = true;
  }
  private tellRanks(player: Player): void {
    player.send(Stronghold, 144006, { playerInfoBeans: this.ranks });
  }
  private get ranks() {
    return this.standings.map(({ person: { id, name }, team, felled, points }) => ({
      ...{ rid: id, name, team: team.number, killCount: felled, score: points },
    }));
  }
  protected override tellEnd(player: Player, _result: number, _score: number, itemBean: readonly Prize[]): void {
    this.hideBar(player.game.world.person(player));
    const { ranks } = this;
    // The last blow is seen before the result, and who has left is back in the town.
    this.scene.after(SECOND, () => player.send(Stronghold, 144006, { playerInfoBeans: ranks, end: true, itemBean }));
  }
}
matched(Battle.strongholds, {
  Round: Canyon,
  entrances: [
    { x: 9, y: 21 },
    { x: 21, y: 7 },
  ],
});

export function lookAtMap(player: Player): void {
  looking.add(player);
  const { round } = player.game.world.person(player).scene;
  if (round instanceof Canyon) round.tellMap(player);
}
export const closeMap = (player: Player): void => void looking.delete(player);
