// Formations: a first level that is not yet awake, then stages of five levels. From the second stage on they lend wings.
import { byCareer } from '../../roles/lines.ts';
import { formationLight, LEVELS, STAGES } from '../../roles/looks.ts';
import type { Rows } from '../../tables.ts';
import { SAND } from '../item/wardrobe.ts';

export const FIRST = 8001;
const NAMES = ['初醒之阵', '清风阵', '流火阵', '碧玉阵', '暗夜阵', '星辉阵', '归一阵'];
const last = STAGES * LEVELS;
export const rows: Rows<'ring'> = Object.fromEntries(
  Array.from({ length: last + 1 }, (_, level) => {
    const group = Math.ceil(level / LEVELS);
    const id = FIRST + level;
    return [
      id,
      {
        ...{ id, group, totalLv: level, name: NAMES[group] ?? '', model: group ? String(50_001 + (group % 4)) : '' },
        ...{ effect: 740 + group, showeffect: formationLight(group) },
        ...(level < last && { costValue: 40 + level * 10, cost: `${SAND}#${1 + group}` }),
        attribute: byCareer({ hp: level * 150, attack: level * 8, defence: level * 5 }),
      },
    ];
  }),
);
