// The master's trial: what each of its seven days asks, in two groups, and what the whole of it brings.
import { type Goal, level, paid, power, stars } from '../roles/nobility.ts';

export const MASTER = 2431;
const DAYS = [1, 2, 3, 4, 5, 6, 7];
/** Each day a little more. */
const growth = (day: number): readonly Goal[] => [level(15 + 10 * day), power(20_000 * day * day), stars(day)];
const spending = (day: number): readonly Goal[] => [paid(6 * day), paid(30 * day), paid(98 * day)];
const rewards = (day: number): readonly string[] => [`3041#${10 * day}`, `3042#${2 * day}`, `3031#${1 + Math.floor(day / 2)}`];
const richer = (day: number): readonly string[] => [`6#${50 * day}`, `3032#1&3042#${2 * day}`, `3044#${day}`];

export const groups = DAYS.flatMap((day) => [
  { day, group: 1, name: '成长之路', goals: growth(day), rewards: rewards(day) },
  { day, group: 2, name: '财源广进', goals: spending(day), rewards: richer(day) },
]).map((row, at) => ({ ...row, id: at + 1 }));
/** The number of a goal in its activity, and that of its row in `cm.goals`. */
export const goalNumber = (groupId: number, at: number): number => groupId * 10 + at;
export const goalRow = (groupId: number, at: number): number => 52_000 + goalNumber(groupId, at);
export const milestones: readonly (readonly [points: number, reward: string])[] = [
  [200, '3032#2'],
  [500, '3044#5'],
  [1000, '39051#1'],
  [1500, '39052#1'],
  [2000, '39053#2'],
];
