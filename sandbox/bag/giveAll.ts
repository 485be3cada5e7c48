// A whole packed reward for a whole packed price: "id#n&id#n" of things and currencies.
import { pairs } from '../../src/utils/packed.ts';
import type { Player } from '../game/Player.ts';
import { Bag } from './Bag.ts';

export function giveAll(player: Player, reward: string | undefined, cost?: string): void {
  const bag = new Bag(player);
  bag.spend(cost);
  for (const [itemId, count] of pairs(reward)) bag.give(itemId, count);
  bag.tell();
}
