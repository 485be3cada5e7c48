import { needOf } from '../../roles/trial.ts';
import type { Rows } from '../../tables.ts';

/** Ten star points lead from one rebirth level to the next. */
export const rows: Rows<'rein'> = Object.fromEntries(
  Array.from({ length: 220 }, (_, i) => [
    i + 1,
    { id: i + 1, reinLevel: Math.floor(i / 11), pointLevel: i % 11, condition: 10000 + needOf(Math.floor(i / 11) - 1) },
  ]),
);
