import { DICE } from '../../activities/travels.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'wayGeter'> = Object.fromEntries(DICE.map((id) => [id, { iconLink: '12', bset: 1 }]));
