import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  /** Round whoever carries the prize of the guild fight. */
  18105: { value: '18009' },
};
