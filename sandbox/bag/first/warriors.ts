import { pieces, STARDUST } from '../../tables/warriors.ts';
import type { Piece } from '../firstBag.ts';

export const brings: readonly Piece[] = [
  [STARDUST, 60],
  ...pieces.filter(({ tier, slot }) => !tier && slot > 507).map(({ id }): Piece => [id]),
];
