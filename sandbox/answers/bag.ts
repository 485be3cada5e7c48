// Bag and use of items.
import { Bag } from '../../src/net/modules/bag.ts';
import { answers } from '../game/answers.ts';

export const bagAnswers = answers(Bag, {
  send4(player, _count, _itemId, lid) {
    player.send(Bag, 10003, { action: 1, removedIdList: [lid] });
  },
});
