import { BOOK, COSTS } from '../../events/digSites.ts';
import type { Rows } from '../../tables.ts';

/** The first dig costs nothing. */
export const rows: Rows<'baotucost'> = { [BOOK]: Object.fromEntries(COSTS.map((cost, i) => [i + 2, { cost }])) };
