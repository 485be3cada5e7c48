import { ConditionType } from '../../../src/tables/conditions.ts';
import type { Rows } from '../../tables.ts';

/** Holds for nobody. */
export const rows: Rows<'conditions'> = { 92000: { conditionType: ConditionType.levelAtMost, conditionParam: '0' } };
