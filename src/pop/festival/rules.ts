// What the pages of activities compute.
import type { DailyPayRow } from '../../tables/activities.ts';
import type { Tables } from '../../tables/tables.ts';

/** The daily gifts that stand beside each other. */
export const SHOWN = 4;
const CLAIMED = 2;
/** Free gifts and those that are not claimed; the last ones fill up what is left of the four places. */
export function giftsShown(rows: readonly DailyPayRow[], stateOfGift: (sequence: number) => number | undefined): DailyPayRow[] {
  const shown: DailyPayRow[] = [];
  const others: DailyPayRow[] = [];
  for (const [at, row] of rows.entries()) {
    if (shown.length === SHOWN) break;
    const state = stateOfGift(row.sequence);
    if (!row.money || (state !== undefined && state !== CLAIMED)) shown.push(row);
    else if (at >= rows.length - 3) others.push(row);
  }
  return shown.length < SHOWN ? [...shown, ...others.slice(-(SHOWN - shown.length))] : shown;
}

/** From 0 to 1: all milestones but the first stand at equal distances. */
export function helpFill(value: number, milestones: readonly number[]): number {
  const next = milestones.findIndex((one) => one > value);
  if (next < 0 || milestones.length < 2) return next < 0 ? 1 : value / (milestones[0] ?? 1);
  const before = milestones[next - 1] ?? 0;
  return ((value - before) / ((milestones[next] ?? 0) - before) + Math.max(next - 1, 0)) / (milestones.length - 1);
}

/** Ten stars make a stage. */
export function cuttingGrade(level: number): string {
  return `${Math.ceil(level / 10)}阶${level && (level % 10 || 10)}星`;
}
/** The level that so much experience leads to. */
export function levelAfter(level: number, exp: number, gained: number, rows: Tables['level']): number {
  let [reached, owned, left] = [level, exp, gained];
  while (rows[reached + 1]) {
    const needed = (rows[reached]?.upgrade ?? Number.POSITIVE_INFINITY) - owned;
    if (needed > left) break;
    left -= needed;
    owned = 0;
    reached++;
  }
  return reached;
}
