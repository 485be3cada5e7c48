import { THUNDER_PARTS } from '../../roles/thunder.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  /** The thunder-god parts in the order of their ring. */
  15202: { value: THUNDER_PARTS.join('#') },
  /** From when on dragon-emperor parts are empowered. */
  29101: { value: '10065' },
};
