import type { Player } from '../game/Player.ts';
import { Bag } from './Bag.ts';

/** Pays a cost; nothing else changes in the bag. */
export function spend(player: Player, cost: string | undefined): void {
  const bag = new Bag(player);
  bag.spend(cost);
  bag.tell();
}
/** The next step of a line; without a price there is none. */
export const payStep = (player: Player, cost: string | undefined, full = '已满级'): void => spend(player, cost ?? player.refuse(full));
