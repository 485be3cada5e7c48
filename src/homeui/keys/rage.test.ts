import { expect, test } from 'vitest';
import { Long } from '../../net/Long.ts';
import { grownRage, ragePicture } from './rage.ts';

test.each([
  [0, 100, 'heji_0'],
  [1, 100, 'heji_0'],
  [25, 100, 'heji_14'],
  [99.9, 100, 'heji_59'],
  [100, 100, 'sk_hjd_1'],
  [0, 0, 'heji_0'],
])('a rage of %d of %d is shown by %s', (anger, top, picture) => {
  expect(ragePicture(anger, top)).toBe(picture);
});
test.each([
  ['a third of what is missing with three seconds left', 3, 60],
  ['no further than full in the last second', 0.4, 100],
])('rage grows by %s', (_, left, grown) => {
  expect(grownRage({ curAnger: 40, curRoundAngerTop: 100, recoverAngerFullTime: Long.Zero }, left)).toBe(grown);
});
