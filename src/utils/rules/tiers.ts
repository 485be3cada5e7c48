// Which tier of each kind of play a player has reached.
import type { BurdenRow } from '../../tables/activities.ts';

export type Tier = { kind: number; row: BurdenRow };
/** Of this kind the first tiers may be behind the player already. */
const STARTS_LATER = 16;

/** Of each kind the last of the first unbroken run of rows whose conditions hold. */
export function tiersOf(
  kinds: Record<string, Record<string, BurdenRow>>,
  activityId: number,
  holds: (condition: string | undefined) => boolean,
): Tier[] {
  return Object.entries(kinds).flatMap(([key, rows]) => {
    const kind = Number(key);
    const own = Object.values(rows).filter((row) => row.activityId === activityId);
    const start = kind === STARTS_LATER ? own.findIndex(({ condition }) => holds(condition)) : 0;
    const run = start < 0 ? [] : own.slice(start);
    const end = run.findIndex(({ condition }) => !holds(condition));
    const row = run[(end < 0 ? run.length : end) - 1];
    return row ? [{ kind, row }] : [];
  });
}
