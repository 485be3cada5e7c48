// Materials of divine treasures, divine weapons, sacred beasts and soul pets.
import { TREASURE_SAND } from '../../tables/item/divine.ts';
import type { Piece } from '../firstBag.ts';

export const brings: readonly Piece[] = [[TREASURE_SAND, 300]];
