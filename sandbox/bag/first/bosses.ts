import type { Piece } from '../firstBag.ts';

export const brings: readonly Piece[] = [
  [93901, 12],
  [93902, 3],
  [93903, 10],
];
