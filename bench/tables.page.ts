import { resources } from '../src/engine/resources.ts';
import type { Bench } from './bench.ts';
import { openGame } from './game.ts';

/** Sizes of the six files in megabytes; that of the items is by far the largest. */
const FILES = [2, 10, 3, 2, 2, 1];
const ROWS_A_MB = 6000;

/** As rows of items look: numbers, packed lists, a description. */
const row = (id: number) => ({
  0: id,
  1: 2,
  2: `青钢剑${id}`,
  9: id % 9,
  17: `${9000 + (id % 90)}/${9100 + (id % 90)}`,
  24: id % 150,
  40: `4#${id}|5#${id * 2}|36#15`,
  42: '百炼青钢，劈得开野狼的头骨，也劈得开山路上的"荆棘"。',
});
const file = (n: number, size: number) => {
  const rows = Object.fromEntries(Array.from({ length: size * ROWS_A_MB }, (_, id) => [id, row(id)]));
  return new TextEncoder().encode(JSON.stringify({ [`bench${n}`]: rows }));
};

export const bench: Bench = {
  name: '20 MB of tables: the longest hold of the picture while they are read',
  async run() {
    const { game } = await openGame();
    const files = FILES.map((size, n) => file(n, size));
    const { bytes } = resources.source;
    resources.source.bytes = (address, ...more) => files[Number(/(\d)config/.exec(address)?.[1] ?? -1)] ?? bytes(address, ...more);
    const total = files.reduce((sum, { length }) => sum + length, 0) / 1e6;
    if (total < 20) throw new Error(`only ${total} MB`);

    let longest = 0;
    let going = true;
    const start = performance.now();
    let last = start;
    const frame = () => {
      const now = performance.now();
      longest = Math.max(longest, now - last);
      game.clock.step(now - last);
      last = now;
      if (going) requestAnimationFrame(frame);
    };
    requestAnimationFrame(frame);
    await game.cm.initConfigItems();
    longest = Math.max(longest, performance.now() - last);
    going = false;
    const landed = Object.keys((game.cm as unknown as Record<string, object>).bench1 ?? {}).length;
    if (landed !== 10 * ROWS_A_MB) throw new Error(`${landed} items have landed`);
    return {
      value: longest,
      unit: 'ms',
      limit: 100,
      beside: `${total.toFixed(1)} MB in ${((performance.now() - start) / 1000).toFixed(2)} s`,
    };
  },
};
