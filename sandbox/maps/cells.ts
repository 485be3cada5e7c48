// Which cells of a map can be walked, and which are safe.
import { blocked, GRAIN, inside, isFlat } from './raster.ts';
import type { SampleMap } from './types.ts';

const WALKABLE = 1;
const SAFE = 2;

/** One byte a cell, row by row. */
export function flags({ land, safe }: SampleMap): { columns: number; rows: number; flags: Uint8Array } {
  const columns = land.width / 48;
  const rows = land.height / 32;
  const closed = blocked(land);
  const quiet = inside(land, safe);
  const across = 48 / GRAIN;
  const down = 32 / GRAIN;
  const share = (grains: Uint8Array, cell: number) => {
    let sum = 0;
    const first = Math.floor(cell / columns) * down * columns * across + (cell % columns) * across;
    for (let y = 0; y < down; y++) for (let x = 0; x < across; x++) sum += grains[first + y * columns * across + x] as number;
    return sum / (across * down * 255);
  };
  const made = Uint8Array.from({ length: columns * rows }, (_, cell) =>
    share(closed, cell) > 0.4 ? 0 : share(quiet, cell) > 0.5 ? WALKABLE | SAFE : WALKABLE,
  );
  // What is small may lie across two cells and fill neither: then one of them is its own.
  for (const thing of land.things) {
    const { x, y } = thing;
    const row = Math.floor((y - 8) / 32);
    if (!isFlat(thing) && row < rows) made[row * columns + Math.floor(x / 48)] = 0;
  }
  // Whoever stood at the very edge would stand under the screen's buttons.
  made.forEach((_, cell) => {
    const x = cell % columns;
    if (x < 7 || x >= columns - 5 || cell < 7 * columns) made[cell] = 0;
  });
  return { columns, rows, flags: made };
}
