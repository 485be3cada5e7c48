import { expect, test } from 'vitest';
import { trackFill } from './Milestone.ts';

test.each([
  [[20, 50, 100], 35, 516, 258],
  [[100, 300, 600], 200, 432, 216],
  [[100], 500, 432, 432],
  [[], 500, 432, 0],
])('boxes at %j with %i points fill %i pixels to %i', (steps, points, width, filled) => {
  const boxes = steps.map((needPoints) => ({ needPoints }));
  expect(trackFill(points, boxes, width)).toBeCloseTo(filled);
});
