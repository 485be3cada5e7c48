// The siege of the castle: guilds strike down the statue before the palace, and whoever then holds the throne is its lord.

import { assign } from '../../src/engine/assign.ts';
import { Long } from '../../src/net/Long.ts';
import { CrossTalmor } from '../../src/net/modules/crossTalmor.ts';
import { Holdpoint } from '../../src/net/modules/holdpoint.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { Talmon } from '../../src/net/modules/talmon.ts';
import { LORDS_CHEST, Won } from '../activities/allDay.ts';
import { tellEverybody, worldPart } from '../game/answers.ts';
import type { Game } from '../game/Game.ts';
import { onceAGame, regularly } from '../game/hourly.ts';
import type { Player } from '../game/Player.ts';
import { type Guild, guildsOf, leaderOf } from '../guilds/guilds.ts';
import { post } from '../mail/letters.ts';
import { boxed, prize } from '../mail/prizes.ts';
import { PALACE_GATE as GATE, GATEKEEPER } from '../maps/battlefields.ts';
import type { Spot } from '../maps/types.ts';
import { everybody } from '../roles/everybody.ts';
import { powerRead } from '../roles/growth.ts';
import { figureOf } from '../roles/wardrobe.ts';
import { sampleTables } from '../tables.ts';
import { door } from '../world/doors.ts';
import { distance, type Fighter } from '../world/Fighter.ts';
import type { Monster } from '../world/Monster.ts';
import type { Person } from '../world/Person.ts';
import { Statue } from '../world/Statue.ts';
import { battle, enterBattle, hourOf } from './frame.ts';
import { GuildRound, needsGuild } from './GuildRound.ts';
import type { Outcome, Team } from './Round.ts';
import { stagesOf } from './stages.ts';

/** On the own server, and across servers. */
export const Castle = { own: 40101, cross: 40102 } as const;
const MINUTE = 60_000;
const EVERY = 10;
const { duplicate, gangFightingWNFCReward } = sampleTables();
const SECONDS = duplicate[Castle.own]?.totalTime ?? 0;

/** Everything north of the gate is the palace. */
const THRONE = { x: 32, y: 14 };
const [COURT, BEFORE] = [
  { x: 32, y: 18 },
  { x: 32, y: 25 },
];
/** The statue bears so many strikes of the player who came first. */
const STRIKES = 450;
/** Points for a strike at it, and for the throne, which must be held so long. */
const [STRIKE, CROWN, HOLDS] = [2, 60, 10_000];
/** Cells from which one talks to the gatekeeper. */
const EARSHOT = 2;
/** How often somebody is told that the palace is closed. */
const REMINDER = 5000;
const [WON, LOST] = [boxed(Won.siege), '1#20000&3041#4'];
const [BEST, LINES] = [4, 20];

type Rank = { unionId: Long; unionName: string; score: number };
type Keep = { lord: Long; ranks: Rank[]; history: string[] };
const keeps = worldPart('castles', (game): Record<number, Keep> => {
  const [, first, second] = guildsOf(game);
  const keep = (lord: Guild | undefined): Keep => ({ lord: lord?.id ?? Long.Zero, ranks: [], history: [] });
  return { [Castle.own]: keep(first), [Castle.cross]: keep(second) };
});
const keepOf = (game: Game, castle: number): Keep => keeps(game)[castle] as Keep;
const lordOf = (game: Game, castle: number): Guild | undefined => guildsOf(game).find(({ id }) => id.equals(keepOf(game, castle).lord));
const stages = {
  [Castle.own]: stagesOf(
    'siege',
    Object.values(gangFightingWNFCReward).flatMap((row) => row ?? []),
  ),
  [Castle.cross]: stagesOf(
    'crossSiege',
    Object.values(gangFightingWNFCReward).flatMap((row) => row ?? []),
  ),
};

class Siege extends GuildRound {
  override readonly worth = 10;
  protected override readonly stages = stages[this.castle];
  private statue: Statue | undefined;
  /** Who has struck it how often since it stands. */
  private readonly strikes = new Map<Team, number>();
  /** They may enter the palace until it stands again. */
  private conquerors: Team | undefined;
  private readonly inside = new Set<Person>();
  private holder: { person: Person; until: number } | undefined;
  private readonly reminded = new WeakMap<Person, number>();
  /** Who held the castle before. */
  private former = Long.Zero;

  private get castle(): keyof typeof stages {
    return this.field.id as keyof typeof stages;
  }
  private get keep(): Keep {
    return keepOf(this.scene.game, this.castle);
  }
  private isLord({ guild }: Team): boolean {
    return !!guild?.id.equals(this.keep.lord);
  }
  /** Whoever may come in is left in peace beside the gatekeeper. */
  protected override shields({ master, spot }: Fighter): boolean {
    return !!master && !!this.conquerors && this.entry(master)?.team === this.conquerors && distance(spot, GATEKEEPER) <= EARSHOT;
  }
  protected override begin(first: Person): void {
    this.former = this.keep.lord;
    this.statue = new Statue(this.scene, GATE, first.attack[1] * STRIKES);
    this.scene.monsters.push(this.statue);
    this.tell(MapModule, 67002, { addMonsters: [this.statue.figure] });
  }
  protected override welcome(player: Player): void {
    this.tellLord(player);
    this.tellOwn(player);
    player.send(Talmon, 40006, this.guildRanks);
    player.send(Talmon, 40010, this.opens);
  }
  protected override tellScores(): void {
    this.tell(Talmon, 40006, this.guildRanks);
    for (const player of this.players) this.tellOwn(player);
  }
  private tellLord(player: Player): void {
    if (this.castle === Castle.own) tellLord(player);
    else tellCross(player);
  }
  private tellOwn(player: Player): void {
    const hasReward = Array.from({ length: this.stages.claimed(player) }, (_, i) => i + 1);
    player.send(Talmon, 40007, { personScore: this.pointsOf(player), hasReward });
  }

  // The statue

  /** When it stands again, in server seconds; 0 while it does. */
  private get opens(): number {
    return Math.ceil((this.statue?.back ?? 0) / 1000);
  }
  override hurt(beast: Monster, by: Person): void {
    const team = this.entry(by)?.team;
    if (beast !== this.statue || !team) return;
    this.strikes.set(team, (this.strikes.get(team) ?? 0) + 1);
    this.score(by, STRIKE);
  }
  override felled(beast: Monster): void {
    if (beast !== this.statue) return;
    this.conquerors = [...this.strikes].sort(([, a], [, b]) => b - a)[0]?.[0];
    this.strikes.clear();
    this.tell(Talmon, 40010, this.opens);
    this.call(`${this.conquerors?.guild?.name ?? ''}击倒了石像，宫门为其敞开`);
  }
  private call(text: string): void {
    for (const player of this.players) player.notice(text);
  }
  protected override second(): void {
    if (this.conquerors && !this.statue?.dead) this.shut();
    this.followIn();
    for (const person of this.inside) if (person.dead || person.scene !== this.scene) this.inside.delete(person);
    // Some skills carry one through the gate.
    for (const person of [...this.scene.people])
      if (person.spot.y < GATE.y && !person.dead && !this.inside.has(person)) this.move(person, BEFORE);
    this.watchThrone();
    super.second();
  }
  /** Whom nobody plays talks to no guard. */
  private followIn(): void {
    const { conquerors } = this;
    if (!conquerors || this.isLord(conquerors)) return;
    for (const person of conquerors.people)
      if (!this.players.includes(person.player) && !this.inside.has(person) && distance(person.spot, BEFORE) <= 3) this.letIn(person);
  }
  private shut(): void {
    this.conquerors = undefined;
    this.tell(Talmon, 40010, 0);
    for (const person of this.inside) this.move(person, BEFORE);
    this.inside.clear();
  }

  // The palace

  override bars(person: Person, to: Spot): boolean {
    if (to.y >= GATE.y || this.inside.has(person)) return false;
    const { now } = this.scene.game;
    if (now - (this.reminded.get(person) ?? 0) > REMINDER) {
      this.reminded.set(person, now);
      person.player.notice(this.entry(person)?.team === this.conquerors ? '请找宫门守将入宫' : '宫门紧闭，须先击倒石像');
    }
    return true;
  }
  letIn(person: Person): void {
    const team = this.entry(person)?.team;
    if (!this.conquerors) person.player.refuse('石像未倒，宫门紧闭');
    if (team !== this.conquerors) person.player.refuse('只有击倒石像的行会可以入宫');
    this.inside.add(person);
    this.move(person, COURT);
  }
  private move(person: Person, to: Spot): void {
    const { scene } = this;
    const spot = scene.freeNear(to, 2);
    if (this.players.includes(person.player)) scene.game.world.travel(person.player, { mapId: scene.map.id, ...spot });
    else {
      assign(person.spot, spot);
      person.appear();
    }
  }
  private watchThrone(): void {
    const { now } = this.scene.game;
    const there = (person: Person) => !person.dead && this.inside.has(person) && distance(person.spot, THRONE) <= 1;
    if (this.holder && !there(this.holder.person)) {
      this.holder.person.player.send(Holdpoint, 148002, undefined);
      this.holder = undefined;
    }
    if (!this.conquerors || this.isLord(this.conquerors)) return;
    if (!this.holder) {
      const person = [...this.inside].find(there);
      if (!person) return;
      this.holder = { person, until: now + HOLDS };
      person.player.send(Holdpoint, 148001, Math.ceil(this.holder.until / 1000));
    } else if (now >= this.holder.until) this.crown(this.conquerors, this.holder.person);
  }
  private crown(team: Team, person: Person): void {
    const { game } = this.scene;
    if (!team.guild) return;
    this.holder = undefined;
    person.player.send(Holdpoint, 148002, undefined);
    this.keep.lord = team.guild.id;
    this.score(person, CROWN);
    this.call(`${team.guild.name}坐上了王座`);
    for (const player of this.castle === Castle.own ? game.players.values() : this.players) this.tellLord(player);
  }

  /** The conquerors make for the throne; else one half strikes the statue, the other keeps the rest away from it. */
  override aim(person: Person): Fighter | Spot | undefined {
    const team = this.entry(person)?.team;
    const { statue } = this;
    if (!team || !statue) return undefined;
    if (team === this.conquerors && !this.isLord(team)) return this.inside.has(person) ? THRONE : BEFORE;
    return [...team.people].indexOf(person) % 2 === 0 && !statue.dead ? statue : undefined;
  }

  protected override end(player: Player, outcome: Outcome): void {
    const team = this.entry(player.game.world.person(player))?.team;
    const won = !!team && this.isLord(team);
    const rewards = [...this.stages.rest(player, this.pointsOf(player)), won ? WON : LOST];
    this.tellOwn(player);
    this.tellResult(player, { ...outcome, won }, prize(player, rewards.join('&'), '主城争霸奖励'));
  }
  override finish(): void {
    const { game } = this.scene;
    const { keep } = this;
    keep.ranks = this.guildRanks;
    const at = new Date(game.now);
    const time = `${at.getMonth() + 1}月${at.getDate()}日 ${at.getHours()}:${String(at.getMinutes()).padStart(2, '0')}`;
    const lord = lordOf(game, this.castle);
    keep.history = [`${time}　${lord?.name ?? '无人'}成为城主`, ...keep.history].slice(0, LINES);
    for (const player of game.players.values()) tellHistory(player);
    if (this.castle === Castle.own) {
      this.proclaim(lord);
      const leader = lord && !lord.id.equals(this.former) && leaderOf(game, lord);
      if (leader) post(leader, { title: '城主宝箱', text: '贵会攻下主城，城主宝箱随信奉上。', items: LORDS_CHEST });
    }
    super.finish();
  }
  claim(player: Player, id: number): void {
    prize(player, this.stages.claim(player, this.pointsOf(player), id), '主城争霸积分奖励');
    this.tellOwn(player);
  }
}
const entrances = [
  { x: 32, y: 57 },
  { x: 14, y: 37 },
  { x: 50, y: 37 },
  { x: 14, y: 50 },
];
const siege = { Round: Siege, admits: needsGuild, entrances };
battle(Castle.own, { ...siege, every: EVERY });
battle(Castle.cross, siege);
/** The number by which its guard asks for it. */
door(1026, (player) => void enterBattle(player, Castle.own));

/** The four strongest of the guild that holds a castle, as they are dressed. */
function lords(game: Game, castle: number) {
  const ids = lordOf(game, castle)?.members.map(({ id }) => id.toString()) ?? [];
  const best = everybody(game)
    .filter(({ role }) => ids.includes(role.id.toString()))
    .sort((a, b) => powerRead(b) - powerRead(a));
  return best.slice(0, BEST).map((one) => {
    const { shield, hat, ...look } = figureOf(one);
    return { ...look, name: one.role.name, dunPai: shield, douLi: hat };
  });
}
/** Who holds it, and when the next siege begins, or the one that runs has begun. */
function tellLord(player: Player): void {
  const { game } = player;
  const now = hourOf(game, EVERY, SECONDS);
  const startTime = (now ?? Math.ceil(game.now / (EVERY * MINUTE)) * EVERY * MINUTE) / 1000;
  player.send(Talmon, 40009, { unionName: lordOf(game, Castle.own)?.name, startTime, leaders: lords(game, Castle.own) });
}
const tellHistory = (player: Player): void => player.send(Talmon, 40016, keepOf(player.game, Castle.own).history);

/** Everybody hears when a siege begins and when it is over. */
const keepSieges = onceAGame((game) => {
  for (const at of [0, SECONDS * 1000]) regularly(game, EVERY * MINUTE, at, () => tellEverybody(game, tellLord));
});
export function tellCastle(player: Player): void {
  tellLord(player);
  tellHistory(player);
  keepSieges(player.game);
}
const siegeOf = (player: Player): Siege => {
  const { round } = player.game.world.person(player).scene;
  return round instanceof Siege ? round : player.refuse('只能在攻城战中进行');
};
export const claimStage = (player: Player, id: number): void => siegeOf(player).claim(player, id);
export const enterPalace = (player: Player): void => siegeOf(player).letIn(player.game.world.person(player));
/** The castle of all servers. */
export function tellCross(player: Player): void {
  const { game } = player;
  player.send(CrossTalmor, 214002, {
    unionName: lordOf(game, Castle.cross)?.name,
    leaders: lords(game, Castle.cross),
    ranks: keepOf(game, Castle.cross).ranks.map((row, i) => ({ ...row, rank: i + 1 })),
  });
}
