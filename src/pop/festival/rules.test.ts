import { expect, test } from 'vitest';
import type { DailyPayRow } from '../../tables/activities.ts';
import { cuttingGrade, giftsShown, helpFill, levelAfter } from './rules.ts';

const gifts = (...money: number[]) => money.map((one, i) => ({ sequence: i + 1, money: one }) as DailyPayRow);

test.each([
  ['those that are not claimed come first', [0, 6, 30, 68, 128, 328], [2, 2, 1, 0, 0, 0], [1, 3, 4, 5]],
  ['the last ones fill up', [0, 6, 30, 68, 128, 328], [2, 2, 2, 2, 2, 0], [1, 6, 4, 5]],
  ['with all claimed three are left', [6, 30, 68, 128, 328], [2, 2, 2, 2, 2], [3, 4, 5]],
  ['two of two', [6, 30], [2, 2], [1, 2]],
])('daily gifts: %s', (_, money, states, shown) => {
  expect(giftsShown(gifts(...money), (sequence) => states[sequence - 1]).map(({ sequence }) => sequence)).toEqual(shown);
});

test.each([
  [0, 0],
  [250, 0.125],
  [500, 0],
  [750, 0.125],
  [1000, 0.25],
  [6000, 0.875],
  [9000, 1],
])('a help value of %i fills %f of the bar', (value, fill) => {
  expect(helpFill(value, [500, 1000, 2000, 4000, 8000])).toBe(fill);
});

test.each([
  [0, '0阶0星'],
  [1, '1阶1星'],
  [20, '2阶10星'],
  [21, '3阶1星'],
])('cutting level %i is %s', (level, grade) => {
  expect(cuttingGrade(level)).toBe(grade);
});

test.each([
  [49, 1],
  [50, 2],
  [249, 2],
  [250, 3],
  [99_999, 3],
])('%i experience leads to level %i', (gained, level) => {
  const rows = Object.fromEntries([100, 200, 300].map((upgrade, i) => [i + 1, { upgrade, heroUpgrade: upgrade }]));
  expect(levelAfter(1, 50, gained, rows)).toBe(level);
});
