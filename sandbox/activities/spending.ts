// What a role has paid in 灵符, by week.
import { spent } from '../bag/Bag.ts';
import { part } from '../game/answers.ts';
import { weekOf } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { countsForHall } from './weeks.ts';

/** What came too late for its week. */
const LATE = 0;
const spending = part('spending', ({ role, game }): Record<number, number> => {
  const week = weekOf(game.now);
  return role.level < 80 ? {} : { [week - 1]: 940, [week]: 1860 };
});
spent.push((player, amount) => {
  const { now } = player.game;
  const own = spending(player);
  const week = countsForHall(now) ? weekOf(now) : LATE;
  own[week] = (own[week] ?? 0) + amount;
});
export const spentIn = (player: Player, week: number): number => spending(player)[week] ?? 0;
export const spentEver = (player: Player): number => Object.values(spending(player)).reduce((sum, one) => sum + one, 0);
