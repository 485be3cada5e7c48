import { GoalType } from '../../activities/goalTypes.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'showmidautumn'> = {
  2229: [50, 100, 200, 300].map((goal) => ({ activityId: 2229, goal, type: GoalType.points, parame: goal, maxPoint: 300 })),
};
