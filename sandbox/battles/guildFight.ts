// The guilds fight for the 鸿蒙灵气: whoever carries it earns points and grows, and drops it when struck down.

import { Long } from '../../src/net/Long.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { Wnfc } from '../../src/net/modules/wnfc.ts';
import { Won } from '../activities/allDay.ts';
import type { Player } from '../game/Player.ts';
import { boxed, prize } from '../mail/prizes.ts';
import type { Spot } from '../maps/types.ts';
import { sampleTables } from '../tables.ts';
import { Buffs } from '../world/buffs.ts';
import { distance, type Fighter } from '../world/Fighter.ts';
import type { Person } from '../world/Person.ts';
import { battle } from './frame.ts';
import { GuildRound, needsGuild, ROUND_ARENA } from './GuildRound.ts';
import { GuildBattle } from './plays.ts';
import type { Outcome } from './Round.ts';
import { stagesOf } from './stages.ts';

const MIDDLE = { x: 15, y: 15 };
/** Its event on the ground. */
const LIES = 2;
/** Seconds that one has to stand there, and cells round it. */
const [STAYS, NEAR] = [3, 1];
/** Points for a second of carrying. */
const CARRIED = 5;
/** Every so many seconds its bearer gains so many per cent, so many times. */
const GROWTH = { seconds: 30, share: 30, most: 3 };
const [WON, LOST] = [boxed(Won.guildFight), '1#20000&3041#3'];

const stages = stagesOf(
  'guildFight',
  Object.values(sampleTables().gangFightingWNFCReward).flatMap((row) => row ?? []),
);
const stagesFor = (player: Player) => {
  const alreadyStage = stages.claimed(player);
  return { stage: Math.min(alreadyStage + 1, stages.all.length), alreadyStage };
};

class GuildFight extends GuildRound {
  override readonly worth = 50;
  protected override readonly stages = stages;
  private readonly id: Long = this.scene.game.nextId();
  /** Where it lies, or was carried last. */
  private spot: Spot = MIDDLE;
  private bearer: Person | undefined;
  private seconds = 0;
  /** Seconds that those near it have stood there. */
  private stands = new Map<Person, number>();

  protected override welcome(player: Player): void {
    player.send(Wnfc, 226002, { score: this.pointsOf(player), ...stagesFor(player) });
    player.send(Wnfc, 226003, this.bearer?.id ?? Long.Zero);
    player.send(Wnfc, 226007, this.growth(this.scene.game.world.person(player)));
    player.send(Wnfc, 226008, this.place);
    player.send(Wnfc, 226001, this.guildRanks);
    if (!this.bearer) player.send(MapModule, 67002, this.lying);
  }
  protected override second(): void {
    if (this.bearer) this.carry(this.bearer);
    else this.gather();
    // Also for those who open the map just now.
    this.tell(Wnfc, 226008, this.place);
    super.second();
  }
  protected override tellScores(): void {
    this.tell(Wnfc, 226001, this.guildRanks);
    for (const player of this.players) player.send(Wnfc, 226004, this.pointsOf(player));
  }
  /** One of each guild hunts its bearer, who makes for the own entrance; two go for it when it lies there. */
  override aim(person: Person): Fighter | Spot | undefined {
    const { bearer, spot } = this;
    const { people, entrance } = this.entry(person)?.team ?? {};
    if (!people) return undefined;
    if (bearer === person) return entrance;
    const hunters = [...people].slice(0, bearer ? 1 : 2);
    return hunters.includes(person) && !(bearer && people.has(bearer)) ? (bearer ?? spot) : undefined;
  }

  private growth(person: Person | undefined): number {
    return person && person === this.bearer ? Math.min(GROWTH.most, Math.floor(this.seconds / GROWTH.seconds)) : 0;
  }
  private get place() {
    return { name: this.bearer?.name ?? '', ...this.spot };
  }
  private get lying() {
    return { addEvents: [{ eventId: LIES, lid: this.id, ...this.spot }] };
  }
  private carry(bearer: Person): void {
    if (bearer.dead || !this.scene.people.has(bearer)) {
      this.drop(bearer);
      return;
    }
    this.spot = { ...bearer.spot };
    const before = this.growth(bearer);
    this.seconds++;
    const grown = this.growth(bearer);
    if (grown > before) {
      const more = 100 + grown * GROWTH.share;
      bearer.put({ ...Buffs.primalSpirit, deals: more, lets: Math.round(10_000 / more) }, bearer);
      bearer.player.send(Wnfc, 226007, grown);
    }
    this.score(bearer, CARRIED);
  }
  private gather(): void {
    const near = [...this.scene.people].filter((one) => !one.dead && distance(one.spot, this.spot) <= NEAR);
    this.stands = new Map(near.map((one) => [one, (this.stands.get(one) ?? 0) + 1]));
    for (const [one, seconds] of this.stands) {
      if (seconds === 1) one.player.notice(`站稳${STAYS}秒即可夺得鸿蒙灵气`);
      if (seconds <= STAYS) continue;
      this.stands.clear();
      this.seconds = 0;
      this.bearer = one;
      this.tell(MapModule, 67003, this.id);
      this.tell(Wnfc, 226003, one.id);
      return;
    }
  }
  private drop(bearer: Person): void {
    for (const { id, bid } of [...bearer.buffs.values()]) if (id === Buffs.primalSpirit.id) bearer.drop(bid);
    this.bearer = undefined;
    bearer.player.send(Wnfc, 226007, 0);
    this.tell(MapModule, 67002, this.lying);
    this.tell(Wnfc, 226003, Long.Zero);
  }
  override finish(): void {
    this.proclaim(this.teamStandings[0]?.guild);
    super.finish();
  }
  protected override end(player: Player, outcome: Outcome): void {
    const won = [...stages.rest(player, this.pointsOf(player)), outcome.won ? WON : LOST];
    player.send(Wnfc, 226006, stagesFor(player));
    this.tellResult(player, outcome, prize(player, won.join('&'), '鸿蒙灵气奖励'));
  }
  claim(player: Player): void {
    prize(player, stages.claim(player, this.pointsOf(player)), '鸿蒙灵气积分奖励');
    player.send(Wnfc, 226006, stagesFor(player));
  }
}
battle(GuildBattle.prize, {
  Round: GuildFight,
  admits: needsGuild,
  entrances: ROUND_ARENA,
});

export function claimStage(player: Player): void {
  const { round } = player.game.world.person(player).scene;
  if (round instanceof GuildFight) round.claim(player);
  else player.refuse('只能在战场中领取');
}
