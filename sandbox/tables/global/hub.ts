import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  /** Carts across servers: robbed so often at most. */
  9604: { value: '0#3' },
  /** The ladder's instance. */
  177: { value: '17701' },
};
