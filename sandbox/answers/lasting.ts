// Things that keep for a while only: when their time is over they are gone, and a letter tells their owner.
import { ItemCol } from '../../src/tables/items.ts';
import { Bag, bagChanged, bagState, rowOf } from '../bag/Bag.ts';
import { entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { whileHere } from '../game/presence.ts';
import { post } from '../mail/letters.ts';

const keeps = (player: Player): boolean => bagState(player).items.some(({ time }) => time);
function expire(player: Player): boolean {
  const over = bagState(player).items.filter(({ time }) => time && time * 1000 <= player.game.now);
  if (over.length) {
    const bag = new Bag(player);
    for (const { lid } of over) bag.remove(bag.find(lid));
    bag.tell();
    for (const { itemId } of over) {
      const name = rowOf(itemId)[ItemCol.name];
      post(player, { title: `${name}已到期`, text: `您的${name}没有在到期之前打开，里面的东西已经散了。` });
    }
  }
  return keeps(player);
}
const watch = (player: Player): void => {
  if (keeps(player)) whileHere(player, 1000, expire);
};
bagChanged.push(watch);
export const lastingEntering = entering('features', watch);
