// What a rule of the red dots is made of, and the question that most of them ask.
import { Logic } from '../../utils/Logic.ts';
import type { Hints } from './hints.ts';

export type Rule = {
  /** The values that it writes. */
  readonly keeps: readonly (keyof Hints)[];
  /** The function that must be open for any dot: window and tab. */
  readonly gate?: readonly [uiType: number, tab: number];
  /** Those that are on; `filter` is an id when only that one is to be looked at. */
  find(filter: number): Partial<Hints>;
  /** Called by itself it tells only of changes: for rules that look at much and are called often. */
  readonly onlyChanges?: true;
};

/** Whether something can rise now: the next level exists, its condition holds and its cost is held. */
export const canRise = (next: { condition?: string | undefined; cost?: string | undefined } | undefined): boolean =>
  !!next && Logic.checkCondition(next.condition) && Logic.checkCostItems(next.cost);
