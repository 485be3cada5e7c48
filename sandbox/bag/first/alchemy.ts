import { DUST, GOLD_PILL } from '../../tables/alchemy.ts';
import type { Piece } from '../firstBag.ts';

export const brings: readonly Piece[] = [
  [DUST, 160],
  [GOLD_PILL, 4],
];
