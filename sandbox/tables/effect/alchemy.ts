import type { Rows } from '../../tables.ts';
import { KINDS, shiningPill } from '../alchemy.ts';

/** See sandbox/art/divine.ts. */
const PILL = 10_151;
export const rows: Rows<'effect'> = Object.fromEntries(KINDS.map((_, i) => [shiningPill(i), { id: shiningPill(i), model: PILL + i }]));
