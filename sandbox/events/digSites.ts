// Where a treasure book leads: nine marked places, nine prizes, and what each dig after the first one costs.
import type { SampleMap } from '../maps/types.ts';

export const BOOK = 39057;
export const SITE = 17001;
export const MOUND = 214;
export const A_DAY = 3;
export const SECONDS = 600;

export const PRIZES: readonly (readonly [itemId: number, count: number])[] = [
  [1, 30_000],
  [2, 88],
  [3041, 60],
  [3042, 20],
  [3045, 15],
  [3044, 3],
  [93405, 6],
  [3008, 3],
  [91601, 40],
];
/** Diamonds for the second dig and each that follows. */
export const COSTS = [5, 10, 15, 20, 30, 40, 50, 60].map((diamonds) => `2#${diamonds}`);

const [COLUMNS, ROWS] = [
  [10, 15, 20],
  [11, 16, 21],
];
export const mounds: SampleMap['haunts'] = (ROWS ?? []).flatMap((y) =>
  (COLUMNS ?? []).map((x) => ({ monsterId: MOUND, x, y, count: 1, radius: 1 })),
);
