// Parts of a dialog one below the other, each in the middle; hidden ones take no room.
import type { Box } from '../engine/box.ts';

/** Answers where the next part would begin. */
export function column(width: number, top: number, gap: number, parts: readonly Box[]): number {
  let y = top;
  for (const part of parts) {
    if (!part.visible) continue;
    part.position.set(Math.round((width - part.width) / 2), Math.round(y));
    y += part.height + gap;
  }
  return y;
}
