import type { Rows } from '../../tables.ts';

/** Beside the offers of the first purchases, and in the middle of what can be drawn. */
export const rows: Rows<'effect'> = {
  30201: { id: 30201, model: 10_111, scale: 130 },
  30202: { id: 30202, model: 10_112, scale: 130 },
  30203: { id: 30203, model: 10_113, scale: 130 },
  30204: { id: 30204, model: 10_114, scale: 100 },
};
