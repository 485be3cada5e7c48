import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  /** From when on the later skills of each career can be cast by themselves: always. */
  18801: { value: '10001' },
};
