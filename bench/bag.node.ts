import { sampleTables } from '../sandbox/tables.ts';
import { Long } from '../src/net/Long.ts';
import { Bag } from '../src/net/modules/bag.ts';
import { User } from '../src/net/modules/user.ts';
import { ItemCol, ItemKind } from '../src/tables/items.ts';
import { setGlobalConfigValue } from '../src/utils/common/tunables.ts';
import type { Bench } from './bench.ts';

// The renderer asks for names of a page as soon as it is loaded.
await import('../test/node.ts');
const { Data } = await import('../test/data.ts');

const ITEMS = 500;
/** The first bags warm up. */
const BAGS = 20;

export const bench: Bench = {
  name: `a bag of ${ITEMS} items stored and announced, all red dots checked: the longest logic tick of the middle bag`,
  run() {
    const tables = sampleTables();
    const data = new Data(tables);
    setGlobalConfigValue();
    data.receive(User, 1009);
    const kinds: number[] = [ItemKind.equipment, ItemKind.item];
    const ids = Object.values(tables.item).flatMap((row) => (row && kinds.includes(row[ItemCol.kind]) ? [row[ItemCol.id]] : []));
    const longest: number[] = [];
    for (let bag = 0; bag < BAGS; bag++) {
      const itemList = Array.from({ length: ITEMS }, (_, i) => ({
        lid: Long.from(i + 1),
        itemId: ids[(i + bag) % ids.length] ?? 0,
        count: 1,
        gridIndex: i,
      }));
      const ticks = Array.from({ length: 40 }, (_, tick) => {
        const start = performance.now();
        if (!tick) data.receive(Bag, 10002, { maxGridCount: ITEMS, itemList });
        data.clock.step(100);
        return performance.now() - start;
      });
      longest.push(Math.max(...ticks));
    }
    const settled = longest.slice(BAGS / 2).sort((a, b) => a - b);
    return {
      value: settled[Math.floor(settled.length / 2)] as number,
      unit: 'ms',
      limit: 4,
      beside: `worst bag ${settled.at(-1)?.toFixed(1)} ms, first bag ${longest[0]?.toFixed(1)} ms`,
    };
  },
};
