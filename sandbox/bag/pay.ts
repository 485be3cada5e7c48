import type { Player } from '../game/Player.ts';
import { Bag } from './Bag.ts';

/** Pays for the next step of a line; without a price there is none. */
export function payStep(player: Player, cost: string | undefined, full = '已满级'): void {
  const bag = new Bag(player);
  bag.spend(cost ?? player.refuse(full));
  bag.tell();
}
