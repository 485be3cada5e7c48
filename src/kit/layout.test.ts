import { expect, test } from 'vitest';
import { placeOf } from './layout.ts';

const cell = { width: 60, height: 40 };
test.each([
  ['a column', { columns: 1 }, [0, 45], [0, 90]],
  ['tiles', { columns: 2 }, [65, 0], [0, 45]],
  ['a row', { columns: Number.POSITIVE_INFINITY }, [65, 0], [130, 0]],
  [
    'places, and what they leave over below them',
    {
      columns: 3,
      places: [
        [7, 8],
        [300, 100],
      ] as const,
    },
    [300, 100],
    [0, 145],
  ],
])('%s', (_what, layout, second, third) => {
  const full = { gapX: 5, gapY: 5, places: null, ...layout };
  expect([placeOf(full, cell, 1), placeOf(full, cell, 2)]).toEqual([second, third]);
});
