// Shops. One that nobody has filled is empty.
import { Store } from '../../src/net/modules/store.ts';
import { answers } from '../game/answers.ts';

export const storeAnswers = answers(Store, {
  send2: (player, storeClassId) => player.send(Store, 16003, { storeClassId, storeInfo: [] }),
});
