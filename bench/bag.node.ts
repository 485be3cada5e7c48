import { sampleTables } from '../sandbox/tables.ts';
import { Long } from '../src/net/Long.ts';
import { replyFrame } from '../src/net/module.ts';
import { Bag } from '../src/net/modules/bag.ts';
import { User } from '../src/net/modules/user.ts';
import { ItemCol, ItemKind } from '../src/tables/items.ts';
import { setGlobalConfigValue } from '../src/utils/common/tunables.ts';
import { type Bench, cost, typical } from './bench.ts';

// The renderer asks for names of a page as soon as it is loaded.
await import('../test/node.ts');
const { Data } = await import('../test/data.ts');

const ITEMS = 500;
/** The first ones warm up. */
const BAGS = 40;
const TICKS = 40;
/** So often the yardstick looks up every item: about once for each red dot. */
const LOOKS = 100;
const LIMIT = 1.2;

export const bench: Bench = {
  name: `a bag of ${ITEMS} items stored and announced, all red dots checked: the longest logic tick, against plainly looking up all items ${LOOKS} times`,
  run() {
    const tables = sampleTables();
    const data = new Data(tables);
    setGlobalConfigValue();
    data.receive(User, 1009);
    const kinds: number[] = [ItemKind.equipment, ItemKind.item];
    const ids = Object.values(tables.item).flatMap((row) => (row && kinds.includes(row[ItemCol.kind]) ? [row[ItemCol.id]] : []));
    const bags = Array.from({ length: BAGS }, (_, bag) => {
      const itemList = Array.from({ length: ITEMS }, (_, i) => ({
        lid: Long.from(i + 1),
        itemId: ids[(i + bag) % ids.length] ?? 0,
        count: 1,
        gridIndex: i,
      }));
      const frame = replyFrame(Bag, 10002, { maxGridCount: ITEMS, itemList });
      const look = () => itemList.filter(({ itemId }) => tables.item[itemId]?.[ItemCol.slot] === bag).length;
      const tick = (_: unknown, i: number) =>
        cost(() => {
          if (!i) data.read(frame);
          data.clock.step(100);
        });
      return { ticks: Array.from({ length: TICKS }, tick), plain: cost(() => Array.from({ length: LOOKS }, look)) };
    });
    const settled = bags.slice(BAGS / 2);
    const plain = typical(settled.map((bag) => bag.plain));
    const first = Math.max(...(bags[0]?.ticks ?? []));
    return {
      // Each tick has its own work, the same with every bag.
      value: Math.max(...Array.from({ length: TICKS }, (_, i) => typical(settled.map(({ ticks }) => ticks[i] as number)))),
      unit: 'ms',
      limit: Number((plain * LIMIT).toFixed(2)),
      beside: `plainly ${plain.toFixed(2)} ms; the first bag ${first.toFixed(1)} ms`,
    };
  },
};
