import { Astar } from '../src/world/path/Astar.ts';
import { WalkGrid } from '../src/world/path/WalkGrid.ts';
import type { Bench } from './bench.ts';

const SIZE = 400;
const PATHS = 1000;

let seed = 7;
const roll = () => {
  seed = (seed * 16807) % 2147483647;
  return seed / 2147483647;
};
const LANDS: Record<string, (x: number, y: number) => boolean> = {
  open: () => true,
  'a third closed': () => roll() > 0.3,
  town: (x, y) => !(x % 12 > 3 && x % 12 < 10 && y % 12 > 3 && y % 12 < 10),
  'one long way': (x, y) => y % 8 !== 7 || x === (y & 8 ? 0 : SIZE - 1),
  'dead end': (x, y) => !((x === 380 && y > 19 && y < 381) || ((y === 20 || y === 380) && x > 20 && x < 381)),
};

export const bench: Bench = {
  name: `a path across ${SIZE} × ${SIZE} cells, 99 of 100 on the slowest of five lands`,
  run() {
    const slow = Object.entries(LANDS).map(([name, free]) => {
      const cells = Uint8Array.from({ length: SIZE * SIZE }, (_, i) => (free(i % SIZE, Math.floor(i / SIZE)) ? 1 : 0));
      const paths = new Astar(new WalkGrid(SIZE, SIZE, cells));
      const cell = () => Math.floor(roll() * SIZE);
      const times = Array.from({ length: PATHS }, () => {
        const [fromX, fromY, toX, toY] = [cell(), cell(), cell(), cell()];
        const start = performance.now();
        paths.find(fromX, fromY, toX, toY);
        return performance.now() - start;
      }).sort((a, b) => a - b);
      return { name, ms: times[Math.floor(PATHS * 0.99)] as number };
    });
    return {
      value: Math.max(...slow.map(({ ms }) => ms)),
      unit: 'ms',
      limit: 5,
      beside: slow.map(({ name, ms }) => `${name} ${ms.toFixed(2)}`).join(', '),
    };
  },
};
