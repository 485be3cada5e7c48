import { byCareer } from '../../roles/lines.ts';
import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';
import { STARLIGHT, STARS, SWORDS } from '../swords.ts';

export const rows: Rows<'qixingjianzhenJuexing'> = Object.fromEntries(
  SWORDS.map((part) => [
    part,
    levels(STARS, (level) => ({
      ...{ group: Math.ceil(level / 7), level, add: level * 50 },
      ...{ attribute: byCareer({ hp: level * 30, attack: level }), cost: `${STARLIGHT}#${Math.ceil(level / 7)}` },
    })),
  ]),
);
