import { SOULS } from '../../roles/weapons.ts';
import type { Rows } from '../../tables.ts';
import { WEAPON_SOUL } from '../item/divine.ts';

/** The last effect has no step. */
export const rows: Rows<'duanhun'> = Object.fromEntries(
  SOULS.slice(1).map((_, i) => [i + 1, { cost: `${WEAPON_SOUL}#${5 * (i + 1)}&1#20000`, teshu2: i + 2 }]),
);
