import type { GoalRow } from '../../../src/tables/tasks.ts';
import { field } from '../../maps/field.ts';
import { war } from '../../maps/war.ts';
import { isHunt, LINE } from '../../story/line.ts';
import type { Rows } from '../../tables.ts';
import { hunt } from './field.ts';

export const mainGoal = (task: number): number => 9000 + task;
const lives = (monsterId: number) => [field, war].find(({ haunts }) => haunts.some((one) => one.monsterId === monsterId));
export const rows: Rows<'goals'> = Object.fromEntries(
  LINE.map((step, at): [number, GoalRow] => {
    const id = mainGoal(at + 1);
    const { text } = step;
    return [
      id,
      isHunt(step) ? hunt(id, step.monsterId, step.count, text, lives(step.monsterId)) : { id, desc: text, count: 1, link: step.link },
    ];
  }),
);
