import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';

const MOST = 12;
const suit = (count: number) =>
  levels(MOST, (level) => ({ level, attribute: `1#${count * level * 80}|6#${count * level}|7#${count * level * 2}` }));
export const rows: Rows<'longhuangSuit'> = {
  3: suit(3),
  5: suit(5),
  8: suit(8),
  10: levels(MOST, (level) => ({
    level,
    attribute: `1#${level * 1000}`,
    buffdesc: `龙息护体，生命上限提高${level * 1000}点。`,
    addPower: level * 500,
  })),
};
