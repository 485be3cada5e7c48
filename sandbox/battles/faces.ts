// Whom nobody's roles look like in a battle, and for which guilds they stand.
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { type Guild, guildOf, guildsOf } from '../guilds/guilds.ts';
import { garrison } from '../nationWar/camps.ts';
import { famousOf } from '../roles/everybody.ts';

const shuffled = <T>(all: readonly T[]): T[] =>
  all
    .map((one) => [Math.random(), one] as const)
    .sort(([a], [b]) => a - b)
    .map(([, one]) => one);

/** The famous, those of the guild first, but nobody from a guild of their foes; soldiers when there are not enough of them. */
export function facesFor(game: Game, guild?: Pick<Guild, 'id'>, foes: readonly Player[] = []): Player[] {
  const hostile = foes.flatMap((foe) => guildOf(foe) ?? []);
  const known = shuffled(famousOf(game)).filter((one) => !hostile.includes(guildOf(one) as Guild));
  const members = guild ? known.filter((one) => guildOf(one)?.id.equals(guild.id)) : [];
  return [...new Set([...members, ...known, ...shuffled(garrison(game))])];
}
/** One that has no team yet: rather an enemy of who fights there, an ally only when there is nobody else. */
export function freeGuild(game: Game, teams: readonly { guild?: Pick<Guild, 'id'> }[], who?: Player): Guild | undefined {
  const own = who && guildOf(who);
  const isIn = (pacts: Guild['wars'] | undefined, { id }: Guild) => !!pacts?.some((one) => one.time > game.now && one.id.equals(id));
  const rank = (one: Guild) => (one === own || isIn(own?.wars, one) ? 0 : isIn(own?.allies, one) ? 2 : 1);
  const free = guildsOf(game).filter(({ id }) => !teams.some(({ guild }) => guild?.id.equals(id)));
  return free.sort((a, b) => rank(a) - rank(b))[0];
}
