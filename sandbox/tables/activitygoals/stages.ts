import { FIRST, LINKS, stageGoal, stages } from '../../activities/stages.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'activitygoals'> = {
  29: stages.flatMap(({ goals }, i) =>
    goals.map(([{ text, of }, showReward], at) => ({
      id: 10 * i + at + 1,
      goal: stageGoal(FIRST + i, at),
      type: FIRST + i,
      index: at + 1,
      goalShow: text,
      showReward,
      link: LINKS[of],
    })),
  ),
};
