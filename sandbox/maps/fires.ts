// Fires on the ground: a mage's for a while, and those beside the gates, which always burn.
import type { Placed, Spot } from './types.ts';

/** Its row of `effect`. */
export const GROUND_FIRE = 10_029;
/** Each stands at the corner of a cell. */
export const FIRES = {
  town: [
    { x: 33, y: 11 },
    { x: 39, y: 11 },
  ],
  war: [
    { x: 29, y: 11 },
    { x: 35, y: 11 },
  ],
} satisfies Record<string, Spot[]>;
export const braziers = (fires: readonly Spot[]): Placed[] => fires.map(({ x, y }) => ({ kind: 'brazier', x: x * 48, y: y * 32 }));
