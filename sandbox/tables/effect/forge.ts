import type { Rows } from '../../tables.ts';

/** The light on a piece whose slot was cast far enough. */
export const rows: Rows<'effect'> = { 662: { id: 662, model: 16010, scale: 60 } };
