// Three steps lead to each rebirth level, for the player and for the hero: the star points, then two hunts.
import type { TaskRow } from '../../../src/tables/tasks.ts';
import { huntOf, LAST, priceOf, TRIALS, taskId } from '../../roles/trial.ts';
import type { Rows } from '../../tables.ts';
import { huntGoal, starGoal } from '../goals/trial.ts';

const STEPS = [
  ['引星入体', '点亮十颗星位，让星光在经脉里走完一个周天。'],
  ['斩断旧尘', '前世的债，总要有人来讨。把它们挡在门外。', '旧尘已断，去领试炼奖励。'],
  ['再入红尘', '最后一关不是打赢谁，是打完之后还想往前走。', '试炼圆满，领了奖励便是新的一转。'],
] as const;
const step = (type: number, star: number, at: number): TaskRow => ({
  id: taskId(type, star, at),
  type,
  star,
  name: STEPS[at]?.[0] ?? '',
  tip3: STEPS[at]?.[1] ?? '',
  tips4: STEPS[at]?.[2] ?? '',
  goals: String(at ? huntGoal(huntOf(star, at)[0]) : starGoal),
  rewards: priceOf(star, 2 + 3 * at),
});
export const rows: Rows<'task'> = Object.fromEntries(
  Object.values(TRIALS).flatMap((type) =>
    Array.from({ length: LAST }, (_, i) => [0, 1, 2].map((at) => [taskId(type, i + 1, at), step(type, i + 1, at)] as const)).flat(),
  ),
);
