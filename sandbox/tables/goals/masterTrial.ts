import { goalRow, groups } from '../../activities/masterTrial.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'goals'> = Object.fromEntries(
  groups.flatMap(({ id, goals }) =>
    goals.map(({ text, count }, at) => [goalRow(id, at), { id: goalRow(id, at), desc: text, count }] as const),
  ),
);
