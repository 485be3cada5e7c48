import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  /** From when on the treasure shop can be seen. */
  41901: { value: '10030' },
};
