import type { TaskRow } from '../../../src/tables/tasks.ts';
import { DEMONS, LEADERS, taskOf } from '../../boards/quarry.ts';
import type { Rows } from '../../tables.ts';

const [SLAYING, LEADER] = [2, 3];
const all: TaskRow[] = [
  ...LEADERS.map(({ name }, i) => ({
    ...{ id: taskOf.leader(i), type: LEADER, name, goals: String(taskOf.leader(i)), immediately: `2#${10 + 5 * i}` },
    rewards: `1#${10_000 + 4000 * i}&3041#${4 + i}&3042#${1 + (i >> 1)}`,
  })),
  ...DEMONS.map(({ name, place }, i) => ({
    ...{ id: taskOf.demon(i), type: SLAYING, name, goals: String(taskOf.demon(i)), rewards: `1#${6000 + 3000 * i}&3005#2&3041#${3 + i}` },
    tip3: `${place}，别让它们把夜色当成自己的。`,
  })),
];
export const rows: Rows<'task'> = Object.fromEntries(all.map((row) => [row.id, row]));
