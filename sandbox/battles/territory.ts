// Guilds fight for a territory: the one that has hurt its lord most owns it for a day.

import { assign } from '../../src/engine/assign.ts';
import { Long } from '../../src/net/Long.ts';
import { Territory } from '../../src/net/modules/territory.ts';
import { TRIBUTE, Won } from '../activities/allDay.ts';
import { worldPart } from '../game/answers.ts';
import { DAY, today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { type Guild, guildOf, guildsOf } from '../guilds/guilds.ts';
import { post } from '../mail/letters.ts';
import { boxed, prize } from '../mail/prizes.ts';
import { everybody, isPlayed } from '../roles/everybody.ts';
import { LAND_LORD } from '../world/beasts.ts';
import type { Fighter } from '../world/Fighter.ts';
import type { Monster } from '../world/Monster.ts';
import type { Person } from '../world/Person.ts';
import { battle } from './frame.ts';
import { GuildRound, needsGuild, ROUND_ARENA } from './GuildRound.ts';
import { GuildBattle } from './plays.ts';
import type { Outcome } from './Round.ts';

const MIDDLE = { x: 15, y: 15 };
/** Nobody can hurt him for so long when half his life is gone. */
const SHIELDED = 15_000;
/** How many strikes of the player who came first he bears, and which share of that player's life one of his takes. */
const LORD = { strikes: 2400, share: [0.02, 0.04] } as const;
const SHOWN = 10;
const [WON, LOST] = [boxed(Won.territory), '1#20000&3041#3'];

/** Whose land it is, until when. */
const land = worldPart('territory', () => ({ owner: Long.Zero, until: 0 }));

const paid = today('territory', () => ({ tribute: false }));

class TerritoryFight extends GuildRound {
  private lord: Monster | undefined;
  /** When he can be hurt again, on the server's clock; 0 before. */
  private opens = 0;

  protected override begin(first: Person): void {
    const { attack, defence, most } = first;
    const [least, more] = LORD.share.map((share) => Math.round(most.hp * share + defence[1])) as [number, number];
    const figures = { hp: attack[1] * LORD.strikes, attack: [least, more], defence: [0, 0] } as const;
    this.lord = this.scene.call(LAND_LORD, MIDDLE, figures);
  }
  protected override welcome(player: Player): void {
    this.tellLand([player]);
    this.tellRanks([player]);
    player.send(Territory, 157004, Math.max(0, Math.ceil((this.opens - this.scene.game.now) / 1000)));
  }
  protected override tellScores(): void {
    this.tellLand(this.players);
    this.tellRanks(this.players);
  }
  override hurt(beast: Monster, by: Person, hurt: number): void {
    this.score(by, hurt);
    if (this.opens || beast.life.hp > beast.most.hp / 2) return;
    this.opens = this.scene.game.now + SHIELDED;
    this.tell(Territory, 157004, SHIELDED / 1000);
    this.scene.after(SHIELDED, () => this.tell(Territory, 157004, 0));
  }
  override felled(): void {
    this.finish();
  }
  protected override shields(one: Fighter): boolean {
    return one === this.lord && this.scene.game.now < this.opens;
  }
  /** Half of each guild strikes the lord, the others keep the rest away from him. */
  override aim(person: Person): Fighter | undefined {
    const { lord } = this;
    const { people } = this.entry(person)?.team ?? {};
    const strikes = people && [...people].indexOf(person) % 2 === 0;
    return strikes && lord && !lord.dead && !this.shields(lord) ? lord : undefined;
  }
  override finish(): void {
    const [best] = this.teamStandings;
    if (best?.guild && best.points) this.take(best.guild);
    super.finish();
  }
  private take({ id }: Pick<Guild, 'id'>): void {
    const { game } = this.scene;
    assign(land(game), { owner: id, until: game.now + DAY });
    for (const player of everybody(game)) {
      if (!isPlayed(player) || !guildOf(player)?.id.equals(id) || paid(player).tribute) continue;
      paid(player).tribute = true;
      post(player, { title: '领地供奉', text: '贵会占领了玄铁矿原，今日的供奉随信奉上。', items: TRIBUTE.items });
    }
  }

  private tellLand(players: readonly Player[]): void {
    const { game } = this.scene;
    const { owner, until } = land(game);
    const guild = until > game.now ? guildsOf(game).find(({ id }) => id.equals(owner)) : undefined;
    const hp = Long.from(this.lord?.life.hp ?? 0);
    for (const player of players) player.send(Territory, 157008, { monsterId: LAND_LORD, hp, unionName: guild?.name });
  }
  private tellRanks(players: readonly Player[]): void {
    const guilds = this.guildRanks.map(({ score, ...row }) => ({ ...row, totalHurt: Long.from(score) }));
    const best = this.standings
      .filter(({ points }) => points)
      .slice(0, SHOWN)
      .map(({ person, points }, i) => ({ rank: i + 1, rId: person.id, roleName: person.name, totalHurt: Long.from(points) }));
    for (const player of players) {
      player.send(Territory, 157002, guilds);
      player.send(Territory, 157006, best);
    }
  }
  protected override end(player: Player, { won }: Outcome): void {
    this.tellLand([player]);
    player.send(Territory, 157005, { result: Number(won), rewardList: prize(player, won ? WON : LOST, '行会领地奖励') });
  }
}
battle(GuildBattle.territory, {
  Round: TerritoryFight,
  admits: needsGuild,
  entrances: ROUND_ARENA,
});
