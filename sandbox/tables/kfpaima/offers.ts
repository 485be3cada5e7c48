import type { Rows } from '../../tables.ts';

export const rows: Rows<'kfpaima'> = Object.fromEntries(
  [1, 2, 3, 4, 5, 6].map((id) => [id, { id, startday: 1, overday: 9999, add: `${id * 10}#${id * 50}#${id * 100}` }]),
);
