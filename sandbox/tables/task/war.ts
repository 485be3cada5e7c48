import type { TaskRow } from '../../../src/tables/tasks.ts';
import { CAMPS, ERRANDS, warTask } from '../../nationWar/errands.ts';
import type { Rows } from '../../tables.ts';

const WAR = 10;
export const rows: Rows<'task'> = Object.fromEntries(
  CAMPS.flatMap((camp, i) =>
    ERRANDS.map(({ name }, at): [number, TaskRow] => {
      const id = warTask(i + 1, at);
      const rewards = `1#${30_000 + 10_000 * at}&3041#${4 + 3 * at}&3042#${2 + 2 * at}`;
      return [id, { id, type: WAR, name: `${camp}·${name}`, goals: String(id), rewards, taskgroupid: 101 + i }];
    }),
  ),
);
