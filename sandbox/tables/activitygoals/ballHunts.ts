import { BALL_GOALS, ballGoal, balls } from '../../activities/ballHunts.ts';
import { GoalType } from '../../activities/goalTypes.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'activitygoals'> = {
  [BALL_GOALS]: balls.map(([hunts, showReward, filled], i) => ({
    id: i + 1,
    goal: ballGoal(i),
    type: GoalType.balls,
    index: i + 1,
    goalShow: `寻宝${hunts}次`,
    showReward,
    ...(filled && { cost: String(filled) }),
  })),
};
