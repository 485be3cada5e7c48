import { MERIT } from '../../tables/junxian/ranks.ts';
import type { Piece } from '../firstBag.ts';

export const brings: readonly Piece[] = [[MERIT, 80]];
