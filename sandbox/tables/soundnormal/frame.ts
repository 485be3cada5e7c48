import type { Rows } from '../../tables.ts';

export const rows: Rows<'soundnormal'> = {
  /** Putting on a piece, by slot. */
  1: Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((slot) => [slot, { id: slot === 1 ? 301 : 302 }])),
  /** The music of town, field and battlefield. */
  3: { 1: { id: 5001 }, 2: { id: 5002 }, 3: { id: 5003 } },
};
