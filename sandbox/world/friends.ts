// Who is spared by whom: the attack mode of the one that strikes decides.
import { isFriend } from '../friends/friends.ts';
import { areMates } from '../teams/teams.ts';
import type { Person } from './Person.ts';

export const Mode = { peace: 0, team: 1, guild: 2, everybody: 4, alliance: 7, camp: 10 } as const;

const isBrother = ({ guild: own }: Person, { guild }: Person): boolean => !!own && !!guild && own.id.equals(guild.id);
const isAlly = (a: Person, b: Person): boolean =>
  isBrother(a, b) || !!a.guild?.allies?.some(({ id, time }) => time > a.scene.game.now && !!b.guild?.id.equals(id));
const SPARED: Record<number, ((a: Person, b: Person) => boolean) | undefined> = {
  [Mode.peace]: () => true,
  [Mode.team]: (a, b) => areMates(a.player, b.player),
  [Mode.guild]: isBrother,
  [Mode.alliance]: isAlly,
  [Mode.camp]: (a, b) => a.camp > 0 && a.camp === b.camp,
};
/** In the mode against everybody these are struck only when they are meant. */
export const isDear = (one: Person, other: Person): boolean =>
  areMates(one.player, other.player) || isBrother(one, other) || isFriend(one.player, other.player);
export const spares = (one: Person, other: Person): boolean => !!SPARED[one.mode]?.(one, other);
