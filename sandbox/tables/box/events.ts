import type { Rows } from '../../tables.ts';

/** What pigs carry, and what souls leave. */
export const rows: Rows<'box'> = { 10001: { items: '1-2000;3041-2;3042-2;3005-2' }, 11001: { items: '93411-2;93412-1' } };
