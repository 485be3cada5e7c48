import { byCareer } from '../../roles/lines.ts';
import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';

export const rows: Rows<'fame'> = levels(12, (level) => ({
  ...{ level, needExp: (level - 1) ** 2 * 500, value: level * 600, skillParam: level * 150 },
  attribute: byCareer({ hp: level * 200, attack: level * 12, defence: level * 8 }),
}));
