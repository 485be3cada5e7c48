import { IRON, STARLIGHT, WHETSTONE } from '../../tables/swords.ts';
import type { Piece } from '../firstBag.ts';

export const brings: readonly Piece[] = [
  [IRON, 60],
  [WHETSTONE, 90],
  [STARLIGHT, 40],
];
