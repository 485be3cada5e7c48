import type { Rows } from '../../tables.ts';

/** The prize of the guild fight. */
export const rows: Rows<'sysevents'> = { 2: { id: 2, eventids: 2 } };
