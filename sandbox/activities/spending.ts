// What a role has paid in 灵符, by week.
import { spent } from '../bag/Bag.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { hallWeek, weekOf } from './weeks.ts';

const spending = part('spending', ({ role }): Record<number, number> => (role.level < 80 ? {} : { [hallWeek - 1]: 940, [hallWeek]: 1860 }));
spent.push((player, amount) => {
  const own = spending(player);
  const week = weekOf(player.game.now);
  own[week] = (own[week] ?? 0) + amount;
});
export const spentIn = (player: Player, week: number): number => spending(player)[week] ?? 0;
export const spentEver = (player: Player): number => Object.values(spending(player)).reduce((sum, one) => sum + one, 0);
