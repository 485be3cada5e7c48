import { ballGoal, balls } from '../../activities/ballHunts.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'goals'> = Object.fromEntries(
  balls.map(([count], i) => [ballGoal(i), { id: ballGoal(i), desc: `寻宝${count}次`, count }]),
);
