// Hands out the behaviours: one object an index, the same on every call.
import { ArpgAI } from './ai/ArpgAI.ts';
import { ArpgFirstPlayerAI } from './ai/ArpgFirstPlayerAI.ts';
import { AutoEscotAI } from './ai/AutoEscotAI.ts';
import { GuajiAINew } from './ai/GuajiAINew.ts';
import type { EntityAI } from './types.ts';

/** `waiting` does nothing until the connection is back; with `escort` the player follows its cart, taps on the ground or not. */
export const AI = { byHand: 0, task: 1, waiting: 2, escort: 3, free: 4, fighting: 5, others: 6 } as const;

const KINDS: { readonly [index: number]: new () => EntityAI } = {
  [AI.byHand]: ArpgFirstPlayerAI,
  [AI.task]: ArpgFirstPlayerAI,
  [AI.waiting]: ArpgAI,
  [AI.escort]: AutoEscotAI,
  [AI.free]: ArpgFirstPlayerAI,
  [AI.fighting]: GuajiAINew,
  [AI.others]: ArpgAI,
};

export class AIManager {
  private readonly made: { [index: number]: EntityAI } = {};

  getAI(index: number): EntityAI | null {
    const Kind = KINDS[index];
    if (Kind) this.made[index] ??= new Kind();
    return this.made[index] ?? null;
  }
  /** Whether the second cell lies at most dx columns and dy rows from the first. */
  checkClose(x1: number, y1: number, x2: number, y2: number, dx: number, dy: number): boolean {
    return Math.abs(x1 - x2) <= dx && Math.abs(y1 - y2) <= dy;
  }
}
