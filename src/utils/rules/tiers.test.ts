import { expect, test } from 'vitest';
import { tiersOf } from './tiers.ts';

/** One letter a row: y its condition holds, n it does not, x it belongs to another activity. */
const tierOf = (kind: number, rows: string) => {
  const list = [...rows].map((sign, i) => ({ id: i + 1, activityId: sign === 'x' ? 2 : 1, condition: sign, name: '', reward: '' }));
  return tiersOf({ [kind]: Object.fromEntries(list.map((row) => [row.id, row])) }, 1, (sign) => sign === 'y')[0]?.row.id;
};

test.each([
  [1, 'yyyn', 3],
  [1, 'nyy', undefined],
  [1, 'yyy', 3],
  [1, 'yxyny', 3],
  [16, 'nnyy', 4],
  [16, 'nnyyn', 4],
  [16, 'nn', undefined],
])('of kind %i the rows %s list row %s', (kind, rows, id) => {
  expect(tierOf(kind, rows)).toBe(id);
});
