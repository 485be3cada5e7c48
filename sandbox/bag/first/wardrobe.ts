// What the wardrobe, formations and footprints grow with.
import { SAND, SILK } from '../../tables/item/wardrobe.ts';
import type { Piece } from '../firstBag.ts';

export const brings: readonly Piece[] = [SAND, SILK].map((id): Piece => [id, 600]);
