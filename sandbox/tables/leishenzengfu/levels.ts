import { byCareer } from '../../roles/lines.ts';
import { HERO_SEAL, THUNDER_GROUPS, THUNDER_SEAL } from '../../roles/thunder.ts';
import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';

export const rows: Rows<'leishenzengfu'> = levels(THUNDER_GROUPS.length, (group) =>
  levels(8, (level) => ({
    condition: '10075',
    cost: `${THUNDER_SEAL}#${level}`,
    cost2: `${HERO_SEAL}#${level}`,
    attribute: byCareer({ hp: level * group * 150, attack: level * 8, defence: level * 5 }),
    txt: `<font color='#f7d187'>${THUNDER_GROUPS[group - 1]}之怒·${level}重</font><br>雷声在前，人在后。`,
  })),
);
