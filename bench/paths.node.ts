import { Astar } from '../src/world/path/Astar.ts';
import { WalkGrid } from '../src/world/path/WalkGrid.ts';
import { type Bench, cost, typical } from './bench.ts';

const SIZE = 400;
const PATHS = 1000;
/** The slowest paths took 0.9 to 1.4 times as long as the yardstick, however crowded the machine was. */
const LIMIT = 1.8;
const TURNS = 12;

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

const numbers = () => new Int32Array(SIZE * SIZE);
const [reached, steps, parent, waiting] = [numbers(), numbers(), numbers(), numbers()] as const;
const SIDES = [1, -1, SIZE, -SIZE];
let run = 0;
/** The yardstick: to every cell of an open land, with its way there, as plainly as can be. */
function spread(): void {
  run++;
  waiting[0] = (SIZE * SIZE + SIZE) / 2;
  reached[waiting[0]] = run;
  for (let at = 0, end = 1; at < end; at++) {
    const cell = waiting[at] as number;
    for (const side of SIDES) {
      const to = cell + side;
      if (to < 0 || to >= reached.length || reached[to] === run) continue;
      reached[to] = run;
      steps[to] = (steps[cell] as number) + 1;
      parent[to] = cell;
      waiting[end++] = to;
    }
  }
}

export const bench: Bench = {
  name: `a path across ${SIZE} × ${SIZE} cells, 99 of 100 on the slowest of five lands, against plainly reaching all cells`,
  run() {
    const lands = Object.entries(LANDS).map(([name, free]) => {
      const cells = Uint8Array.from({ length: SIZE * SIZE }, (_, i) => (free(i % SIZE, Math.floor(i / SIZE)) ? 1 : 0));
      const astar = new Astar(new WalkGrid(SIZE, SIZE, cells));
      const cell = () => Math.floor(roll() * SIZE);
      const paths = Array.from({ length: PATHS }, () => {
        const [fromX, fromY, toX, toY] = [cell(), cell(), cell(), cell()];
        const find = () => astar.find(fromX, fromY, toX, toY);
        return { find, ms: cost(find) };
      }).sort((a, b) => a.ms - b.ms);
      // The slowest twentieth once more: the first time tells little of a single path. In turns, so that both meet the same machine.
      const turns = paths.slice(-PATHS / 20).map(({ find }) => Array.from({ length: TURNS }, () => [cost(find), cost(spread)] as const));
      const slow = turns.map((times) => typical(times.map(([ms]) => ms))).sort((a, b) => b - a);
      return { name, ms: slow[PATHS / 100] as number, plain: typical(turns.flat().map(([, ms]) => ms)) };
    });
    const slowest = lands.reduce((one, other) => (other.ms > one.ms ? other : one));
    return {
      value: slowest.ms,
      unit: 'ms',
      limit: Number((slowest.plain * LIMIT).toFixed(2)),
      beside: `all cells ${slowest.plain.toFixed(2)} ms; ${lands.map(({ name, ms }) => `${name} ${ms.toFixed(2)}`).join(', ')}`,
    };
  },
};
