// Who belongs to which camp of the nation war.
import { Long } from '../../src/net/Long.ts';
import { part } from '../game/answers.ts';
import type { Game } from '../game/Game.ts';
import { Player } from '../game/Player.ts';
import { isPlayed, NOBODY, ranked } from '../roles/everybody.ts';
import { CAMPS } from './errands.ts';

/** Those who hold no office. */
export const COMMONER = 6;

/** What a role has won for its camp, too. */
export const soldier = part('nationWar', () => ({ attends: false, camp: 0, score: 0 }));

/** Every camp has soldiers of its own, whom nobody plays. */
const FAMILIES = [...'嬴熊田姬赵魏韩'];
const GIVEN = ['子固', '伯言', '长卿', '无忌', '若兰', '青鸾', '朔风', '知秋'];
const FIRST = 401;
const garrisons = new WeakMap<Game, Player[]>();
export function garrison(game: Game): Player[] {
  const known = garrisons.get(game);
  if (known) return known;
  const all = FAMILIES.flatMap((family, camp) =>
    GIVEN.map((given, i) => {
      const id = Long.from(FIRST + camp + CAMPS.length * i);
      const figure = { career: 1 + ((camp + i) % 3), sex: 1 + (i % 2), level: 78 - 5 * i + camp };
      return new Player(game, { id, name: family + given, ...figure, created: game.now, parts: {} }, NOBODY);
    }),
  );
  garrisons.set(game, all);
  return all;
}
/** One of those soldiers. */
export const isGarrison = (id: Long): boolean => {
  const at = id.toNumber() - FIRST;
  return at >= 0 && at < FAMILIES.length * GIVEN.length;
};
/** Whoever isn't played has belonged to a camp ever since. */
export const campOf = (player: Player): number =>
  isPlayed(player) ? soldier(player).camp : 1 + ((player.role.id.toNumber() - FIRST + CAMPS.length * FIRST) % CAMPS.length);
export const scoreOf = (player: Player): number => (isPlayed(player) ? soldier(player).score : 2 * player.role.level);
export const soldiers = (game: Game): Player[] => [...ranked(game), ...garrison(game)];
/** The one with the most merit first. */
export const inCamp = (game: Game, camp: number, all = soldiers(game)): Player[] =>
  all.filter((one) => campOf(one) === camp).sort((a, b) => scoreOf(b) - scoreOf(a));
