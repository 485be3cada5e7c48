import type { Rows } from '../../tables.ts';

const ALWAYS = { startTime: 1, overTime: 9999 };
const reward = (id: number, type: number, needPoints: number, packed: string) =>
  [id, { id, type, needPoints, reward: packed, ...ALWAYS }] as const;
/** Of the day, 1, and of the week, 2. */
export const rows: Rows<'dailyReward'> = Object.fromEntries([
  reward(1, 1, 20, '1#5000&3001#10'),
  reward(2, 1, 40, '1#10000&3041#5'),
  reward(3, 1, 60, '2#20&3042#2'),
  reward(4, 1, 90, '2#50&3031#1&3044#1'),
  reward(11, 2, 200, '3041#20&3031#1'),
  reward(12, 2, 400, '3042#10&3044#2'),
  reward(13, 2, 600, '3045#20&39053#1'),
]);
