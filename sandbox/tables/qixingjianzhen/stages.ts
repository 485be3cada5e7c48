import { byCareer } from '../../roles/lines.ts';
import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';
import { IRON, STAGES, SWORD_GIFTS, SWORDS, swordEffect } from '../swords.ts';

export const rows: Rows<'qixingjianzhen'> = Object.fromEntries(
  SWORDS.map((part) => [
    part,
    levels(STAGES, (level) => ({
      attribute: byCareer({ hp: level * (80 + part * 12), attack: level * (4 + part), defence: level * 3 }),
      cost: `${IRON}#${level * 3}`,
      txt: `剑意：${SWORD_GIFTS[part - 1]?.(level).says}`,
      effect: swordEffect(part),
    })),
  ]),
);
