import { expect, test } from 'vitest';
import { stickDirection, stickLean } from './stick.ts';

const DOWN_RIGHT = 1;
const RIGHT = 2;
const UP_RIGHT = 3;
test.each([
  ['straight up', [0, -40], -1, 4],
  ['straight down', [0, 40], -1, 0],
  ['straight left', [-40, 0], -1, 6],
  ['up to the right at 60 degrees', [20, -34.6], -1, UP_RIGHT],
  ['down to the right', [40, 20], -1, DOWN_RIGHT],
  ['a little past the border it holds', [40, 20], RIGHT, RIGHT],
  ['well past the border it turns', [40, 27], RIGHT, DOWN_RIGHT],
  ['from left to down left, across 180 degrees', [-40, 30], 6, 7],
])('the stick points %s', (_, [dx, dy], held, direction) => {
  expect(stickDirection(dx as number, dy as number, held)).toBe(direction);
});

test('the thumb leans to one side of its direction, and straight ahead as before', () => {
  expect([stickLean(8, -40, 4, 1), stickLean(-8, -40, 4, 1), stickLean(0, -40, 4, -1), stickLean(-40, 8, 6, -1)]).toEqual([-1, 1, -1, 1]);
});
