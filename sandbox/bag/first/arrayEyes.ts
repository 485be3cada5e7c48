import { eyeId, SAND } from '../../tables/arrayEyes.ts';
import type { Piece } from '../firstBag.ts';

export const brings: readonly Piece[] = [[SAND, 60], [eyeId(2, 69)], [eyeId(1, 70)]];
