import type { TaskRow } from '../../../src/tables/tasks.ts';
import { CAMPS, ERRANDS, warTask } from '../../nationWar/errands.ts';
import type { Rows } from '../../tables.ts';

const WAR = 10;
export const rows: Rows<'task'> = Object.fromEntries(
  CAMPS.flatMap((camp, i) =>
    ERRANDS.map(({ name, count }, at): [number, TaskRow] => {
      const id = warTask(i + 1, at);
      const of = count > 1 ? `${name} ×${count}` : name;
      const rewards = `1#${30_000 + 10_000 * at}&3041#${4 + 3 * at}&3042#${2 + 2 * at}`;
      return [id, { id, type: WAR, name: `${camp}·${of}`, goals: String(id), rewards, taskgroupid: 101 + i }];
    }),
  ),
);
