import { FIRST, stageGoal, stages } from '../../activities/stages.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'goals'> = Object.fromEntries(
  stages.flatMap(({ goals }, i) =>
    goals.map(([{ text, count }], at) => {
      const id = stageGoal(FIRST + i, at);
      return [id, { id, desc: text, count }] as const;
    }),
  ),
);
