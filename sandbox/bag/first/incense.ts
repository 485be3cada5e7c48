import type { Piece } from '../firstBag.ts';

export const brings: readonly Piece[] = [[3046, 5]];
