import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  /** The nation war is configured: its days, and its battles. */
  50001: { value: '1#7' },
  50002: { value: '1#7' },
  /** The platforms on which it offers itself. */
  50009: { value: '1#2#3' },
};
