import type { Rows } from '../../tables.ts';
import { SWORDS, swordEffect } from '../swords.ts';

/** A ring of light under each sword, in a colour of its own. */
export const rows: Rows<'effect'> = Object.fromEntries(
  SWORDS.map((part) => [swordEffect(part), { id: swordEffect(part), model: 10019 + part * 1000, scale: 60, flat: 1 }]),
);
