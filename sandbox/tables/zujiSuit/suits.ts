import { byCareer } from '../../roles/lines.ts';
import { STAGES } from '../../roles/looks.ts';
import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';

export const rows: Rows<'zujiSuit'> = levels(STAGES, (level) => ({
  ...{ number: `${level}#${level}`, name: '踏阵同辉', level },
  attribute: byCareer({ hp: level * 500, attack: level * 20, defence: level * 12 }),
}));
