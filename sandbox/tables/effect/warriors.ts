import type { Rows } from '../../tables.ts';
import { figureOf, warriors } from '../warriors.ts';

/** They look like the people of the town. */
export const rows: Rows<'effect'> = Object.fromEntries(
  warriors.map(({ id }, i) => [figureOf(id), { id: figureOf(id), model: 6001 + i, scale: 150 }]),
);
