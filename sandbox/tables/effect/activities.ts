import type { Rows } from '../../tables.ts';

/** What hunts lead to, and the merchant beside the offers of the first purchases. */
export const rows: Rows<'effect'> = {
  30200: { id: 30200, model: 6003, scale: 200 },
  30201: { id: 30201, model: 4109, scale: 200 },
  30202: { id: 30202, model: 4009, scale: 200 },
  30203: { id: 30203, model: 4110, scale: 220 },
};
