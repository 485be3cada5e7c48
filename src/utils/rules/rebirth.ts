// The trial that leads from one rebirth level to the next.
import { cm, gd } from '../../globals.ts';
import type { TaskRow } from '../../tables/tasks.ts';
import { byRole } from '../byRole.ts';

/** The kind of the trial's tasks. */
export const trialType = (role: number): number => byRole(role, 201, 202);
/** Its three steps for the role's next rebirth level; none at the last one. */
export function trialTasks(role: number): TaskRow[] {
  const next = (cm.rein[byRole(role, gd.player, gd.hero).reinId]?.reinLevel ?? 0) + 1;
  const type = trialType(role);
  return Object.values(cm.task).filter((row): row is TaskRow => row?.type === type && row.star === next);
}
/** What the next star point costs; nothing when there is none. */
export function starCost(role: number): string | undefined {
  const { reinLevel = 0, pointLevel = 0 } = cm.rein[byRole(role, gd.player, gd.hero).reinId] ?? {};
  const next = cm.reinLv[reinLevel]?.[pointLevel + 1];
  return byRole(role, next?.cost, next?.cost1);
}
