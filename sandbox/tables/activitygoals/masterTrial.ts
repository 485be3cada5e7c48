import { GoalType } from '../../activities/goalTypes.ts';
import { goalNumber, goalRow, groups, MASTER, milestones } from '../../activities/masterTrial.ts';
import { LINKS } from '../../activities/stages.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'activitygoals'> = {
  [MASTER]: [
    ...groups.flatMap(({ id, goals, rewards }) =>
      goals.map(({ text, of }, at) => ({
        id: goalNumber(id, at),
        goal: goalRow(id, at),
        type: GoalType.master,
        index: at + 1,
        goalShow: text,
        showReward: rewards[at] ?? '',
        link: LINKS[of].slice(2),
      })),
    ),
    ...milestones.map(([goal, showReward], at) => ({ id: 900 + at, goal, type: GoalType.points, goalShow: `试炼积分${goal}`, showReward })),
  ],
};
