import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';

const ELEMENTS = ['炎灵', '沧灵', '岚灵'];
const MOST = 6;
/** What the second and the third ask of those before them. */
const UNLOCKS: Record<number, string> = { 2: '1#2', 3: '1#3&2#2' };
const given = (element: number, n: number) => [`1#${n * 40}`, `6#${n}|7#${n * 2}`, `20#${n}|21#${n * 2}`][element - 1] ?? '';
export const rows: Rows<'fuling'> = levels(10, (part) =>
  levels(ELEMENTS.length, (element) =>
    levels(MOST, (level) => ({
      xname: ELEMENTS[element - 1] ?? '',
      cost: `93502#${level}`,
      attribute: given(element, level * (4 + part)),
      maxValue: level * 50,
      ...(level === 1 && UNLOCKS[element] && { condition: UNLOCKS[element] }),
    })),
  ),
);
