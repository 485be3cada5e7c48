// What is won is never lost: the bag takes what it can hold, the rest comes by letter, and all of it to whoever is away.
import { type Pair, packPairs, pairs } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import type { Player } from '../game/Player.ts';
import { isPlayed } from '../roles/everybody.ts';
import { sampleTables } from '../tables.ts';
import { post, type Text } from './letters.ts';

const { box } = sampleTables();
/** What a box lists, as "id#n&id#n". */
export const boxed = (boxId = 0): string => (box[boxId]?.items ?? '').replaceAll('-', '#').replaceAll(';', '&');

export type Prize = { itemId: number; count: number };
/** The same thing once. */
function summed(items: string | undefined): Pair[] {
  const counts = new Map<number, number>();
  for (const [itemId, count] of pairs(items)) counts.set(itemId, (counts.get(itemId) ?? 0) + count);
  return [...counts];
}
/** What found no place in the bag. */
export const postRest = (player: Player, title: string, rest: Pick<Text, 'items' | 'pieces'>): void =>
  post(player, { title, text: '背包已满，物品随信寄上。', ...rest });
/** She plays, but not now: nobody would see what her bag takes. */
const isAway = (player: Player): boolean => player.isCutOff || (isPlayed(player) && !player.game.has(player));
/** `items`: "id#n&id#n"; `title` heads the letter. */
export function prize(player: Player, items: string | undefined, title: string): Prize[] {
  const won = summed(items);
  if (won.length && isAway(player)) {
    post(player, { title, text: '您不在时赢得的奖励，随信寄上。', items: packPairs(won) });
    return won.map(([itemId, count]) => ({ itemId, count }));
  }
  const bag = new Bag(player);
  const left = won.filter(([itemId, count]) => {
    const fits = bag.hasRoomFor(itemId, count);
    if (fits) bag.give(itemId, count);
    return !fits;
  });
  bag.tell();
  if (left.length) postRest(player, title, { items: packPairs(left) });
  return won.map(([itemId, count]) => ({ itemId, count }));
}
