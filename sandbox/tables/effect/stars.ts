import { starEffect, stars } from '../../roles/divineStars.ts';
import type { Rows } from '../../tables.ts';

/** The weapon changes its shape with every other star. */
const WEAPON = 10_106;
export const rows: Rows<'effect'> = Object.fromEntries(
  stars.map((_, i) => [starEffect(i + 1), { id: starEffect(i + 1), model: WEAPON + Math.floor(i / 2), scale: 110 }]),
);
