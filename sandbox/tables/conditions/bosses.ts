import type { Rows } from '../../tables.ts';

/** Holds for nobody. */
export const rows: Rows<'conditions'> = { 549: { conditionType: 0, conditionParam: '', txt: '尚未开放' } };
