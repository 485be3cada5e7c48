import { SPIRIT_DUST } from '../../tables/spirits.ts';
import type { Piece } from '../firstBag.ts';

export const brings: readonly Piece[] = [[SPIRIT_DUST, 60]];
