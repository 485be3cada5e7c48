import type { Piece } from '../firstBag.ts';

export const brings: readonly Piece[] = [[72, 75]];
