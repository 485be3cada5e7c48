import { byCareer } from '../../roles/lines.ts';
import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';
import { STRENGTHS, SWORDS, WHETSTONE } from '../swords.ts';

export const rows: Rows<'qixingjianzhenStrengthen'> = Object.fromEntries(
  SWORDS.map((part) => [
    part,
    levels(STRENGTHS, (level) => ({
      level,
      attribute: byCareer({ attack: level * 2 + part }),
      cost: `${WHETSTONE}#${1 + Math.floor(level / 2)}`,
    })),
  ]),
);
