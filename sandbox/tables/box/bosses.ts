import type { Rows } from '../../tables.ts';

/** Whom one meets alone, from the weakest on. */
export const ALONE = [131, 132, 133, 134, 135, 136];
export const rows: Rows<'box'> = Object.fromEntries(
  ALONE.map((_, i) => [43001 + i, { items: `1-${2000 * (i + 1)};3005-${2 + i};3041-${4 + 2 * i};3042-${1 + i}` }]),
);
