// What the ground shows before a leader's own strike: red light on a cell, and round one or two more on each side.
import type { Rows } from '../../tables.ts';
import { MARKS } from '../../world/strikes.ts';

const [CELL, CIRCLE] = [15_019, 15_020];
const mark = (id: number, model: number, scale: number) => [id, { id, model, scale, flat: 1 }] as const;
export const rows: Rows<'effect'> = Object.fromEntries([
  mark(MARKS[0], CELL, 55),
  mark(MARKS[1], CIRCLE, 145),
  mark(MARKS[2], CIRCLE, 240),
]);
