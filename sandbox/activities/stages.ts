// The task with an end: three stages of goals, each closed with a divine weapon.
import { type Counted, type Goal, level, paid, power, stars } from '../roles/nobility.ts';

/** Where to earn it. */
export const LINKS: Record<Counted, string> = { level: '1#586', power: '1#501', stars: '1#507', paid: '1#520#1' };
export const FIRST = 13;
/** The level at which it begins. */
export const BEGINS = 60;
export const stages: readonly { goals: readonly (readonly [goal: Goal, reward: string])[]; reward: string }[] = [
  {
    goals: [
      [level(BEGINS), '3031#2'],
      [power(50_000), '3041#20'],
      [stars(1), '3042#5'],
      [level(70), '3031#3'],
      [power(100_000), '3044#2'],
      [paid(6), '3032#1'],
    ],
    reward: '3111#1',
  },
  {
    goals: [
      [level(80), '3032#2'],
      [power(200_000), '3044#3'],
      [stars(5), '3042#10'],
      [paid(68), '3045#20'],
    ],
    reward: '3112#1',
  },
  {
    goals: [
      [level(90), '3032#3'],
      [power(500_000), '3044#5'],
      [stars(10), '3042#20'],
      [paid(328), '3045#50'],
    ],
    reward: '3113#1',
  },
];
export const stageGoal = (stage: number, at: number): number => 51_000 + stage * 100 + at;
