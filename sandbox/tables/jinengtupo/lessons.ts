import { BREAKTHROUGHS } from '../../roles/lessons.ts';
import type { Rows } from '../../tables.ts';

const SPARK = 3044;
export const rows: Rows<'jinengtupo'> = Object.fromEntries(
  Object.entries(BREAKTHROUGHS).map(([id, skill2]) => [id, { skill2, cost: `${SPARK}#4`, condition: '10070' }]),
);
