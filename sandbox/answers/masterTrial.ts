// The master's trial: its goals count what a role has become, and open day by day.
import { dayOfActivity } from '../../src/utils/rules/activityDays.ts';
import { calendarOf, counts, listed, runningActivity, tellGroup } from '../activities/goals.ts';
import { GoalType } from '../activities/goalTypes.ts';
import { goalRow, groups } from '../activities/masterTrial.ts';
import { entering } from '../game/answers.ts';
import { counted } from '../roles/nobleLevel.ts';

const byGoal = new Map(groups.flatMap(({ id, day, goals }) => goals.map((goal, at) => [goalRow(id, at), { day, goal }] as const)));
listed.add(GoalType.master);
counts.set(GoalType.master, (player, activityId, id) => {
  const { day = 0, goal } = byGoal.get(id) ?? {};
  const today = dayOfActivity(runningActivity(player, activityId), calendarOf(player));
  return goal && today >= day ? counted[goal.of](player) : 0;
});
export const masterTrialEntering = entering('features', (player) => tellGroup(player, 512));
