import { KEY } from '../../towers/floors.ts';
import type { Piece } from '../firstBag.ts';

export const brings: readonly Piece[] = [[KEY, 20]];
