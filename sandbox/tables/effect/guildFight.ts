import type { Rows } from '../../tables.ts';

/** The prize of the guild fight, as long as nobody carries it. */
export const rows: Rows<'effect'> = { 18601: { id: 18601, model: 18010, scale: 200 } };
