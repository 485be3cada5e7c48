import type { Rows } from '../../tables.ts';

/** Leaders and overlords have a page each. */
const row = (id: number, target: number, count: number, page = 0) =>
  [id, { id, activityId: 142, target, link: `549#${page}#0#${target}`, showReward: `2#${count}` }] as const;
export const rows: Rows<'firstKill'> = Object.fromEntries([
  row(1, 111, 50),
  row(2, 115, 80),
  row(3, 112, 100),
  row(4, 113, 150),
  row(5, 114, 300),
  row(6, 110, 500, 1),
]);
