// What lies on the ground: 1 a portal.
import type { Rows } from '../../tables.ts';

export const rows: Rows<'sysevents'> = { 1: { id: 1, eventids: 1 } };
