// The cells of one map as the path finder wants them: who is walkable, which steps lead on, which cells hang together.
import { STEP } from '../Direction.ts';

const WALKABLE = 1;
const SAFE = 2;

export class WalkGrid {
  readonly columns: number;
  readonly rows: number;
  /** Cells lie row by row with a border of closed ones all round, so that no step needs a check of the edges. */
  readonly stride: number;
  readonly free: Uint8Array;
  /** A bit for each direction that can be stepped; a slant needs both its sides free. */
  readonly open: Uint8Array;
  /** Cells with the same number are connected. Seated figures don't part an area. */
  readonly area: Uint16Array;
  /** What a step in each direction adds to a cell's index. */
  readonly step: readonly number[];
  private readonly flags: Uint8Array;
  private readonly seats = new Map<number, number>();

  /** `flags` holds one byte a cell, row by row. */
  constructor(columns: number, rows: number, flags: Uint8Array) {
    this.columns = columns;
    this.rows = rows;
    this.flags = flags;
    this.stride = columns + 2;
    this.step = STEP.map(([dx, dy]) => dx + dy * this.stride);
    const size = this.stride * (rows + 2);
    this.free = new Uint8Array(size);
    this.open = new Uint8Array(size);
    this.area = new Uint16Array(size);
    for (let y = 0; y < rows; y++)
      for (let x = 0; x < columns; x++) this.free[this.at(x, y)] = (flags[y * columns + x] as number) & WALKABLE;
    for (let y = 0; y < rows; y++) for (let x = 0; x < columns; x++) this.settle(this.at(x, y));
    this.numberAreas();
  }

  /** A map's block of the packed file: columns and rows (16 bits, the high byte first), then the flags. Absent when it is cut short. */
  static read(block: Uint8Array | undefined): WalkGrid | undefined {
    if (!block || block.length < 4) return undefined;
    const view = new DataView(block.buffer, block.byteOffset, block.length);
    const columns = view.getUint16(0);
    const rows = view.getUint16(2);
    return block.length === 4 + columns * rows ? new WalkGrid(columns, rows, block.subarray(4)) : undefined;
  }

  at(x: number, y: number): number {
    return (y + 1) * this.stride + x + 1;
  }
  inside(x: number, y: number): boolean {
    return x >= 0 && y >= 0 && x < this.columns && y < this.rows;
  }
  isFree(x: number, y: number): boolean {
    return this.inside(x, y) && this.free[this.at(x, y)] === 1;
  }
  isSafe(x: number, y: number): boolean {
    return this.inside(x, y) && ((this.flags[y * this.columns + x] as number) & SAFE) !== 0;
  }
  connected(from: number, to: number): boolean {
    return this.area[from] !== 0 && this.area[from] === this.area[to];
  }

  /** The cell connected with the first that lies nearest to the second. */
  nearest(fromX: number, fromY: number, toX: number, toY: number): [x: number, y: number] | undefined {
    if (!this.inside(fromX, fromY)) return undefined;
    const area = this.area[this.at(fromX, fromY)];
    let found: [x: number, y: number] | undefined;
    let least = Number.POSITIVE_INFINITY;
    // Cells are wider than high: beyond the ring that has the first one, the next may still hold a nearer one.
    for (let ring = 0; ring <= Math.max(this.columns, this.rows) && ring * 32 < least; ring++) {
      for (let dy = -ring; dy <= ring; dy++) {
        const across = Math.abs(dy) === ring ? 1 : 2 * ring;
        for (let dx = -ring; dx <= ring; dx += across) {
          const [x, y] = [toX + dx, toY + dy];
          const far = Math.hypot(dx * 48, dy * 32);
          if (far >= least || !this.isFree(x, y) || (area && this.area[this.at(x, y)] !== area)) continue;
          found = [x, y];
          least = far;
        }
      }
    }
    return found;
  }

  /** Several figures may sit on one cell; the last to leave frees it. */
  sit(x: number, y: number, by: 1 | -1): void {
    if (!this.inside(x, y)) return;
    const cell = this.at(x, y);
    const count = Math.max(0, (this.seats.get(cell) ?? 0) + by);
    if (count) this.seats.set(cell, count);
    else this.seats.delete(cell);
    this.free[cell] = count ? 0 : (this.flags[y * this.columns + x] as number) & WALKABLE;
    this.settle(cell);
    for (const step of this.step) this.settle(cell + step);
  }

  /** The steps that lead on from a cell, be it itself free or not. */
  ways(cell: number): number {
    const { free, step } = this;
    let ways = 0;
    for (let d = 0; d < 8; d++) {
      const sides = d & 1 ? free[cell + (step[d - 1] as number)] && free[cell + (step[(d + 1) & 7] as number)] : 1;
      if (sides && free[cell + (step[d] as number)]) ways |= 1 << d;
    }
    return ways;
  }
  private settle(cell: number): void {
    this.open[cell] = this.free[cell] ? this.ways(cell) : 0;
  }
  private numberAreas(): void {
    const { area, free, open, step } = this;
    const waiting = new Int32Array(free.length);
    let last = 0;
    for (let start = 0; start < free.length; start++) {
      if (!free[start] || area[start]) continue;
      area[start] = ++last;
      waiting[0] = start;
      for (let count = 1; count; ) {
        const cell = waiting[--count] as number;
        for (let d = 0; d < 8; d += 2) {
          const next = cell + (step[d] as number);
          if (!((open[cell] as number) & (1 << d)) || area[next]) continue;
          area[next] = last;
          waiting[count++] = next;
        }
      }
    }
  }
}
