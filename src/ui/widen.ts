import type { Box } from '../engine/box.ts';

/** Gives a page or row another width: what is as wide as it stays so, and what stands in its right half keeps its distance from the right. */
export function widen(host: Box, width: number): void {
  const more = width - host.width;
  for (const part of host.children as Box[]) {
    if (part.width === host.width) part.width = width;
    else if (part.x > host.width / 2) part.x += more;
  }
  host.width = width;
}
