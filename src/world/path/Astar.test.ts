// Paths are walkable step by step, near the shortest, and found whenever a plain search finds one.
import { expect, test } from 'vitest';
import { Astar } from './Astar.ts';
import { WalkGrid } from './WalkGrid.ts';

/**
 * Holds `Astar` against hand-drawn grids and against a plain search on random ones. `draw` makes
 * `#` a closed cell and anything else a free one, and takes the width from the first line, so
 * lines must be equally long. `shortest` gives the lowest price for a pair of cells, against which
 * the paths of both searches are measured.
 */
const draw = (...lines: string[]) =>
  new WalkGrid(
    (lines[0] as string).length,
    lines.length,
    Uint8Array.from(lines.join(''), (sign) => (sign === '#' ? 0 : 1)),
  );

/** The price of the best way by the simplest search there is. */
function shortest(grid: WalkGrid, from: number, to: number): number {
  const price = [32, 58, 48, 58, 32, 58, 48, 58];
  const best = new Map([[from, 0]]);
  const open = new Set([from]);
  // The cheapest open cell is taken each time, and as no step has a negative price, its price is
  // final once it comes up.
  while (open.size) {
    const cell = [...open].reduce((a, b) => ((best.get(a) as number) <= (best.get(b) as number) ? a : b));
    if (cell === to) return best.get(cell) as number;
    open.delete(cell);
    grid.step.forEach((step, d) => {
      const cost = (best.get(cell) as number) + (price[d] as number);
      if (grid.ways(cell) & (1 << d) && cost < (best.get(cell + step) ?? 1e9)) {
        best.set(cell + step, cost);
        open.add(cell + step);
      }
    });
  }
  return -1;
}

test('ways round walls, never through a corner', () => {
  const grid = draw('..#..', '..#..', '..#..', '.....');
  expect(new Astar(grid).find(1, 0, 3, 0)).toEqual([
    [1, 1],
    [1, 2],
    [1, 3],
    [2, 3],
    [3, 3],
    [3, 2],
    [3, 1],
    [3, 0],
  ]);
  expect(new Astar(draw('.#', '#.')).find(0, 0, 1, 1)).toEqual([]);
  expect(new Astar(grid).find(0, 0, 2, 0)).toEqual([]);
  expect(new Astar(grid).find(0, 0, 0, 0)).toEqual([]);
  expect(new Astar(grid).find(0, 0, 9, 9)).toEqual([]);
});

test('seated figures block their cell until they leave, and may get up themselves', () => {
  const grid = draw('...');
  const astar = new Astar(grid);
  grid.sit(1, 0, 1);
  expect(astar.find(0, 0, 2, 0)).toEqual([]);
  // The steps from the start come from `ways`, which ignores whether that cell itself is free.
  expect(astar.find(1, 0, 2, 0)).toEqual([[2, 0]]);
  grid.sit(1, 0, 1);
  grid.sit(1, 0, -1);
  expect(astar.find(0, 0, 2, 0)).toEqual([]);
  grid.sit(1, 0, -1);
  expect(astar.find(0, 0, 2, 0)).toHaveLength(2);
});

test.each([0, 0.2, 0.35])('with %f of the cells closed every path holds, in both searches', (closed) => {
  // A fixed seed gives the same grids and pairs on each run.
  let seed = 7;
  const roll = () => {
    seed = (seed * 16807) % 2147483647;
    return seed / 2147483647;
  };
  const size = 36;
  const grid = new WalkGrid(
    size,
    size,
    Uint8Array.from({ length: size * size }, () => (roll() < closed ? 0 : 1)),
  );
  // Patience 1 ends the hurried search after the start cell, so the jumping one has to find the
  // way; 15000 exceeds the 1296 cells, so the hurried one finishes by itself.
  for (const patience of [1, 15_000]) {
    const astar = new Astar(grid, patience);
    for (let i = 0; i < 60; i++) {
      const [fx, fy, tx, ty] = [0, 0, 0, 0].map(() => Math.floor(roll() * size)) as [number, number, number, number];
      if (!grid.isFree(fx, fy)) continue;
      const path = astar.find(fx, fy, tx, ty);
      const best = grid.isFree(tx, ty) ? shortest(grid, grid.at(fx, fy), grid.at(tx, ty)) : -1;
      if (best <= 0) {
        expect(path).toEqual([]);
        continue;
      }
      let cost = 0;
      let at = grid.at(fx, fy);
      for (const [x, y] of path) {
        // Cells that are not neighbours give −1 here, and the shift then meets no bit of `open`.
        const way = grid.step.indexOf(grid.at(x, y) - at);
        expect((grid.open[at] as number) & (1 << way)).toBeTruthy();
        cost += [32, 58, 48, 58, 32, 58, 48, 58][way] as number;
        at = grid.at(x, y);
      }
      expect(at).toBe(grid.at(tx, ty));
      // The search weighs the remaining distance by 1.3, so a path may cost more than the best:
      // 480 allows up to 648.
      expect(cost).toBeLessThanOrEqual(best * 1.35);
    }
  }
});
