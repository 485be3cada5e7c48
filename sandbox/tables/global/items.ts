import { UseType } from '../../bag/effects.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  /** Use types that light the bag's dot. */
  66: { value: `${UseType.box}#${UseType.learn}#${UseType.cells}` },
  /** Items that are offered for use when they are got. */
  9701: { value: '3031#3032#3033' },
};
