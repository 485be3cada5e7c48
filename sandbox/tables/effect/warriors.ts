import type { Rows } from '../../tables.ts';
import { figureOf, warriors } from '../warriors.ts';

export const rows: Rows<'effect'> = Object.fromEntries(
  warriors.map(({ id, person }) => [figureOf(id), { id: figureOf(id), model: person, scale: 150 }]),
);
