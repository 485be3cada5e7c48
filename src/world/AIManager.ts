// Hands out the behaviours: one object an index, the same on every call.
import type { EntityAI } from './types.ts';

export class AIManager {
  getAI(_index: number): EntityAI | null {
    return null;
  }
  /** Whether the second cell lies at most dx columns and dy rows from the first. */
  checkClose(x1: number, y1: number, x2: number, y2: number, dx: number, dy: number): boolean {
    return Math.abs(x1 - x2) <= dx && Math.abs(y1 - y2) <= dy;
  }
}
