// The warehouse: what is stored keeps everything that was built into it.
import { Bag as BagModule } from '../../src/net/modules/bag.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { Bag, type Item, rowOf, split } from '../bag/Bag.ts';
import { answers, part } from '../game/answers.ts';
import { equipmentId } from '../tables/tiers.ts';

const CELLS = 80;
const FAR = 80;
/** Nobody needs to be told of it. */
const BACK = 27;

type Store = { items: Item[] };
const FIRST: [itemId: number, count: number][] = [
  [3041, 120],
  [3043, 200],
  [3044, 6],
  [3007, 15],
  [3022, 30],
  [3032, 2],
  ...[2, 3, 7].map((slot): [number, number] => [equipmentId(0, 1, slot), 1]),
];
const warehouse = part('warehouse', ({ role, game }): Store => {
  const first = role.level < FAR ? [] : FIRST;
  return { items: first.map(([itemId, count], gridIndex) => ({ lid: game.nextId(), itemId, count, gridIndex })) };
});

export const warehouseAnswers = answers(BagModule, {
  askWarehouse: (player) => player.send(BagModule, 10022, { maxGridCount: CELLS, itemList: warehouse(player).items }),
  store(player, lid, place, count) {
    const store = warehouse(player);
    const one = store.items.find((item) => item.lid.equals(lid));
    if (!one || count < 1 || count > one.count) return player.refuse('物品数量不足');
    const bag = new Bag(player);
    bag.putBack(split(player, one, count), place);
    bag.tell(BACK);
    one.count -= count;
    store.items = store.items.filter((item) => item.count > 0);
    player.send(BagModule, 10023, { itemList: one.count ? [one] : [], removedIdList: one.count ? [] : [lid] });
  },
  takeOut(player, lid, place, count) {
    const { items } = warehouse(player);
    const bag = new Bag(player);
    const from = bag.find(lid, count);
    const most = rowOf(from.itemId)[ItemCol.stack] ?? 1;
    const stack = items.find((item) => item.itemId === from.itemId && item.bind === from.bind && item.count + count <= most);
    const taken = new Set(items.map(({ gridIndex }) => gridIndex));
    const free = [place, ...Array(CELLS).keys()].find((cell) => cell >= 0 && cell < CELLS && !taken.has(cell));
    if (!stack && free === undefined) return player.refuse('仓库已满');
    const stored = stack ?? { ...split(player, from, count), gridIndex: free ?? 0 };
    if (stack) stack.count += count;
    else items.push(stored);
    bag.remove(from, count);
    bag.tell(BACK);
    player.send(BagModule, 10023, { itemList: [stored] });
  },
});
