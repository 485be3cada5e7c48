// Everybody whom one can look up: who is on a map, who has played before, and the famous, who never come online.
import { assign } from '../../src/engine/assign.ts';
import { Long } from '../../src/net/Long.ts';
import type { Game } from '../game/Game.ts';
import { Player } from '../game/Player.ts';
import type { Role } from '../game/save.ts';
import { membership } from './members.ts';

const HOUR = 3_600_000;
/** Their ids stay the same from run to run. */
const FIRST_FAMOUS = 101;
export const NOBODY = { send: () => {}, close: () => {} };
const FAMOUS = [
  ['剑吹雪', 1, 1, 96],
  ['沈醉花荫', 2, 2, 95],
  ['青衫客', 3, 1, 94],
  ['铁马冰河', 1, 1, 92],
  ['月落乌啼', 2, 1, 91],
  ['一蓑烟雨', 3, 2, 90],
  ['长风万里', 1, 2, 89],
  ['小楼听雨', 2, 2, 88],
  ['孤舟钓叟', 3, 1, 87],
  ['西出阳关', 1, 1, 86],
  ['灯火阑珊', 2, 2, 84],
  ['不醉不归', 3, 1, 83],
  ['踏歌行', 1, 2, 82],
  ['雪满天山', 2, 1, 81],
] as const;

const famous = new WeakMap<Game, Player[]>();
export function famousOf(game: Game): Player[] {
  const known = famous.get(game);
  if (known) return known;
  const roles = FAMOUS.map(([name, career, sex, level], at): Role => {
    return {
      id: Long.from(FIRST_FAMOUS + at),
      name,
      career,
      sex,
      level,
      created: game.now,
      left: game.now - (at % 11) ** 3 * HOUR,
      parts: {},
    };
  });
  const players = roles.map((role) => new Player(game, role, NOBODY));
  // Members of all levels, and some who are none.
  for (const [at, player] of players.entries())
    assign(membership(player), { level: (at * 3) % 8, yearPay: Number(at % 4 === 1), tier: at % 5 });
  famous.set(game, players);
  return players;
}

/** They decide by themselves, as nobody plays them. */
export const isFamous = (id: Long): boolean => {
  const at = id.toNumber() - FIRST_FAMOUS;
  return at >= 0 && at < FAMOUS.length;
};
export const famousNamed = (game: Game, name: string): Player | undefined => famousOf(game).find(({ role }) => role.name === name);

const once = (all: readonly Player[]): Player[] => [
  ...new Map(all.toReversed().map((player) => [player.role.id.toString(), player])).values(),
];
/** Who has a place in rankings and offices: all but strollers, who come and go. */
export function ranked(game: Game): Player[] {
  const saved = game.saved.accounts.flatMap(({ roles }) => roles.map((role) => new Player(game, role, NOBODY)));
  return once([...game.players.values(), ...saved, ...famousOf(game)]);
}
export const everybody = (game: Game): Player[] => once([...ranked(game), ...game.world.everybody]);
/** The roles of the same account, this one among them. */
export const rolesBeside = ({ game, role }: Player): readonly Role[] =>
  game.saved.accounts.find(({ roles }) => roles.includes(role))?.roles ?? [role];
const played = new WeakMap<Role, boolean>();
/** Somebody plays this role now and then. */
export function isPlayed({ game, role }: Player): boolean {
  const is = played.get(role) ?? game.saved.accounts.some(({ roles }) => roles.includes(role));
  played.set(role, is);
  return is;
}
