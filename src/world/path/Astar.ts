// Finds the way between two cells: hurried at first; where long walls and dead ends make that slow, from jump point to jump point.
import type { Cell } from '../types.ts';
import type { WalkGrid } from './WalkGrid.ts';

/** The price of a step in each direction: its length in pixels. */
const PRICE = [32, 58, 48, 58, 32, 58, 48, 58];
const HURRY = 1.3;
const BUCKETS = 4096;

export class Astar {
  private readonly grid: WalkGrid;
  private readonly cost: Uint32Array;
  /** The direction in which a cell was reached, and the cell from which. */
  private readonly came: Uint8Array;
  private readonly parent: Int32Array;
  /** The search in which a cell was last reached, and last left behind. */
  private readonly reached: Uint32Array;
  private readonly done: Uint32Array;
  private run = 0;
  private goal = 0;
  private goalX = 0;
  private goalY = 0;
  /** Cells that wait, in lists by their estimated total, in a ring; `lowest` may step back. */
  private readonly heads = new Int32Array(BUCKETS);
  private entryCell = new Int32Array(1 << 15);
  private entryNext = new Int32Array(1 << 15);
  private entries = 0;
  private waiting = 0;
  private lowest = 0;

  private readonly patience: number;

  /** `patience`: how many cells the hurried search looks at before it gives up. */
  constructor(grid: WalkGrid, patience = 15_000) {
    this.grid = grid;
    this.patience = patience;
    const size = grid.free.length;
    this.cost = new Uint32Array(size);
    this.came = new Uint8Array(size);
    this.parent = new Int32Array(size);
    this.reached = new Uint32Array(size);
    this.done = new Uint32Array(size);
    this.warmUp();
  }

  /** The cells after the first, up to the goal; empty when there is no way, or none is needed. */
  find(fromX: number, fromY: number, toX: number, toY: number): Cell[] {
    const { grid } = this;
    if (!grid.inside(fromX, fromY) || !grid.isFree(toX, toY)) return [];
    const from = grid.at(fromX, fromY);
    this.goal = grid.at(toX, toY);
    this.goalX = toX + 1;
    this.goalY = toY + 1;
    if (from === this.goal || !grid.connected(from, this.goal)) return [];
    return this.hurried(from) || this.jumping(from) ? this.trace(from) : [];
  }

  /** The very first search is slow and would be felt on the first tap. */
  private warmUp(): void {
    const { area, stride } = this.grid;
    const from = area.indexOf(1);
    const to = area.lastIndexOf(1);
    if (from >= 0) this.find((from % stride) - 1, Math.floor(from / stride) - 1, (to % stride) - 1, Math.floor(to / stride) - 1);
  }

  private hurried(from: number): boolean {
    const { open, step } = this.grid;
    const { cost, came, parent, reached, done, goal } = this;
    const start = this.grid.ways(from); // whoever sits there may get up
    this.begin(from);
    for (let patience = this.patience; patience; patience--) {
      const cell = this.next();
      if (cell === goal) return true;
      if (cell < 0) return false;
      const ways = cell === from ? start : (open[cell] as number);
      for (let d = 0; d < 8; d++) {
        if (!(ways & (1 << d))) continue;
        const to = cell + (step[d] as number);
        const price = (cost[cell] as number) + (PRICE[d] as number);
        if (done[to] === this.run || (reached[to] === this.run && (cost[to] as number) <= price)) continue;
        reached[to] = this.run;
        cost[to] = price;
        came[to] = d;
        parent[to] = cell;
        this.wait(to, price);
      }
    }
    return false;
  }

  private jumping(from: number): boolean {
    const { step } = this.grid;
    const { cost, came, parent, reached, done, goal } = this;
    this.begin(from);
    for (;;) {
      const cell = this.next();
      if (cell === goal) return true;
      if (cell < 0) return false;
      const d = came[cell] as number;
      // Came slanting: on along both axes and slanting. Came straight: on, to both sides, and the slants between.
      const reach = d & 1 ? 1 : 2;
      for (let turn = cell === from ? -3 : -reach; turn <= (cell === from ? 4 : reach); turn++) {
        const way = (d + turn) & 7;
        const to = this.jump(cell, way);
        if (to < 0) continue;
        const one = step[way] as number;
        const price = (cost[cell] as number) + ((to - cell) / one) * (PRICE[way] as number);
        if (done[to] === this.run || (reached[to] === this.run && (cost[to] as number) <= price)) continue;
        reached[to] = this.run;
        cost[to] = price;
        came[to] = way;
        parent[to] = cell;
        this.wait(to, price);
      }
    }
  }
  private jump(cell: number, way: number): number {
    const { free, step } = this.grid;
    const one = step[way] as number;
    if (!(way & 1)) return this.straight(cell + one, one, step[(way + 2) & 7] as number);
    const a = step[way - 1] as number;
    const b = step[(way + 1) & 7] as number;
    for (let at = cell; free[at + a] && free[at + b] && free[at + one]; ) {
      at += one;
      if (at === this.goal || this.straight(at + a, a, b) >= 0 || this.straight(at + b, b, a) >= 0) return at;
    }
    return -1;
  }
  /** The next cell from which something opens at the side that was closed before. */
  private straight(at: number, one: number, side: number): number {
    const { free } = this.grid;
    for (; free[at]; at += one) {
      if (at === this.goal || (free[at - side] && !free[at - one - side]) || (free[at + side] && !free[at - one + side])) return at;
    }
    return -1;
  }

  private begin(from: number): void {
    this.run++;
    this.heads.fill(0);
    this.entries = 0;
    this.waiting = 0;
    this.lowest = Number.MAX_SAFE_INTEGER;
    this.cost[from] = 0;
    this.reached[from] = this.run;
    this.came[from] = 0;
    this.wait(from, 0);
  }
  private wait(cell: number, price: number): void {
    const { stride } = this.grid;
    const row = (cell / stride) | 0;
    const dx = Math.abs(cell - row * stride - this.goalX);
    const dy = Math.abs(row - this.goalY);
    const left = dx > dy ? dy * 58 + (dx - dy) * 48 : dx * 58 + (dy - dx) * 32;
    const total = (price + left * HURRY) >> 4;
    const bucket = total & (BUCKETS - 1);
    const entry = ++this.entries;
    if (entry === this.entryCell.length) this.grow();
    this.entryCell[entry] = cell;
    this.entryNext[entry] = this.heads[bucket] as number;
    this.heads[bucket] = entry;
    this.waiting++;
    if (total < this.lowest) this.lowest = total;
  }
  private grow(): void {
    const { entryCell, entryNext } = this;
    this.entryCell = new Int32Array(entryCell.length * 2);
    this.entryNext = new Int32Array(entryCell.length * 2);
    this.entryCell.set(entryCell);
    this.entryNext.set(entryNext);
  }
  /** The most promising cell that waits, −1 when none does. */
  private next(): number {
    while (this.waiting) {
      const bucket = this.lowest & (BUCKETS - 1);
      const entry = this.heads[bucket] as number;
      if (!entry) {
        this.lowest++;
        continue;
      }
      this.waiting--;
      this.heads[bucket] = this.entryNext[entry] as number;
      const cell = this.entryCell[entry] as number;
      if (this.done[cell] === this.run) continue;
      this.done[cell] = this.run;
      return cell;
    }
    return -1;
  }
  private trace(from: number): Cell[] {
    const { stride, step } = this.grid;
    const path: Cell[] = [];
    for (let cell = this.goal; cell !== from; ) {
      const one = step[this.came[cell] as number] as number;
      for (const before = this.parent[cell]; cell !== before; cell -= one) path.push([(cell % stride) - 1, ((cell / stride) | 0) - 1]);
    }
    return path.reverse();
  }
}
