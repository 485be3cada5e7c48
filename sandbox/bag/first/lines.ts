// Dragon and thunder materials, and a few thunder-god pieces, one of them no longer of use.
import { HERO_SEAL, THUNDER_SEAL, THUNDER_STONE, thunderPieceId } from '../../roles/thunder.ts';
import type { Piece } from '../firstBag.ts';

export const brings: readonly Piece[] = [
  ...[93501, 93502, THUNDER_STONE, 93521].map((id): Piece => [id, 300]),
  ...[93503, 93504, THUNDER_SEAL, HERO_SEAL].map((id): Piece => [id, 20]),
  [thunderPieceId(1, 1, 0), 2],
  [thunderPieceId(1, 3, 1)],
  [thunderPieceId(1, 9, 0)],
  [thunderPieceId(2, 2, 2)],
];
