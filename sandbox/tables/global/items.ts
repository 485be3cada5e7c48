import { UseType } from '../../bag/effects.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  /** Use types that light the bag's dot. */
  66: { value: `${UseType.box}#${UseType.learn}#${UseType.cells}` },
  /** Up to this level better pieces are put on by themselves. */
  11401: { value: '40' },
  /** Items that are offered for use when they are got. */
  9701: { value: '3031#3032#3033' },
  /** From when on the bag leads to the war skills. */
  41702: { value: '10060' },
};
