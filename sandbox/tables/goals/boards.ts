import { DEMONS, LEADERS, type Quarry, taskOf } from '../../boards/quarry.ts';
import type { Rows } from '../../tables.ts';
import { hunt } from './field.ts';

const goals = (all: readonly Quarry[], idOf: (at: number) => number) =>
  all.map(({ monsterId, count, place, map }, i) => hunt(idOf(i), monsterId, count, place, map));
export const rows: Rows<'goals'> = Object.fromEntries(
  [...goals(LEADERS, taskOf.leader), ...goals(DEMONS, taskOf.demon)].map((row) => [row.id, row]),
);
