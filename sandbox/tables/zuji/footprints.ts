import { byCareer } from '../../roles/lines.ts';
import { footLight, LEVELS, STAGES } from '../../roles/looks.ts';
import type { Rows } from '../../tables.ts';
import { SAND } from '../item/wardrobe.ts';

/** By stage. */
const NAMES = ['轻尘步', '踏雪步', '流云步', '逐风步', '追月步', '凌霄步'];
const last = STAGES * LEVELS;
export const rows: Rows<'zuji'> = Object.fromEntries(
  Array.from({ length: last + 1 }, (_, level) => {
    const group = Math.ceil(level / LEVELS);
    const id = 1 + level;
    const cost = `${SAND}#${1 + group}`;
    return [
      id,
      {
        ...{ id, group, totalLv: level, name: NAMES[group - 1] ?? '足迹', showeffect: footLight(group) },
        ...(level < last && { costValue: 40 + level * 10, cost, yxCost: cost, condition: '10030', condition1: '70030' }),
        attribute: byCareer({ hp: level * 120, attack: level * 5, defence: level * 8 }),
      },
    ];
  }),
);
