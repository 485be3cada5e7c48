// Gems, stones and materials to craft with.
import { gemId } from '../../tables/gems.ts';
import type { Piece } from '../firstBag.ts';

export const brings: readonly Piece[] = [
  ...[20, 21, 22, 23, 24].map((kind): Piece => [gemId(kind, 2), 6]),
  [gemId(20, 5), 2],
  [gemId(23, 4), 3],
  ...[93401, 93402, 93403, 93404, 93405, 93406].map((id): Piece => [id, 200]),
  ...[93407, 93411, 93412, 93413, 93414].map((id): Piece => [id, 60]),
  [2900202],
  [2900203],
  [93415, 80],
  [93408, 5],
  [93409, 2],
  [93410, 12],
  ...[93421, 93421, 93422, 93422, 93423].map((id): Piece => [id]),
];
