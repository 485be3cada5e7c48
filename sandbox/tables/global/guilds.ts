import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  /** Members that an expansion of the guild gives, and what the expansion costs. */
  37701: { value: '5&2#200' },
  /** For each of the guild's beasts: _, what it eats, and how much until it comes. */
  14401: { value: '1#3043#10&2#3043#20&3#3043#30' },
  /** Lairs: _, rewards a day. */
  17406: { value: '1#3' },
  /** Platforms on which nobody changes the guild's announcement. */
  41201: { value: '' },
};
