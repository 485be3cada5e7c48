// The war of gods and demons: every quarter of an hour, on the old battlefield, for all there who want it.
import { Long } from '../../src/net/Long.ts';
import { Play } from '../../src/net/modules/play.ts';
import { Shenmo } from '../../src/net/modules/shenmo.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { placePrize } from '../../src/utils/rules/prizes.ts';
import type { Game } from '../game/Game.ts';
import { onceAGame, regularly } from '../game/hourly.ts';
import type { Player } from '../game/Player.ts';
import { prize } from '../mail/prizes.ts';
import { war } from '../maps/war.ts';
import { sampleTables } from '../tables.ts';
import { needsFeet } from '../world/entering.ts';
import type { Fighter } from '../world/Fighter.ts';
import { Mode } from '../world/friends.ts';
import type { Monster } from '../world/Monster.ts';
import type { Person } from '../world/Person.ts';
import { arrivals } from '../world/World.ts';
import { battle, hold, hourOf } from './frame.ts';
import { type Outcome, Round } from './Round.ts';

export const GODS_WAR = 41001;
const { duplicate, global, guozhanRwd } = sampleTables();
const SECONDS = duplicate[GODS_WAR]?.totalTime ?? 0;
const MINUTE = 60_000;
const [EVERY, NOTICE] = [15, 5];
/** Until the fight begins. */
const COUNTDOWN = 90_000;
/** The commander, another player, a beast: what each brings. */
const POINTS = splitNum(global[GlobalId.godsWarPoints]?.value, '#');
const [COMMANDER, PLAYER, BEAST] = [0, 1, 2] as const;
const [DEMONS, GODS] = [1, 2];
const PRIZES = 4;
/** Who is told that the war is near, unless she fights already. */
const LEVEL = 40;
const State = { quiet: 1, runs: 2 } as const;

class GodsWar extends Round {
  override readonly mode = Mode.camp;
  private commander: Person | undefined;
  /** How often each has done what brings points. */
  private readonly deeds = new Map<string, number[]>();

  private get begins(): number {
    return this.since + COUNTDOWN;
  }
  /** Each is asked as it begins, or as she arrives. */
  override came(person: Person): void {
    if (this.entry(person)) super.came(person);
    else this.scene.after(0, () => this.greet(person));
  }
  override greet(person: Person): void {
    if (this.entry(person)) super.greet(person);
    else if (person.scene === this.scene && this.runs) {
      this.tellCamps();
      person.player.send(Shenmo, 194010, Long.from(this.until));
    }
  }
  take(person: Person): void {
    if (this.runs) super.came(person);
    else person.player.refuse('神魔大战已经结束');
  }
  protected override shields(one: Fighter): boolean {
    return !!one.master && this.scene.game.now < this.begins;
  }
  protected override welcome(player: Player): void {
    this.tellCamps();
    this.tellState();
    this.tellOwn(player);
  }
  protected override second(): void {
    const { scene } = this;
    if (scene.game.now < this.begins || !this.teams.length) return;
    if (this.commander?.scene !== scene || !this.commander.colours) this.appoint();
    if (this.commander) this.tell(Shenmo, 194009, { ...this.commander.spot });
  }
  /** The strongest demon commands. */
  private appoint(): void {
    const demons = [...(this.teams.find(({ number }) => number === DEMONS)?.people ?? [])];
    this.commander = demons.sort((a, b) => b.attack[1] - a.attack[1])[0];
    this.tellState();
    this.tellCamps();
  }
  protected override fell(victim: Person, by: Person): void {
    this.count(by, victim === this.commander ? COMMANDER : PLAYER);
  }
  override felled(_beast: Monster, by: Person): void {
    if (this.scene.game.now >= this.begins) this.count(by, BEAST);
  }
  private count(by: Person, deed: number): void {
    const id = by.id.toString();
    const done = this.deeds.get(id) ?? POINTS.map(() => 0);
    done[deed] = (done[deed] ?? 0) + 1;
    this.deeds.set(id, done);
    this.score(by, POINTS[deed] ?? 0);
  }
  protected override scored(): void {
    for (const player of this.players) this.tellOwn(player);
  }

  private tellOwn(player: Player): void {
    const entry = this.entry(player.game.world.person(player));
    if (!entry) return;
    const deeds = this.deeds.get(player.role.id.toString()) ?? POINTS.map(() => 0);
    player.send(Shenmo, 194004, { rank: 1 + this.standings.indexOf(entry), score: entry.points, deeds });
  }
  private tellState(): void {
    const { commander, until } = this;
    const overTime = Long.from(until);
    this.tell(Shenmo, 194001, { state: State.runs, bossId: commander?.id, bossName: commander?.name, overTime });
  }
  private tellCamps(): void {
    const camp = (number: number) => [...(this.teams.find((team) => team.number === number)?.people ?? [])].map(({ id }) => id);
    const noGroup = [...this.scene.people].flatMap((person) => (this.entry(person) ? [] : [person.id]));
    this.tell(Shenmo, 194005, { groupDemon: camp(DEMONS), groupGod: camp(GODS), noGroup });
  }
  tellRanks(player: Player): void {
    player.send(
      Shenmo,
      194003,
      this.standings.map(({ person, points, felled }, i) => ({ rank: i + 1, name: person.name, score: points, killCount: felled })),
    );
  }
  protected override end(player: Player, { place }: Outcome): void {
    this.tellRanks(player);
    if (this.entry(player.game.world.person(player))?.points) prize(player, placePrize(guozhanRwd[PRIZES], place), '神魔大战奖励');
    player.send(Shenmo, 194007, undefined);
  }
  protected override over(): void {
    this.tell(Shenmo, 194005, { noGroup: [...this.scene.people].map(({ id }) => id) });
    this.tell(Shenmo, 194001, { state: State.quiet });
  }
}
battle(GODS_WAR, {
  Round: GodsWar,
  entrances: [
    { x: 32, y: 17 },
    { x: 32, y: 54 },
  ],
  enter(player) {
    needsFeet(player);
    player.game.world.travel(player, { mapId: war.id, ...war.born });
  },
});

export function join(player: Player): void {
  const person = player.game.world.person(player);
  const { round } = person.scene;
  if (round instanceof GodsWar) round.take(person);
  else player.refuse('神魔大战已经结束');
}
export function askRanks(player: Player): void {
  const { round } = player.game.world.person(player).scene;
  if (round instanceof GodsWar) round.tellRanks(player);
}
function begin(game: Game): void {
  const since = hourOf(game, EVERY, SECONDS);
  const scene = game.world.sceneOf(war.id);
  if (since !== undefined && scene.people.size) hold(scene, GODS_WAR, since);
}
arrivals.push(({ scene }) => {
  if (scene.map.id === war.id) begin(scene.game);
});
export const keepGodsWars = onceAGame((game) => {
  regularly(game, EVERY * MINUTE, 0, () => begin(game));
  regularly(game, EVERY * MINUTE, (EVERY - NOTICE) * MINUTE, () => {
    for (const player of game.players.values()) if (player.role.level >= LEVEL) player.send(Play, 73026, undefined);
  });
});
