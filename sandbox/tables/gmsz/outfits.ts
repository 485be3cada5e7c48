import { outfits } from '../../roles/looks.ts';
import type { Rows } from '../../tables.ts';
import { SILK } from '../item/wardrobe.ts';
import { stars } from '../starLevels.ts';

/** What the special attribute of the third grows by. */
const DRAINS = [0, 0, 20];
export const rows: Rows<'gmsz'> = Object.fromEntries(
  outfits.map((_, i) => [i + 1, stars(30, SILK, 80 + i * 20, { type: i + 1 }, DRAINS[i])]),
);
