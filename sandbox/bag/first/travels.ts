import { DICE } from '../../activities/travels.ts';
import type { Piece } from '../firstBag.ts';

export const brings: readonly Piece[] = [
  [DICE[0], 12],
  [DICE[1], 3],
];
