// The race of the island: guilds take its strongholds, and each that they hold brings points.

import { Long } from '../../src/net/Long.ts';
import { Fairyisland } from '../../src/net/modules/fairyisland.ts';
import { Won } from '../activities/allDay.ts';
import type { Player } from '../game/Player.ts';
import { boxed, prize } from '../mail/prizes.ts';
import type { Spot } from '../maps/types.ts';
import { sampleTables } from '../tables.ts';
import { distance } from '../world/Fighter.ts';
import type { Person } from '../world/Person.ts';
import { battle } from './frame.ts';
import { GuildRound, needsGuild } from './GuildRound.ts';
import { GuildBattle } from './plays.ts';
import type { Outcome, Team } from './Round.ts';
import { sites } from './sites.ts';
import { stagesOf } from './stages.ts';

const HELD = 2;
/** Points for whoever takes a stronghold; those that are held bring theirs every so many seconds. */
const [TAKEN, EVERY] = [30, 5];
const [WON, LOST] = [boxed(Won.race), '1#20000&3041#3'];

const stages = stagesOf(
  'islandRace',
  Object.values(sampleTables().xiandaoreward[1] ?? {}).flatMap((row) => (row ? [{ point: row.param, reward: row.reward }] : [])),
);
/** `stands`: who stands there for another guild, and when it will have taken the place. */
type Hold = (typeof sites)[number] & { team?: Team; stands: Map<Person, number> };

const isIn = ({ posX, posY, round }: Hold, { dead, spot }: Person): boolean => !dead && distance(spot, { x: posX, y: posY }) <= round;

class Race extends GuildRound {
  override readonly worth = 10;
  protected override readonly stages = stages;
  private readonly holds = sites.map((site): Hold => ({ ...site, stands: new Map() }));
  private seconds = 0;
  /** What each player knows of the strongholds. */
  private readonly told = new WeakMap<Player, string>();

  protected override welcome(player: Player): void {
    this.told.delete(player);
    this.tellHolds(player);
    this.tellOwn(player);
    player.send(Fairyisland, 197001, { unionInfos: this.ranks });
  }
  protected override second(): void {
    this.seconds++;
    for (const hold of this.holds) {
      this.watch(hold);
      if (hold.team && this.seconds % EVERY === 0) this.reward(hold.team, hold);
    }
    for (const player of this.players) this.tellHolds(player);
    super.second();
  }
  protected override tellScores(): void {
    this.tell(Fairyisland, 197001, { unionInfos: this.ranks });
    for (const player of this.players) this.tellOwn(player);
  }
  /** Everybody has another stronghold in mind, as long as it isn't the guild's. */
  override aim(person: Person): Spot | undefined {
    const team = this.entry(person)?.team;
    if (!team) return undefined;
    const first = team.number + [...team.people].indexOf(person);
    const order = this.holds.map((_, i) => this.holds[(first + i) % this.holds.length]);
    const next = order.find((hold) => hold?.team !== team);
    return next && { x: next.posX, y: next.posY + 1 };
  }

  private watch(hold: Hold): void {
    const { now } = this.scene.game;
    const there = [...this.scene.people].filter((one) => isIn(hold, one) && this.entry(one) && this.entry(one)?.team !== hold.team);
    hold.stands = new Map(there.map((one) => [one, hold.stands.get(one) ?? now + hold.time * 1000]));
    const [taker] = [...hold.stands].find(([, until]) => now >= until) ?? [];
    const team = taker && this.entry(taker)?.team;
    if (!team) return;
    hold.team = team;
    hold.stands.clear();
    this.score(taker, TAKEN);
  }
  /** For the guild, and for each who fights for it: twice as much for those who guard the ring. */
  private reward(team: Team, hold: Hold): void {
    team.points += hold.score;
    for (const person of team.people) {
      const entry = this.entry(person);
      if (entry) entry.points += hold.score * (isIn(hold, person) ? 2 : 1);
    }
    this.scored();
  }
  private get ranks() {
    const held = this.teamStandings.map((team) => this.holds.filter((hold) => hold.team === team).length);
    return this.guildRanks.map((row) => ({ ...row, pointMum: held[row.rank - 1] }));
  }
  private tellHolds(player: Player): void {
    const person = this.scene.game.world.person(player);
    const seen = this.holds.map((hold) => `${hold.team?.number} ${hold.stands.get(person)}`).join();
    if (this.told.get(player) === seen) return;
    this.told.set(player, seen);
    player.send(
      Fairyisland,
      197004,
      this.holds.map(({ id, team, stands }) => ({
        ...{ cfgId: id, state: team ? HELD : 0, unionId: team?.guild?.id, unionName: team?.guild?.name },
        occupyTime: Long.from(stands.get(person) ?? 0),
      })),
    );
  }
  private tellOwn(player: Player): void {
    const hasReward = Array.from({ length: stages.claimed(player) }, (_, i) => i + 1);
    player.send(Fairyisland, 197002, { personScore: this.pointsOf(player), hasReward });
  }
  protected override end(player: Player, { won }: Outcome): void {
    const rewards = [...stages.rest(player, this.pointsOf(player)), won ? WON : LOST];
    this.tellOwn(player);
    player.send(Fairyisland, 197001, { unionInfos: this.ranks, isEnd: true, rewardList: prize(player, rewards.join('&'), '仙岛争夺奖励') });
  }
  claim(player: Player, id: number): void {
    prize(player, stages.claim(player, this.pointsOf(player), id), '仙岛争夺积分奖励');
    this.tellOwn(player);
  }
}
battle(GuildBattle.race, {
  Round: Race,
  admits: needsGuild,
  entrances: [
    { x: 32, y: 12 },
    { x: 50, y: 27 },
    { x: 32, y: 57 },
    { x: 14, y: 37 },
  ],
});

export function claimStep(player: Player, id: number): void {
  const { round } = player.game.world.person(player).scene;
  if (round instanceof Race) round.claim(player, id);
  else player.refuse('只能在仙岛上领取');
}
