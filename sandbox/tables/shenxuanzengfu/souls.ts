import { BEASTS } from '../../roles/beasts.ts';
import { byCareer } from '../../roles/lines.ts';
import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';
import { BEAST_SOUL } from '../item/divine.ts';

export const rows: Rows<'shenxuanzengfu'> = Object.fromEntries(
  BEASTS.map(({ name, gives }, at) => [
    at + 1,
    levels(15, (level) => ({
      group: at + 1,
      name: `${name}魂元`,
      attribute: byCareer({ hp: level * 90, attack: level * 8, defence: level * 6 }),
      txt: `<font color="#d7a53c">${gives(level).says}</font>`,
      condition: String(10000 + Math.min(150, 50 + at * 8 + level)),
      condition1: String(70000 + Math.min(150, 20 + at * 10 + level)),
      cost: `${BEAST_SOUL}#${level * 4}`,
      cost1: `${BEAST_SOUL}#${level * 3}`,
    })),
  ]),
);
