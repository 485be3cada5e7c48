import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  /** The daily kinds of tasks from above to below. */
  9201: { value: '101#1&103#1&4#1&2#1&5#1&7#1&8#1&3#1&10#1' },
  /** At these levels whoever plays in a browser hears of the desktop client. */
  13602: { value: '10#40#80' },
};
