import type { Rows } from '../../tables.ts';

const row = (id: number, target: number, count: number) =>
  [id, { id, activityId: 142, target, link: '549', showReward: `2#${count}` }] as const;
export const rows: Rows<'firstKill'> = Object.fromEntries([
  row(1, 111, 50),
  row(2, 115, 80),
  row(3, 112, 100),
  row(4, 113, 150),
  row(5, 114, 300),
  row(6, 110, 500),
]);
