import type { Rows } from '../../tables.ts';
import { beasts, visitors } from '../../world/beasts.ts';

/** Leaders turn to whom they fight, on small screens too. */
export const rows: Rows<'monster'> = Object.fromEntries(
  [...beasts, ...visitors].map(({ look, leads }) => [look.id, leads ? { ...look, truedir: 1 } : look]),
);
