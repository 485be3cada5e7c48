import { byCareer } from '../../roles/lines.ts';
import type { Rows } from '../../tables.ts';
import { HALOS } from '../item/wardrobe.ts';

const row = { attribute: byCareer({ hp: 1500, attack: 60, defence: 40 }), cost: `${HALOS[1]}#1` };
export const rows: Rows<'hhzj'> = { 1: row, 2: row };
