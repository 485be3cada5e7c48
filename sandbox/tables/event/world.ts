// How events on the ground look: 1 a portal.
import type { Rows } from '../../tables.ts';

export const rows: Rows<'event'> = { 1: { id: 1, effectid: 452 } };
