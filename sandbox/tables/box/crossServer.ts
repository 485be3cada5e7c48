import type { Rows } from '../../tables.ts';

/** Of the boss, and of a match that was won. */
export const rows: Rows<'box'> = {
  42001: { items: '1-100000;3041-10;3042-5;3005-3;93901-2' },
  25001: { items: '1-60000;3041-8;3042-4;3005-3' },
};
