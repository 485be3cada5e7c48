// Pieces that ask for little, for much, or can be made into a shield.
import { equipmentId } from '../../tables/tiers.ts';
import type { Piece } from '../firstBag.ts';

export const brings: readonly Piece[] = [[2900111], [2900112], [2900113], [equipmentId(0, 2, 2)], [equipmentId(0, 2, 2)]];
