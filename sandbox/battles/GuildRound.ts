// A battle in which four guilds fight each other; their points are told once a second at most.
import { Announcement, announce } from '../chat/announce.ts';
import type { Player } from '../game/Player.ts';
import { type Guild, guildOf, guildsOf, leaderOf } from '../guilds/guilds.ts';
import { prize } from '../mail/prizes.ts';
import { Mode } from '../world/friends.ts';
import type { Person } from '../world/Person.ts';
import { Round } from './Round.ts';
import type { Stages } from './stages.ts';

/** Where four guilds come into a round arena, each from its side. */
export const ROUND_ARENA = [
  { x: 15, y: 7 },
  { x: 22, y: 14 },
  { x: 15, y: 21 },
  { x: 8, y: 14 },
];
export const needsGuild = (player: Player): void => {
  if (!guildOf(player)) player.refuse('您还没有加入行会');
};

export abstract class GuildRound extends Round {
  override readonly mode = Mode.guild;
  override readonly sides = 4;
  /** What points bring, where they do. */
  protected readonly stages?: Stages;
  private news = false;

  /** Points have changed since the last time. */
  protected abstract tellScores(): void;
  protected override scored(): void {
    this.news = true;
  }
  protected override second(): void {
    if (this.news) this.tellScores();
    this.news = false;
  }
  /** Whoever doesn't stay to the end has what her points have brought until then. */
  override left(person: Person): void {
    const { player } = person;
    const due = this.runs && person.colours && this.stages?.rest(player, this.pointsOf(player)).join('&');
    super.left(person);
    if (due) prize(player, due, '积分奖励');
  }
  /** Best first. */
  protected get guildRanks() {
    return this.teamStandings.flatMap(({ guild, points }, i) =>
      guild ? [{ rank: i + 1, unionId: guild.id, unionName: guild.name, score: points }] : [],
    );
  }
  /** Everybody reads which guild has won. */
  protected proclaim(won: Pick<Guild, 'id'> | undefined): void {
    const { game } = this.scene;
    const guild = won && guildsOf(game).find(({ id }) => id.equals(won.id));
    const leader = guild && leaderOf(game, guild);
    if (leader) announce(game, Announcement.guildWon, guild.name, leader.role.name);
  }
  protected pointsOf(player: Player): number {
    return this.entry(player.game.world.person(player))?.points ?? 0;
  }
}
