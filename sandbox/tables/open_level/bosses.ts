import type { Rows } from '../../tables.ts';

/** Bosses of other worlds, to which no way leads yet. */
const hidden = { showCondition: '549', openCondition: '549' };
export const rows: Rows<'open_level'> = { 549: { 2: hidden, 3: hidden, 4: hidden, 7: hidden } };
