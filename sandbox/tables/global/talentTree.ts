import type { Rows } from '../../tables.ts';
import { SEED } from '../talentTree.ts';

/** With what a tier is reset. */
export const rows: Rows<'global'> = { 15102: { value: String(SEED) } };
