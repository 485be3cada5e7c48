// Where the children of a list or group stand: in tiles, or at places from a table.
import type { Container } from 'pixi.js';

/** One column unless `columns` says more; `Infinity` makes a single row. `places` holds fixed positions, and what is left over goes on below. */
export type Layout = { columns: number; gapX: number; gapY: number; places: readonly (readonly [x: number, y: number])[] | null };

export type Cell = { width: number; height: number };

/** The place of child `index` when all children have the size `cell`. */
export function placeOf(layout: Layout, cell: Cell, index: number): readonly [x: number, y: number] {
  const fixed = layout.places?.[index];
  if (fixed) return fixed;
  return [(index % layout.columns) * (cell.width + layout.gapX), Math.floor(index / layout.columns) * (cell.height + layout.gapY)];
}

/** Puts children of any size one after another; hidden ones take no room. */
export function arrange(children: readonly Container[], { columns, gapX, gapY, places }: Layout): void {
  let x = 0;
  let y = 0;
  let tallest = 0;
  let column = 0;
  for (const [index, child] of children.entries()) {
    const fixed = places?.[index];
    if (fixed) child.position.set(...fixed);
    if (fixed || !child.visible) continue;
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
