// Where the children of a list or group stand: in tiles, or at places from a table.
import type { Container } from 'pixi.js';

/** One column unless `columns` says more; `Infinity` makes a single row. `places` are fixed positions; what they don't hold goes on below. */
export type Layout = { columns: number; gapX: number; gapY: number; places: readonly (readonly [x: number, y: number])[] | null };

export type Cell = { width: number; height: number };

/** The place of child `index` when all children have the size `cell`. */
export function placeOf({ columns, gapX, gapY, places }: Layout, cell: Cell, index: number): readonly [x: number, y: number] {
  const fixed = places?.[index];
  if (fixed) return fixed;
  const left = index - (places?.length ?? 0);
  const below = places?.length ? Math.max(...places.map(([, y]) => y)) + cell.height + gapY : 0;
  return [(left % columns) * (cell.width + gapX), below + Math.floor(left / columns) * (cell.height + gapY)];
}

/** Puts children of any size one after another; hidden ones take no room. */
export function arrange(children: readonly Container[], { columns, gapX, gapY }: Omit<Layout, 'places'>): void {
  let x = 0;
  let y = 0;
  let tallest = 0;
  let column = 0;
  for (const child of children) {
    if (!child.visible) continue;
    child.position.set(x, y);
    tallest = Math.max(tallest, child.height);
    x += child.width + gapX;
    if (++column < columns) continue;
    y += tallest + gapY;
    x = tallest = column = 0;
  }
}

/** A part has another size: the groups, lists and scrollers around it follow. */
export function tellHost(part: Container): void {
  (part.parent as { childResized?: () => void } | null)?.childResized?.();
}
