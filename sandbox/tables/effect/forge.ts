import type { Rows } from '../../tables.ts';

/** The special fire burns where it is worn. */
export const BURNS = 663;
export const rows: Rows<'effect'> = {
  /** The light on a piece whose slot was cast far enough. */
  662: { id: 662, model: 16010, scale: 60 },
  [BURNS]: { id: BURNS, model: 10029, scale: 60 },
};
