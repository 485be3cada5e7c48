import type { Rows } from '../../tables.ts';

/** What the boxes of the bag show. */
export const rows: Rows<'box'> = {
  3032: { items: '3005-5;3022-2;3041-3' },
  3033: { items: '3001-20;3002-20;3022-3' },
};
