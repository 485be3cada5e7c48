import type { GoalRow } from '../../../src/tables/tasks.ts';
import { capital } from '../../maps/capital.ts';
import { CAMPS, ERRANDS, warTask } from '../../nationWar/errands.ts';
import type { Rows } from '../../tables.ts';
import { hunt } from './field.ts';

/** Goals of this type name the monster to hunt. */
const HUNT = 335;
export const rows: Rows<'goals'> = Object.fromEntries(
  CAMPS.flatMap((_, i) =>
    ERRANDS.map(({ name, monsterId, count }, at): [number, GoalRow] => {
      const id = warTask(i + 1, at);
      return [id, { ...hunt(id, monsterId, count, name, capital), type: HUNT, param: String(monsterId) }];
    }),
  ),
);
