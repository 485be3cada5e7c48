// What fills up in the bag while its owner hunts, and is good for something then.
import { Bag as BagModule } from '../../src/net/modules/bag.ts';
import { ItemCol, type ItemRow } from '../../src/tables/items.ts';
import { pairs } from '../../src/utils/packed.ts';
import { type Bag, bagState } from '../bag/Bag.ts';
import { effects, UseType } from '../bag/effects.ts';
import { fill, fillingOf, isFull } from '../bag/filling.ts';
import type { Player } from '../game/Player.ts';
import { earned, From, gainExp, giftOf } from '../roles/growth.ts';
import { chases } from '../roles/tasks.ts';

chases.push((player) => {
  const one = fill(bagState(player).items, UseType.hunted, 1);
  if (one) player.send(BagModule, 10042, one);
});
earned.push((player, amount) => {
  const one = fill(bagState(player).items, UseType.taught, Math.round(amount));
  if (one) player.send(BagModule, 10051, one);
});

/** One at a time, and only when it is full. */
const onceFull = (use: number, effect: (player: Player, row: ItemRow, bag: Bag, held: number) => void) =>
  effects.set(use, (player, row, count, bag, _parameter, used) => {
    if (count > 1) player.refuse('每次只能使用一个');
    if (!used || !isFull(used)) return player.refuse(`${row[ItemCol.name]}尚未圆满，无法使用`);
    effect(player, row, bag, fillingOf(used).current);
  });
onceFull(UseType.hunted, (_player, row, bag) => {
  for (const [itemId, count] of pairs(row[ItemCol.useParam]?.split(';')[1])) bag.give(itemId, count);
});
onceFull(UseType.taught, (player, _row, _bag, held) => gainExp(player, giftOf(player, held), From.item));
