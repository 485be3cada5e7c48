import { SEED } from '../../tables/talentTree.ts';
import type { Piece } from '../firstBag.ts';

export const brings: readonly Piece[] = [[SEED, 40]];
