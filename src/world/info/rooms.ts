// What takes room over heads: lines, bars and numbers lie beside each other, never over each other.

/** Map pixels. */
export type Room = { left: number; right: number; top: number; bottom: number };

export const meet = (a: Room, b: Room): boolean => a.left < b.right && b.left < a.right && a.top < b.bottom && b.top < a.bottom;

/** As near above its place as there is room; nothing where there is none up to that height. */
export function raiseOver(room: Room, taken: readonly Room[], highest: number): Room | undefined {
  const height = room.bottom - room.top;
  let raised = room;
  while (raised.top >= highest) {
    const under = taken.filter((other) => meet(raised, other));
    if (!under.length) return raised;
    const bottom = Math.min(...under.map(({ top }) => top));
    raised = { ...room, top: bottom - height, bottom };
  }
  return undefined;
}
