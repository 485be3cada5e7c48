// With what the gallery opens the bag's windows.
import { Long } from '../../src/net/Long.ts';
import { Bag } from '../../src/net/modules/bag.ts';
import { UIType } from '../../src/ui/uiTypes.ts';
import type { Player } from '../game/Player.ts';

const somebody = { uid: Long.from(7), name: '月落乌啼' };
function trading(player: Player): void {
  const item = (itemId: number, count: number) => ({ lid: player.game.nextId(), itemId, count });
  player.send(Bag, 10030, { uid: player.role.id, itemList: [item(2010401, 1), item(3041, 50)] });
  player.send(Bag, 10030, { uid: somebody.uid, itemList: [item(3008, 5), item(3044, 2), item(2000403, 1)] });
  player.send(Bag, 10019, { ...somebody, level: 78, gold: Long.from(5000), theirGold: Long.Zero, theirLocked: true });
}

export const opened = {
  [UIType.boxPreview]: [{ itemId: 39052, lid: Long.from(9), time: 1_900_000_000 }],
  [UIType.luckyWheel]: [{ id: 39054 }],
  [UIType.itemQuantity]: [1, [3001, Long.Zero, -1, 99]],
  [UIType.giftBag]: [[39051]],
  [UIType.randomBox]: [{ id: 39053 }],
  [UIType.tradeInvitation]: [somebody],
  [UIType.treasureMap]: [{ deliverId: 2, x: 54, y: 82 }],
};
export const asked = { [UIType.trade]: trading };
