import { byCareer } from '../../roles/lines.ts';
import { THUNDER_GROUPS, THUNDER_LEVELS, THUNDER_STONE, thunderEdge, thunderPieceId } from '../../roles/thunder.ts';
import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';

export const rows: Rows<'leishen'> = levels(THUNDER_GROUPS.length, (group) =>
  levels(10, (part) =>
    levels(THUNDER_LEVELS, (level) => ({
      cost: level === 1 ? `${thunderPieceId(group, part, 0)}#1` : `${THUNDER_STONE}#${level * (2 + group)}`,
      ...(level === 1 && { costup: `${THUNDER_STONE}#${group * 10}` }),
      attribute: byCareer({ hp: level * group * 60, attack: level * (group + 2), defence: level * (group + 1) }),
      ...(level === THUNDER_LEVELS && { baseaddtext: thunderEdge(group).says }),
    })),
  ),
);
