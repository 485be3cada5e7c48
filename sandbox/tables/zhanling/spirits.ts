import { byCareer } from '../../roles/lines.ts';
import { SPIRIT_LEVELS, spirits } from '../../roles/spirits.ts';
import type { Rows } from '../../tables.ts';

/** Every fifth level asks for a higher talent. */
const levelOf = (id: number, level: number) => ({
  attribute: byCareer({ hp: level * (60 + id * 15), attack: level * (3 + id), defence: level * (2 + id) }),
  xianzhi: Math.floor(level / 5) + 1,
  ...(level < SPIRIT_LEVELS && { cost: `91605#${2 + level}` }),
});
export const rows: Rows<'zhanling'> = Object.fromEntries(
  spirits.map((_, i) => [
    i + 1,
    Object.fromEntries(Array.from({ length: SPIRIT_LEVELS + 1 }, (_, level) => [level, levelOf(i + 1, level)])),
  ]),
);
