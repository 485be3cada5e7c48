import type { Rows } from '../../tables.ts';

/** What the guilds fight for, as long as nobody carries it. */
export const rows: Rows<'event'> = { 2: { id: 2, effectid: 18601 } };
